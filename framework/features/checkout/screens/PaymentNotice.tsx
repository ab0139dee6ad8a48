import { hasErrorCode } from '@framework/core/errors/RequestError';
import { navigationService } from '@framework/core/navigation/navigationService';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';

import { fetchSetAppleTokenRequest, placeOrderRequest } from '../model/actions';
import { paymentFailure } from '../shared/paymentFailure';

function tell({ text, originalError }: ErrorTexts) {
  const isOnPage =
    navigationService.getCurrentRouteData().currentRouteKey === 'secureCheckoutDeliveryMethod';
  if (!isOnPage && hasErrorCode(originalError, 'ERROR_ORDER_OUTCOME_UNKNOWN'))
    tellAnywhere(paymentFailure(text));
}

/** Tells a shopper who has left the checkout page that her order may have been placed. */
export function PaymentNotice(): null {
  useOnRequestError(placeOrderRequest, 'secureCheckout', tell);
  useOnRequestError(fetchSetAppleTokenRequest, 'secureCheckout', tell);
  return null;
}
