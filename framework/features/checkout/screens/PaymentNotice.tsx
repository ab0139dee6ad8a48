import { useDispatch } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { navigationService } from '@framework/core/navigation/navigationService';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';

import { fetchSetAppleTokenRequest, placeOrderRequest } from '../model/actions';
import { wasDismissed } from '../model/errors';
import { paymentFailure } from '../shared/paymentFailure';

const PAGE = 'secureCheckoutDeliveryMethod';

/** Tells a shopper who has left the checkout page how her payment failed, or that it may not have. */
export function PaymentNotice(): null {
  const dispatch = useDispatch();

  function tell({ text, originalError: error }: ErrorTexts) {
    const isUnknown = hasErrorCode(error, 'ERROR_ORDER_OUTCOME_UNKNOWN');
    // A covered page shows a plain refusal when she is back on it.
    const isToldByPage = isUnknown
      ? navigationService.getCurrentRouteData().currentRouteKey === PAGE
      : navigationService.getIsScreenPresentInNavigation(PAGE);
    if (isToldByPage || wasDismissed(error)) return;

    tellAnywhere(paymentFailure(text));
    // What was in her bag may have been ordered.
    if (isUnknown) dispatch(fetchShoppingCartRequest());
  }

  useOnRequestError(placeOrderRequest, 'secureCheckout', tell);
  useOnRequestError(fetchSetAppleTokenRequest, 'secureCheckout', tell);
  return null;
}
