import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { savePaymentMethodInformationRequest } from '@framework/features/checkout/model/actions';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import type { PaymentMethodRequestData } from '../model/types';

/** The payment step answers the outcome. A failure is told even once the shopper has left the step. */
export function useSavePaymentMethod() {
  const { key } = useRoute();
  const { send } = useOwnRequest(savePaymentMethodInformationRequest, {
    errorGroup: 'creditCard',
    onSettled: tellIfAway(),
  });
  return useCallback(
    (selection: PaymentMethodRequestData) => send(selection, { entityId: key }),
    [send, key],
  );
}
