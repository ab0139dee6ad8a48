import { useLayoutEffect } from 'react';

import { ABORT_ERROR_MESSAGE } from '@framework/core/constants/payment';
import { hasErrorCode } from '@framework/core/errors/RequestError';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { describeError } from '@framework/features/analytics/model/payloads/errors';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import { fetchSetAppleTokenRequest, placeOrderRequest } from '../../model/actions';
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
    if (
      hasErrorCode(error, 'ERROR_CART_ITEM_OUT_OF_STOCK', 'ERROR_OUT_OF_STOCK_PRODUCTS_TO_DELETE')
    )
      navigation.navigate('shoppingCartNavigator', { screen: 'shoppingCart' });
    else show(paymentFailure(text));
  }

  useOnRequestSuccess(placeOrderRequest, follow);
  useOnRequestError(placeOrderRequest, 'secureCheckout', explain);

  useOnRequestSuccess(fetchSetAppleTokenRequest, (answer) => follow(answer.orderCompleteResponse));
  useOnRequestError(fetchSetAppleTokenRequest, 'secureCheckout', (texts) => {
    const wasDismissed = describeError(texts.originalError).message === ABORT_ERROR_MESSAGE;
    if (!wasDismissed) explain(texts);
  });

  useLayoutEffect(() => {
    if (!externalPaymentError) return;
    sendTransactionDeclinedEvent(externalPaymentError);
    show(paymentFailure(externalPaymentError));
    navigation.setParams({ externalPaymentError: '' });
  }, [externalPaymentError, sendTransactionDeclinedEvent, show, navigation]);
}
