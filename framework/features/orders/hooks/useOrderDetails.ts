/*
 * Assembles all that the order details screen shows and does from the order store, the route and
 * several smaller hooks. Loading comes from useOrderLoading, while invoice, returns and analytics
 * each come from a hook looked up in the registry. Their errors are merged into one value, and the
 * retry handler works through them in the same order. The invoice hook also lends its snackbar for
 * a message that arrives with the route.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { fetchRedemptionRatioRequest } from '@framework/features/ilvo/model/actions';
import { useLocale } from '@framework/services/hooks';
import { openDialer } from '@framework/ui/utils/openDialer';

import { getOrderDetailsButton } from '../model/buttons';
import {
  selectCurrentOrderData,
  selectGiftCardsFromOrder,
  selectOrderProgressData,
  selectReturnConversionRedeemPoints,
} from '../model/selectors';
import { useOrderSelector } from '../shared/useOrderSelector';
import { useOpenOrderedProduct } from './useOpenOrderedProduct';
import { useOrderLoading } from './useOrderLoading';

export type OrderDetails = ReturnType<typeof useOrderDetails>;

export function useOrderDetails() {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const params = useRouteParams('orderDetails');
  const order = useOrderSelector(selectCurrentOrderData);
  const giftCards = useOrderSelector(selectGiftCardsFromOrder);
  const { load, loading, errorTexts } = useOrderLoading(params);

  const analytics = useHook('useOrderDetailsAnalytics')();
  // Needs the analytics hook to have run first, because it is given the event to send before a
  // download.
  const invoice = useHook('useOrderInvoiceInfo')(analytics.sendDownloadInvoicePressEvent);
  const returns = useHook('useOrderDetailsOnlineReturnsInfo')();
  const returnTerms = useHook('useReturnItemsOrderData')();
  const { onHelpAndSupportPress } = useHook('useHelpAndSupportLogic')();

  // Zero or missing points skip the request for the redemption ratio below. The order's id is
  // among the dependencies, so another order with the same points asks again.
  const redeemedPoints = order.paymentData.ostrelleRedeemedPoints;
  useEffect(() => {
    if (redeemedPoints) dispatch(fetchRedemptionRatioRequest());
  }, [dispatch, order.id, redeemedPoints]);

  const { snackBarProps: message } = params;
  // Taken out of the snackbar props so that the effect depends on the function and not on the
  // object around it.
  const { show } = invoice.snackbarProps;
  // Holds the route's message back until loading has ended.
  useEffect(() => {
    if (message && !loading) show(message);
  }, [message, loading, show]);

  // Later spreads win over earlier ones where names coincide, and the single members after them
  // win over all spreads. Of several errors one is shown: first loading, then the cancelled
  // return, then the invoice.
  return {
    ...order,
    ...useOrderSelector(selectOrderProgressData),
    ...returns,
    ...returnTerms,
    loading,
    errorTexts: errorTexts ?? returns.calcelOrderReturnErrorText ?? invoice.downloadInvoiceError,
    isInvoiceLoading: invoice.isInvoiceLoading,
    snackbarProps: invoice.snackbarProps,
    buttons: invoice.addDownloadButton(getOrderDetailsButton(giftCards, order.status, t)),
    convertedPoints: useOrderSelector(selectReturnConversionRedeemPoints),
    openDialer,
    onProductItemPress: useOpenOrderedProduct(analytics.sendSelectItemEvent),
    // The event is sent just for an order opened from the confirmation screen, but the help page
    // opens in either case.
    onHelpPress: () => {
      if (params.context === 'orderConfirmation') analytics.sendHelpSupportPressEvent();
      onHelpAndSupportPress();
    },
    // Must check the errors in the order in which errorTexts picks them. Otherwise a press could
    // retry the return while the screen shows a loading error.
    onTryAgainPress: () => {
      if (errorTexts) load();
      else if (returns.calcelOrderReturnErrorText) returns.onCancelReturnHandle();
      else invoice.clearDownloadInvoiceError();
    },
  };
}
