/*
 * Provides the senders for the main checkout funnel and for taps on the checkout page. Funnel
 * events gather cart, totals, coupon and category data from the store when they are sent, not when
 * the component renders. The begin, shipping and payment events are dropped silently while there
 * is no cart, whereas taps and declined transactions go out regardless. The shipping and payment
 * steps share one path that adds page data and checkout amounts to their own details.
 */
import { useMemo } from 'react';
import { useStore } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import type { RootState } from '@framework/core/registry';
import type { PlainEventName } from '@framework/features/analytics/model/events';
import { getProductKey } from '@framework/features/analytics/model/items';
import { getAnalyticsPaymentMethodName } from '@framework/features/analytics/model/methodNames';
import { prepareCheckoutGenericEventData } from '@framework/features/analytics/model/payloads/checkout';
import { transformCheckoutCartErrorCode } from '@framework/features/analytics/model/payloads/errors';
import {
  selectAnalyticsCartItemsCategoriesList,
  selectAnalyticsCurrency,
  selectItemListAttributesForProductsInContext,
} from '@framework/features/analytics/model/selectors';
import type { EcommerceData } from '@framework/features/analytics/model/types';
import { useAnalyticsPageData } from '@framework/features/analytics/shared/useAnalyticsPageData';
import { useSendAnalyticsEvent } from '@framework/features/analytics/shared/useSendAnalyticsEvent';
import {
  selectShoppingCartId,
  selectShoppingCartPromoCode,
} from '@framework/features/bag/model/selectors';

import { selectShoppingCartAggregatedTransformedData } from '../../model/selectors/cart';
import {
  selectIsAmountRedeemedByEGiftCard,
  selectIsOrderFullyWillBePaidByEGift,
} from '../../model/selectors/eGift';
import { selectSecureCheckoutPaymentMethodData } from '../../model/selectors/paymentMethods';
import { selectSecureCheckoutTransformedTotals } from '../../model/selectors/totals';

/** What the funnel's events share; null until the checkout's cart is loaded. */
function selectFunnelData(state: RootState) {
  const cart = selectShoppingCartAggregatedTransformedData(state);
  if (!cart) return null;

  const { subTotal, surcharge, delivery } = selectSecureCheckoutTransformedTotals(state);
  const couponCode = selectShoppingCartPromoCode(state)?.code;
  const lists = selectItemListAttributesForProductsInContext(state, 'cart');

  // The generic part is the whole payload of begin_checkout, while the shipping and payment steps
  // add checkoutData to it. The list attributes are matched to cart items by position, so a
  // product without any gets an empty object instead of being left out. A missing discount is
  // reported as 0.
  return {
    generic: prepareCheckoutGenericEventData({
      currency: selectAnalyticsCurrency(state),
      products: cart.items,
      couponCode,
      total: cart.total.price.finalAmount,
      listAttributesArray: cart.items.map((line) => lists[getProductKey(line)] ?? {}),
      categoriesList: selectAnalyticsCartItemsCategoriesList(state),
    }),
    checkoutData: {
      discount: cart.total.price.discount ?? 0,
      subtotal: subTotal,
      couponCode,
      codFee: surcharge,
      deliveryFee: delivery,
    },
  };
}

/**
 * Gives back the empty selection itself when no payment method is chosen. Otherwise the name
 * depends on the method and on whether eGift cards cover the order fully or in part.
 */
function selectPaymentType(state: RootState) {
  const paymentMethod = selectSecureCheckoutPaymentMethodData(state);
  return (
    paymentMethod &&
    getAnalyticsPaymentMethodName({
      paymentMethod,
      isTotallyPaidByEGiftCard: selectIsOrderFullyWillBePaidByEGift(state),
      isPartiallyPaidByEGiftCard: selectIsAmountRedeemedByEGiftCard(state),
    })
  );
}

/** The senders never change: each reads the store at the moment of sending. */
export function useSecureCheckoutAnalytics() {
  // The store is read directly instead of through useSelector, so cart changes do not re-render
  // the component, and a coupon applied just before a tap is still in the event.
  const store = useStore<RootState>();
  const send = useSendAnalyticsEvent();
  const getPageData = useAnalyticsPageData();

  // Keeps the page data getter out of the memo's dependencies below: the static callback can use
  // the current getter without giving the memo a new function to depend on.
  const sendStep = useStaticCallback(
    (name: 'add_shipping_info' | 'add_payment_info', details: Partial<EcommerceData>) => {
      const funnel = selectFunnelData(store.getState());
      if (!funnel) return;
      const { generic, checkoutData } = funnel;
      // Order matters in this spread: the details of the step replace generic fields of the same
      // name, and the page data and checkout amounts are written last, so details cannot replace
      // them.
      send({ name, data: { ...generic, ...details, pageData: getPageData(), checkoutData } });
    },
  );

  // Consumers list the returned object in effect dependencies. If it were rebuilt on each render,
  // those effects would rerun and send their events again.
  return useMemo(() => {
    // The returned function ignores its arguments, so it can be used directly as a press handler
    // without the press event reaching analytics.
    const tap = (name: PlainEventName) => () => send({ name });

    return {
      sendBeginCheckoutEvent: () => {
        const funnel = selectFunnelData(store.getState());
        if (funnel) send({ name: 'begin_checkout', data: funnel.generic });
      },
      sendAddShippingInfoEvent: (shipping_tier: string) =>
        sendStep('add_shipping_info', { shipping_tier }),
      sendAddPaymentInfoEvent: (context: EcommerceData['context']) => {
        // A null payment type stops the event before any funnel data is gathered.
        const payment_type = selectPaymentType(store.getState());
        if (payment_type !== null) sendStep('add_payment_info', { payment_type, context });
      },
      // Needs no loaded cart data: the error code is derived from the cart id held in the store at
      // the time of the failure.
      sendTransactionDeclinedEvent: (message: string) =>
        send({
          name: 'e_error_transactiondeclined',
          data: {
            error_category: 'transactiondeclined',
            error_code: transformCheckoutCartErrorCode(selectShoppingCartId(store.getState())),
            message,
          },
        }),
      sendOnboardingTapHomeDeliveryEvent: tap('e_c_onboarding_tap_homedelivery'),
      sendOnboardingTapClickAndCollectEvent: tap('e_c_onboarding_tap_clickcollect'),
      sendSecureCheckoutHomeDeliveryEvent: tap('e_c_securecheckout_tap_homedelivery'),
      sendSecureCheckoutClickAndCollectEvent: tap('e_c_securecheckout_tap_clickcollect'),
      sendSecureCheckoutDeliveryAddressEvent: tap('e_c_securecheckout_tap_deliveryaddress'),
      sendSecureCheckoutContactInfoTapEvent: tap('e_c_securecheckout_tap_contactinfo'),
      sendSecureCheckoutPaymentMethodTapEvent: tap('e_c_securecheckout_tap_paymentmethod'),
      sendSecureCheckoutBillingAddressTapEvent: tap('e_c_securecheckout_tap_billingaddress'),
      sendSecureCheckoutProductTapEvent: tap('e_c_securecheckout_tap_products'),
      sendSecureCheckoutPayButtonTapEvent: tap('e_c_securecheckout_pay_now'),
    };
  }, [store, send, sendStep]);
}
