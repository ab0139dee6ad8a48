/*
 * Runs the two ways of paying, a placed order and a wallet payment, and turns either result into
 * the shopper's next screen or a message. Both requests end in the same pair of helpers, one for a
 * placement and one for an error. The isAway argument decides whether an error is shown on this
 * page or through the app-wide message. A failure handed back by an external provider arrives
 * separately, as a route parameter.
 */
import { useLayoutEffect } from 'react';
import { useDispatch } from 'react-redux';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOwnRequest } from '@framework/core/requests/useOwnRequest';
import { fetchShoppingCartRequest } from '@framework/features/bag/model/actions';
import { useLocale } from '@framework/services/hooks';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';
import { tellAnywhere } from '@framework/ui/molecules/messages/AppSnackbar';
import { failure } from '@framework/ui/utils/notices';

import { fetchSetAppleTokenRequest, placeOrderRequest } from '../../model/actions';
import { wasDismissed } from '../../model/errors';
import type { Placement } from '../../model/types';
import { paymentFailure } from '../../shared/paymentFailure';
import { useNavigateToOrderConfirmation } from '../../shared/useNavigateToOrderConfirmation';

/** The bag shows what is sold out, or that it is empty. */
const BAG_FAULTS = [
  'ERROR_CART_ITEM_OUT_OF_STOCK',
  'ERROR_OUT_OF_STOCK_PRODUCTS_TO_DELETE',
  'ERROR_CART_HAS_NO_ITEMS_TO_PAY_FOR',
];

/**
 * Sends a payment and follows it to its end, wherever the shopper is by then: to the confirmation, a
 * provider's page, the bag or a message.
 */
export function usePayment({ show }: SnackbarController) {
  const { t } = useLocale();
  const dispatch = useDispatch();
  const navigation = useAppNavigation<'secureCheckoutDeliveryMethod'>();
  const externalPaymentError = useRouteParams('secureCheckoutDeliveryMethod')?.externalPaymentError;
  const { sendTransactionDeclinedEvent } = useHook('useSecureCheckoutAnalytics')();
  const navigateToOrderConfirmation = useNavigateToOrderConfirmation();

  // The placement itself names the next step: a provider's page gets its parameters unchanged, and
  // any other step is taken as a finished order with an id and a cart token.
  function follow({ nextStep }: Placement) {
    if (nextStep.screen === 'externalPaymentMethods')
      navigation.navigate(nextStep.screen, nextStep.params);
    else navigateToOrderConfirmation(nextStep.params.orderId, nextStep.params.cartToken);
  }

  function explain({ text, originalError: error }: ErrorTexts, isAway: boolean) {
    // It names no product that the bag could mark.
    if (hasErrorCode(error, 'ERROR_CART_ITEM_OUT_OF_STOCK'))
      tellAnywhere(failure(t('shopping_cart.outOfStockWarning')));
    // An out-of-stock item has had its message above and still ends up here, since its code is
    // also in BAG_FAULTS. The return keeps bag faults from also being shown as payment failures.
    if (hasErrorCode(error, ...BAG_FAULTS))
      return navigation.navigate('shoppingCartNavigator', { screen: 'shoppingCart' });
    // On the page its own snackbar is enough. The reload of the bag below is for the shopper who
    // has left.
    if (!isAway) return show(paymentFailure(text));
    tellAnywhere(paymentFailure(text));
    // The order may have been placed all the same, which empties the bag.
    dispatch(fetchShoppingCartRequest());
  }

  const order = useOwnRequest(placeOrderRequest, {
    errorGroup: 'secureCheckout',
    onSettled(error, isAway, _sent, placement) {
      if (error) explain(error, isAway);
      else if (placement) follow(placement);
    },
  });
  const wallet = useOwnRequest(fetchSetAppleTokenRequest, {
    errorGroup: 'secureCheckout',
    onSettled(error, isAway, _sent, answer) {
      // Closing the wallet sheet also arrives as an error, but it is the shopper's own decision,
      // so it ends without a message or a navigation.
      if (answer) follow(answer.orderCompleteResponse);
      else if (error && !wasDismissed(error.originalError)) explain(error, isAway);
    },
  });

  useLayoutEffect(() => {
    if (!externalPaymentError) return;
    sendTransactionDeclinedEvent(externalPaymentError);
    show(paymentFailure(externalPaymentError));
    // Replaces the error once it is reported. If it stayed on the route, the same decline would be
    // sent and shown again when the effect next runs.
    navigation.setParams({ externalPaymentError: '' });
  }, [externalPaymentError, sendTransactionDeclinedEvent, show, navigation]);

  return {
    placeOrder: order.send,
    payByWallet: wallet.send,
    isPaying: order.loading || wallet.loading,
  };
}
