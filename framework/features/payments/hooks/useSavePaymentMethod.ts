import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { savePaymentMethodInformationRequest } from '@framework/features/checkout/model/actions';
import { useLeaveStep } from '@framework/features/checkout/shared/useLeaveStep';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import type { PaymentMethodRequestData } from '../model/types';

/** The payment step answers the outcome. Under another page it closes once the shopper is back. */
export function useSavePaymentMethod() {
  const { key } = useRoute();
  const leaveStep = useLeaveStep();
  const { send } = useOwnRequest(savePaymentMethodInformationRequest, {
    errorGroup: 'creditCard',
    onSettled: tellIfAway(),
    onSuccess(_data, _id, wasCovered) {
      if (wasCovered) leaveStep();
    },
  });
  return useCallback(
    (selection: PaymentMethodRequestData) => send(selection, { entityId: key }),
    [send, key],
  );
}
