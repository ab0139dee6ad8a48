/*
 * Listens for the results of the order and wallet requests and leads the shopper on from there. It
 * sends neither request itself, but reacts to their success or error wherever they were started.
 * Both successes go through one helper and both errors through another, so the two ways of paying
 * end alike. A decline from an external provider comes in through the route instead.
 */
import { useLayoutEffect } from 'react';

import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import { fetchSetAppleTokenRequest, placeOrderRequest } from '../../model/actions';
import { wasDismissed } from '../../model/errors';
import type { Placement } from '../../model/types';
import { paymentFailure } from '../../shared/paymentFailure';
import { useNavigateToOrderConfirmation } from '../../shared/useNavigateToOrderConfirmation';

/** Follows a payment to its end: the confirmation, a provider's page, the bag or a message. */
export function usePlacementOutcome({ show }: SnackbarController): void {
  const navigation = useAppNavigation<'secureCheckoutDeliveryMethod'>();
  const externalPaymentError = useRouteParams('secureCheckoutDeliveryMethod')?.externalPaymentError;
  const { sendTransactionDeclinedEvent } = useHook('useSecureCheckoutAnalytics')();
  const navigateToOrderConfirmation = useNavigateToOrderConfirmation();

  function follow({ nextStep }: Placement) {
    if (nextStep.screen === 'externalPaymentMethods')
      navigation.navigate(nextStep.screen, nextStep.params);
    else navigateToOrderConfirmation(nextStep.params.orderId, nextStep.params.cartToken);
  }

  function explain({ text, originalError: error }: ErrorTexts) {
    // Either stock error opens the bag and shows no message here; other errors leave the shopper
    // on the page with the failure text.
    if (
      hasErrorCode(error, 'ERROR_CART_ITEM_OUT_OF_STOCK', 'ERROR_OUT_OF_STOCK_PRODUCTS_TO_DELETE')
    )
      navigation.navigate('shoppingCartNavigator', { screen: 'shoppingCart' });
    else show(paymentFailure(text));
  }

  useOnRequestSuccess(placeOrderRequest, follow);
  useOnRequestError(placeOrderRequest, 'secureCheckout', explain);

  // The wallet's answer wraps the placement in orderCompleteResponse, so it is unwrapped before it
  // takes the same path as a placed order.
  useOnRequestSuccess(fetchSetAppleTokenRequest, (answer) => follow(answer.orderCompleteResponse));
  useOnRequestError(fetchSetAppleTokenRequest, 'secureCheckout', (texts) => {
    // A dismissed wallet is no failure, so it stays silent.
    if (!wasDismissed(texts.originalError)) explain(texts);
  });

  useLayoutEffect(() => {
    if (!externalPaymentError) return;
    sendTransactionDeclinedEvent(externalPaymentError);
    show(paymentFailure(externalPaymentError));
    // Takes the reported error off the route, so that the effect does not send and show it a
    // second time.
    navigation.setParams({ externalPaymentError: '' });
  }, [externalPaymentError, sendTransactionDeclinedEvent, show, navigation]);
}
