/*
 * Reports a completed order as a purchase, a Snapchat purchase and, if an Algolia index is known,
 * a conversion. The exported saga first updates the user properties, then checks that the order
 * has not been reported and has totals, and only then sends. The payloads combine the order with
 * data that checkout preserved under the same order id. The order id is recorded and the stored
 * categories are cleared after the sending has gone through, while a thrown error skips both and
 * is put as an error log.
 */
import { call, put, select } from 'typed-redux-saga';

import { selectProductConfiguration } from '@framework/core/app/selectors';
import { injectSagas } from '@framework/core/registry';
import type { Saga } from '@framework/core/sagas/types';
import {
  selectCountryThreeLetterAbbreviation,
  selectLanguage,
  selectUserEmail,
} from '@framework/core/user/selectors';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import {
  resetCartItemsCategoriesList,
  saveIdOfSentOrder,
  sendAnalyticsEvent,
  sendPurchaseEventErrorLog,
} from '@framework/features/analytics/model/actions';
import { getAlgoliaEventName } from '@framework/features/analytics/model/eventNames/services';
import { prepareListAttributesArray } from '@framework/features/analytics/model/items';
import {
  getAnalyticsPaymentMethodName,
  getAnalyticsShippingMethodName,
} from '@framework/features/analytics/model/methodNames';
import {
  getAnalyticsEGiftOrderType,
  preparePurchaseEventData,
  preparePurchaseSnapchatEventData,
} from '@framework/features/analytics/model/payloads/checkout';
import * as selectors from '@framework/features/analytics/model/selectors';
import type { CartItem } from '@framework/features/bag/model/types';
import { selectPreservedOrderDataById } from '@framework/features/order-confirmation/model/preservedOrders';
import { getOrderShipping, selectDeliveryMethod } from '@framework/features/orders/model/delivery';
import { prepareCompleteOrderItems } from '@framework/features/orders/model/orderItems';
import type { OrderRecord, OrderTotals } from '@framework/services/api/orders.types';
import { injectSecureUserStorageService } from '@framework/services/inject';

/**
 * Without an index there is nothing to attribute the conversion to, so no event is sent. The isSRP
 * flag takes part in choosing the name, which is used both for the event and inside its payload.
 */
function* sendConversion(products: CartItem[]): Saga {
  const { algoliaIndex: index, isSRP } = yield* select(selectors.selectAlgoliaAttributes);
  if (!index) return;
  const name = getAlgoliaEventName(isSRP, 'Purchase');
  const object_ids = products.map((product) => product.currentProductCode);
  yield* put(
    sendAnalyticsEvent({
      name,
      data: { events: [{ event_type: 'conversion', event_name: name, index, object_ids }] },
    }),
  );
}

function* sendPurchaseEvents(orderId: string, order: OrderRecord, totals: OrderTotals): Saga {
  const checkout = yield* select(selectPreservedOrderDataById, orderId);
  // The throw reaches the catch in sendPurchaseEventSaga, so the order is logged as an error and
  // not recorded as sent.
  if (!checkout) throw new Error('Checkout preserved nothing for this order');

  const products = prepareCompleteOrderItems(order, yield* select(selectProductConfiguration));
  const deliveryMethod = selectDeliveryMethod(getOrderShipping(order));
  // Both purchase payloads start from these values, which keeps their products, total and currency
  // in agreement. The transaction id is order.number, whereas the record of sent orders and the
  // error logs use the orderId argument, so the two must not be swapped.
  const shared = {
    products,
    currency: yield* select(selectors.selectAnalyticsCurrency),
    total: totals.base_grand_total,
    transactionId: order.number,
    listAttributesArray: prepareListAttributesArray(products, checkout.listAttributesForProducts),
    categoriesList: yield* select(selectors.selectAnalyticsCartItemsCategoriesList),
  };

  // The discount is reported as a positive amount: -15 becomes 15, and a missing one becomes 0.
  // Coupon value and gift card amount also fall back to 0. A delivery method without an analytics
  // name is sent under its own value.
  const purchase = preparePurchaseEventData({
    ...shared,
    totalDiscount: Math.abs(totals.discount_amount ?? 0),
    taxAmount: totals.tax_amount,
    shippingPrice: toFiniteNumber(totals.shipping_incl_tax),
    shippingTier: getAnalyticsShippingMethodName(deliveryMethod) ?? deliveryMethod,
    firstTimeTransaction: checkout.firstTimeTransactionValue,
    payment_type: getAnalyticsPaymentMethodName({
      ...checkout,
      paymentMethod: checkout.selectedPaymentMethod,
    }),
    couponCode: checkout.promoCode?.code,
    couponValue: checkout.promoCode?.amount ?? 0,
    eGiftOrderType: getAnalyticsEGiftOrderType(products),
    eGiftPaidAmount: checkout.giftCardData?.hps_redeemed_amount ?? 0,
    pageData: yield* call(injectSagas().getCurrentPageDataSaga),
    additionalData: {
      orderId: order.number ?? '',
      shippingCountry: (yield* select(selectors.selectCountryNameInEnglish)) ?? '',
      shippingCity: checkout.addressData?.city ?? '',
    },
  });
  const snapPurchase = preparePurchaseSnapchatEventData({
    ...shared,
    currentCountryThreeCharAbbreviation: yield* select(selectCountryThreeLetterAbbreviation),
    currentLanguage: yield* select(selectLanguage),
  });

  // Both payloads are complete before the first put, so an error while preparing either of them
  // sends neither.
  yield* put(sendAnalyticsEvent({ name: 'purchase', data: purchase }));
  yield* put(sendAnalyticsEvent({ name: 'snap_purchase', data: snapPurchase }));
  yield* sendConversion(products);
}

/** Reports an order once. A report that fails records nothing, so the next fetch tries again. */
export function* sendPurchaseEventSaga(orderId: string, order: OrderRecord): Saga {
  try {
    const { accessToken: jwt } = injectSecureUserStorageService();
    const userEmail = yield* select(selectUserEmail);
    // Without a token the user properties are left as they are, and the purchase is still
    // reported.
    if (jwt)
      yield* call(injectSagas().updateAnalyticsUserPropertiesSaga, {
        type: 'snap_purchase' as const,
        jwt,
        userEmail,
      });

    // Checked after the wait, or two quick fetches of one order would both get through.
    if ((yield* select(selectors.selectSentOrderIds)).includes(orderId)) return;
    // The order is not recorded in this case, so a later call that brings totals can still report
    // it.
    if (!order.totals) {
      yield* put(sendPurchaseEventErrorLog({ reason: 'Could not retrieve order totals', orderId }));
      return;
    }

    yield* sendPurchaseEvents(orderId, order, order.totals);
    // Must stay behind the sending: recorded earlier, an order whose report then failed would be
    // skipped on the next call.
    yield* put(saveIdOfSentOrder(orderId));
    // The purchase payloads read this list, so it can be cleared only after they have been built.
    yield* put(resetCartItemsCategoriesList());
  } catch (error) {
    // Catches failures of the user properties update too, so the caller sees no exception from any
    // step above.
    yield* put(sendPurchaseEventErrorLog({ reason: 'Event preparation error', orderId, error }));
  }
}
