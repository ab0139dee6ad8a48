import { useRoute } from '@react-navigation/native';
import { useCallback } from 'react';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { savePaymentMethodInformationRequest } from '@framework/features/checkout/model/actions';
import { useLeaveStep } from '@framework/features/checkout/shared/useLeaveStep';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

import type { PaymentMethodRequestData } from '../model/types';

/** The open step answers the outcome. Once another page covers it, that is told and done here. */
export function useSavePaymentMethod() {
  const { key } = useRoute();
  const leaveStep = useLeaveStep();
  const pickedCard = useRouteParams('secureCheckoutPaymentMethod')?.creditCardRequestData;

  const { send } = useOwnRequest(savePaymentMethodInformationRequest, {
    errorGroup: 'creditCard',
    onSettled: tellIfAway(),
    onSuccess(_data, _id, wasCovered) {
      // What covered it may have been the choice of another card.
      if (wasCovered && !pickedCard) leaveStep();
    },
  });
  return useCallback(
    (selection: PaymentMethodRequestData) => send(selection, { entityId: key }),
    [send, key],
  );
}
