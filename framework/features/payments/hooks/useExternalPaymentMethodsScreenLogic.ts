/*
 * Decides how a payment on a provider's page ends. A success fetches the order and opens its
 * confirmation, a failure returns to the delivery step with a message, and a mere claim of success
 * is checked with a request first. The `hasEnded` ref links these paths to the cleanup on unmount,
 * which asks for the outcome of the payment if none has been recorded.
 */
import { usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { selectFeatureToggles } from '@framework/core/app/selectors';
import { PaymentMethodCode } from '@framework/core/constants/payment';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { isSparingInput, useUnsentInput } from '@framework/core/navigation/unsentInput';
import { useHook } from '@framework/core/registry';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import {
  fetchOrderRequest,
  leavePaymentPageRequest,
} from '@framework/features/checkout/model/actions';
import type { ExternalPaymentParams } from '@framework/features/checkout/model/routes';
import { paymentFailure } from '@framework/features/checkout/shared/paymentFailure';
import { useNavigateToOrderConfirmation } from '@framework/features/checkout/shared/useNavigateToOrderConfirmation';
import { useLocale } from '@framework/services/hooks';
import { tellAnywhere, tellFailure } from '@framework/ui/molecules/messages/AppSnackbar';

import type { OrderIdQueryAttribute, PaymentFailure } from '../model/paymentResult';

const DECLINED = 'creditCard.errors.400.ERROR_TRANSACTION_CANT_BE_DONE.text';
/** The money may have been taken, so the shopper must not simply pay again. */
const UNCONFIRMED = 'creditCard.paymentUnconfirmed';

/**
 * The `Record` type makes a new failure reason a type error until it has a text here.
 */
const FAILURE_TEXTS: Record<PaymentFailure['reason'], string> = {
  verificationFailure: DECLINED,
  userLeftScreen: DECLINED,
  emptyOrderId: UNCONFIRMED,
  webViewError: UNCONFIRMED,
};

/**
 * `POP_TO` must stay out of this set. `onPaymentFail` leaves by `popTo`, which on Postpay's page
 * comes back to the remove handler below and would fail the payment a second time.
 */
const WAYS_BACK = new Set(['GO_BACK', 'POP']);

export function useExternalPaymentMethodsScreenLogic() {
  const { t } = useLocale();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  // Most of these parameters are secrets, which are missing when the app restores the page after a restart.
  const params: Partial<ExternalPaymentParams> | undefined =
    useRouteParams('externalPaymentMethods');
  // Spreading undefined gives an empty object, so a page restored without parameters gets an empty
  // address and a null token instead of throwing.
  const { redirectUrl = '', paymentMethod, cartToken = null } = { ...params };
  const navigateToOrderConfirmation = useNavigateToOrderConfirmation();
  const { sendScreenViewGatewayEvent, sendPurchaseEventErrorLogIfNeeded } = useHook(
    'useExternalPaymentMethodsAnalytics',
  )();
  const isV2 = useSelector(selectFeatureToggles)?.isFeatureV2OrderApiEnabled;
  const orderIdQueryAttribute: OrderIdQueryAttribute = isV2
    ? 'encrypted_order_id_mobile'
    : 'order_id';

  useEffect(sendScreenViewGatewayEvent, [sendScreenViewGatewayEvent]);

  const hasEnded = useRef(false);
  const { send: findOutcome } = useOwnRequest(leavePaymentPageRequest, {
    errorGroup: 'secureCheckout',
    onSettled: tellFailure({ show: tellAnywhere }, ({ text }) => paymentFailure(text)),
  });
  // All the work is in the cleanup. It runs on unmount but also when `findOutcome` or `cartToken`
  // changes, so both must keep their identity while the page is open.
  useEffect(
    () => () => {
      if (!hasEnded.current) findOutcome(cartToken);
    },
    [findOutcome, cartToken],
  );

  function onPaymentSuccess(orderId: string) {
    // Set before navigating, so that the cleanup finds the payment ended and doesn't ask for its
    // outcome.
    hasEnded.current = true;
    dispatch(fetchOrderRequest({ orderId, cartToken }));
    navigateToOrderConfirmation(orderId, cartToken);
  }

  // Any page can say that an order is paid. If it is, the order has taken the cart.
  const { send: checkClaim } = useOwnRequest(leavePaymentPageRequest, {
    // An error is the confirmation here: this one code means that the claim is accepted. Any other
    // error, or a success, leaves the page as it is. `orderId` is the entity id that `checkClaim`
    // was given.
    onError({ originalError }, orderId) {
      if (hasErrorCode(originalError, 'ERROR_ORDER_OUTCOME_UNKNOWN'))
        onPaymentSuccess(String(orderId));
    },
  });
  const onPaymentClaim = (orderId: string) => checkClaim(cartToken, { entityId: orderId });

  function onPaymentFail(failure: PaymentFailure) {
    // Leaving the page doesn't settle the payment. For `userLeftScreen` the ref stays false, so
    // the shopper sees the declined text and the cleanup still asks for the outcome. For
    // `emptyOrderId` it becomes true and no such question follows.
    hasEnded.current = failure.reason !== 'userLeftScreen';
    const externalPaymentError = t(FAILURE_TEXTS[failure.reason]);
    // If a link has closed the checkout, `popTo` opens it in place of this page.
    navigation.popTo('secureCheckoutDeliveryMethod', { externalPaymentError }, { merge: true });
    sendPurchaseEventErrorLogIfNeeded(failure);
  }

  useUnsentInput(true);
  // Leaving Postpay's page fails the payment, whether by the arrow, the back button or a swipe.
  usePreventRemove(paymentMethod === PaymentMethodCode.Postpay, ({ data: { action } }) => {
    // The navigator has already held the action back, so any other way out takes effect only if it
    // is dispatched again here.
    if (WAYS_BACK.has(action.type)) onPaymentFail({ reason: 'userLeftScreen' });
    else if (!isSparingInput()) navigation.dispatch(action);
  });

  return {
    redirectUrl,
    orderIdQueryAttribute,
    onPaymentSuccess,
    onPaymentFail,
    onPaymentClaim,
  };
}
