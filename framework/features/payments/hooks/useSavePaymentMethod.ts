import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { savePaymentMethodInformationRequest } from '@framework/features/checkout/model/actions';
import { tellIfAway } from '@framework/ui/molecules/messages/AppSnackbar';

/** The step that is open answers the outcome; once she has left it, she is still told of a failure. */
export const useSavePaymentMethod = () =>
  useOwnRequest(savePaymentMethodInformationRequest, {
    errorGroup: 'creditCard',
    onSettled: tellIfAway(),
  }).send;
