/*
 * Reports the two actions a customer can take on the order confirmation page, viewing the order
 * and registering. Both events carry the same description of the order, which joins the
 * confirmation details in the store with the list attributes preserved under the order's id.
 */
import type { RootState } from '@framework/core/registry';
import { selectUserCurrencyEn } from '@framework/core/user/selectors';
import { prepareListAttributesArray } from '@framework/features/analytics/model/items';
import { getAnalyticsShippingMethodName } from '@framework/features/analytics/model/methodNames';
import { preparePdrOrderConfirmationEventData } from '@framework/features/analytics/model/payloads/plendor';
import { selectPreservedOrderDataById } from '@framework/features/order-confirmation/model/preservedOrders';
import {
  selectOrderConfirmationDetails,
  selectOrderConfirmationPaymentMethodTitle,
} from '@framework/features/order-confirmation/model/selectors';

import { firstTimeOf, useReport } from './eventData';

function describeOrder(state: RootState, orderId: string) {
  const order = selectOrderConfirmationDetails(state);
  // The details may not be in the store; products then becomes an empty list and the shipping tier
  // falls back to ''.
  const products = order?.products ?? [];
  const lists = selectPreservedOrderDataById(state, orderId)?.listAttributesForProducts;
  return preparePdrOrderConfirmationEventData({
    ...firstTimeOf(state),
    products,
    listAttributesArray: prepareListAttributesArray(products, lists),
    currency: selectUserCurrencyEn(state),
    shipping_tier: getAnalyticsShippingMethodName(order?.deliveryMethod) ?? '',
    payment_type: selectOrderConfirmationPaymentMethodTitle(state),
  });
}

export function useOrderConfirmationPlendorAnalytics({ orderId }: { orderId: string }) {
  const report = useReport();
  // Calling sender only fixes the event name, so sender('register') gives a handler for
  // 'e_pdr_orderconfirmation_register'; the order is described when that handler reports.
  const sender = (action: 'viewmyorder' | 'register') => () =>
    report(`e_pdr_orderconfirmation_${action}`, (state) => describeOrder(state, orderId));

  return {
    sendPlendorViewMyOrderEvent: sender('viewmyorder'),
    sendPlendorRegisterOrderConfirmationEvent: sender('register'),
  };
}
