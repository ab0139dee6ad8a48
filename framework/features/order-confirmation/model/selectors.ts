/*
 * Turns the order record in the checkout's state into what the confirmation's hooks and templates
 * show. selectOrderConfirmation is the root that most of the others build on, and it can be empty
 * while nothing has loaded, so each derived selector has an answer for that case. Loyalty data is
 * derived separately for the two programmes, with the Ilvo part also drawing on the preserved
 * snapshot.
 */
import { selectProductConfiguration } from '@framework/core/app/selectors';
import { LoyaltyPrograms } from '@framework/core/constants/loyalty';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import {
  selectCountryTwoLetterAbbreviation,
  selectIsGuest,
  selectLanguageOrDefault,
  selectUserCurrency,
} from '@framework/core/user/selectors';
import { floorToHundredths } from '@framework/core/utils/numbers';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import { prepareShoppingCartAggregatedItemsSections } from '@framework/features/checkout/model/items';
import { selectAggregatedBilling } from '@framework/features/checkout/model/selectors/contact';
import { selectIlvoPointsPerCurrencyUnit } from '@framework/features/ilvo/model/selectors';
import { prepareOrderDate } from '@framework/features/orders/model/dates';
import {
  isGiftCardOrderItem,
  prepareOrderSummary,
} from '@framework/features/orders/model/orderItems';
import { prepareOrder, type OrderModel } from '@framework/features/orders/model/order';
import {
  selectCurrentOrderData,
  selectOrderMarket,
} from '@framework/features/orders/model/selectors';
import {
  getPaymentMethodTitle,
  prepareOrderDetailsPaymentData,
} from '@framework/features/orders/model/payment';

import { selectPreservedOrderDataById } from './preservedOrders';

/**
 * The order record lives in the secureCheckout slice. The slice that is itself called
 * orderConfirmation holds the preserved snapshots instead.
 */
export const selectOrderConfirmation = ({ secureCheckout }: RootState) =>
  secureCheckout.orderConfirmation;
export const selectOrderConfirmationRecommendations = ({ secureCheckout }: RootState) =>
  secureCheckout.recommendations;
export const selectLoyaltPointsHoldPeriod = ({ secureCheckout }: RootState) =>
  secureCheckout.loyaltyPointsHoldPeriod;

/** A guest registers with this contact, so the checkout's fills what the order's record lacks. */
const selectOrderContact = createSelector(
  [selectOrderConfirmation, selectAggregatedBilling],
  (order, billing) => ({
    email: order?.contact_info?.email || billing.email,
    firstName: order?.contact_info?.firstname || billing.firstName,
    lastName: order?.contact_info?.lastname || billing.lastName,
  }),
);
/**
 * Goes through the merged contact, so the checkout's address also serves when the record's is an
 * empty string.
 */
export const selectOrderConfirmationEmail = (state: RootState) => selectOrderContact(state).email;

/**
 * Leaves the e-mail out, as useConfirmationLinks spreads this result into the registration's
 * parameters.
 */
export const selectUserNameFromOrderConfirmation = createSelector(
  [selectOrderContact],
  ({ firstName, lastName }) => ({ firstName, lastName }),
);

/**
 * Returns an object even without an order, so callers can read its fields unguarded: the id is
 * undefined, the date is empty text and the items are prepared from an empty list.
 */
export const selectOrderConfirmationData = createSelector(
  [
    selectOrderConfirmation,
    selectUserCurrency,
    selectCountryTwoLetterAbbreviation,
    selectLanguageOrDefault,
  ],
  (order, currency, countryCode, locale) => {
    // Without an order this stays empty, which is why referenceNumber is read with a question mark
    // below.
    const paymentData = order && prepareOrderDetailsPaymentData(order, currency);
    return {
      orderId: order?.id,
      orderNumber: order?.number,
      orderDate: order?.created_at
        ? prepareOrderDate({ date: order.created_at, countryCode, locale })
        : '',
      paymentData,
      items: prepareOrderSummary(order?.items ?? []),
      referenceNumber: paymentData?.paymentMethod.referenceNumber,
      loyaltyProgramName: order?.loyalty_type,
    };
  },
);

export const selectOrderConfirmationPaymentMethodTitle = (state: RootState) =>
  getPaymentMethodTitle(
    selectOrderConfirmation(state)?.extension_attributes?.payment_additional_info,
  )[0];

/**
 * The market's fields are spread beside the order as arguments of prepareOrder. Null means that no
 * order has loaded.
 */
export const selectOrderConfirmationDetails = createSelector(
  [selectOrderConfirmation, selectOrderMarket, selectProductConfiguration],
  (order, market, configuration) =>
    order ? prepareOrder({ order, ...market }, configuration) : null,
);

/**
 * No order and an order without products both give an empty list, so the template needs no
 * separate case for either.
 */
const toSections = (order: OrderModel | null) =>
  order?.products.length ? prepareShoppingCartAggregatedItemsSections(order.products) : [];

/**
 * For guests: built from the confirmation's own record. The next selector applies the same step to
 * the current order, for everyone else.
 */
export const selectOrderConfirmationCartDetailsData = createSelector(
  [selectOrderConfirmationDetails],
  toSections,
);
export const selectOrderConfirmationCurrentData = createSelector(
  [selectCurrentOrderData],
  toSections,
);

/** A customer's order of goods that names no programme was placed while the service was down. */
export function selectOrderConfirmationLoyaltyApiState(state: RootState) {
  const order = selectOrderConfirmation(state);
  if (!order) return 'active';
  // An order of nothing but gift cards is not expected to earn, and neither is a guest's. With one
  // gift card and one shirt, every() is false and a customer's order should have earned.
  const shouldHaveEarned = !selectIsGuest(state) && !order.items?.every(isGiftCardOrderItem);
  // Compared with undefined rather than tested for truth, so an accrual of 0 points still shows
  // that the service answered.
  const hasEarned = order.loyalty_type !== undefined || order.plendor_accrued_points !== undefined;
  // The whole "or" is the condition of the choice. The service counts as down if the record
  // carries the decouple message, or if points were due and no trace of them is there.
  return order.clm_decouple_mode_message || (shouldHaveEarned && !hasEarned) ? 'down' : 'active';
}

export const selectOrderConfirmationPlendorData = createSelector(
  [selectOrderConfirmation, selectOrderConfirmationLoyaltyApiState],
  (order, apiState) => ({
    isPlendorLoyaltyProgram: order?.loyalty_type === LoyaltyPrograms.Plendor,
    earnedPlendorPoints: order?.plendor_accrued_points,
    plendorVoucherDiscount: toFiniteNumber(order?.plendor_voucher_discount),
    apiIsDown: apiState === 'down',
  }),
);

/**
 * Call it with the order's id as second argument, which selectPreservedOrderDataById needs to find
 * the snapshot.
 */
export const selectOrderConfirmationIlvoProgramData = createSelector(
  [
    selectOrderConfirmation,
    selectIlvoPointsPerCurrencyUnit,
    selectLoyaltPointsHoldPeriod,
    selectPreservedOrderDataById,
  ],
  (order, ratio, ilvoPointsHoldPeriod, preserved) => {
    // The sign is dropped, so -200 and 200 redeemed points both show as 200.
    const ilvoRedeemedPoints = Math.abs(order?.ostrelle_redeemed_points ?? 0);
    // The record's own payment value comes first, even when it is 0. Otherwise 200 points at 3 per
    // unit are 66.666…, floored to 66.66, and a ratio of 0 gives 0 instead of a division by zero.
    // Without a snapshot ilvoPoints is 0.
    return {
      isIlvoLoyaltyProgramVisible: order?.loyalty_type === LoyaltyPrograms.Ilvo,
      ilvoRedeemedPoints,
      // An amount that is worked out from the points can be a little less than what they paid.
      ilvoPointsPayment:
        order?.ilvo_payment_value ??
        (ratio > 0 ? floorToHundredths(ilvoRedeemedPoints / ratio) : 0),
      ilvoEarnedPoints: order?.ostrelle_accrued_points ?? 0,
      ilvoPoints: preserved?.ilvoOstrellePoints ?? 0,
      ilvoPointsHoldPeriod,
    };
  },
);
