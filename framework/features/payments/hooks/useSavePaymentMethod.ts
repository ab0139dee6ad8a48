import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { savePaymentMethodInformationRequest } from '@framework/features/checkout/model/actions';
import { useLeaveStep } from '@framework/features/checkout/shared/useLeaveStep';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import type { PaymentMethodRequestData } from '../model/types';

/** The payment step itself reacts to a save. If it was covered, this closes it once the shopper is back. */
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
