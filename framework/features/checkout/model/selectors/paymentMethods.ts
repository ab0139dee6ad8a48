/*
 * Determines which payment methods the cart can offer and whether the one it has selected still
 * works. The cart's applicable methods are first cut to those the market supports, then filtered
 * by conditions such as the redeemed eGift amount, virtual items and the delivery method. The
 * selected code is checked against that list and, for cards, against what this device remembers.
 * Its validated form feeds the completeness check, the initial selection and the data shown for
 * the method.
 */
import { selectSupportedPaymentMethods } from '@framework/core/app/selectors';
import { CLICK_AND_COLLECT_METHOD_CODE } from '@framework/core/constants/delivery';
import { PaymentMethodCode as Code } from '@framework/core/constants/payment';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import {
  selectUserPaymentData,
  selectUserPaymentMethodsDataIsLoaded,
  selectUserSavedPaymentMethods,
} from '@framework/core/user/selectors';
import { selectIsVirtualProductExistInProductCart } from '@framework/features/egift/model/selectors';
import { findLastUsedCard } from '@framework/features/payments/model/prefill';
import {
  isCardCode,
  isPaymentMethodSupportedAndActive,
  isWalletCode,
  preparePaymentMethod,
} from '../payment';
import type { SelectedCheckoutPaymentMethod } from '../types';
import { selectAggregatedCart, selectAggregatedInformationId } from './cart';
import { selectShippingMethod } from './delivery';
import {
  selectIsAmountRedeemedByEGiftCard,
  selectIsOrderFullyWillBePaidByEGift,
  selectPaymentAmountAfterGiftCardApplied,
} from './eGift';
import {
  selectIsPostpayAvailable,
  selectIsTabbyAvailable,
  selectIsTamaraAvailable,
} from './instalments';

export const selectPaymentMethodCode = (state: RootState) =>
  selectAggregatedCart(state)?.payment?.selected_payment_method?.code;
export const selectIsPaymentMethodCreditCard = (state: RootState) =>
  isCardCode(selectPaymentMethodCode(state));
export const selectCreditCardPublicKey = ({ secureCheckout }: RootState) =>
  secureCheckout.paymentMethodConfig[Code.CreditCard]?.public_key ?? '';

/** A market does not list the method of an order that has nothing to pay. */
export const selectAggregatedPaymentsMethods = createSelector(
  [
    (state: RootState) => selectAggregatedCart(state)?.payment?.applicable_payment_methods,
    selectSupportedPaymentMethods,
  ],
  (applicable = [], supported) =>
    applicable
      .filter(
        ({ code }) => code === Code.Free || isPaymentMethodSupportedAndActive(supported, code),
      )
      .map(preparePaymentMethod),
);

/**
 * Cash is ruled out by any of three things: an amount already redeemed from an eGift card, a
 * virtual product in the cart, or collection in a store.
 */
const selectCanPayCash = (state: RootState) =>
  !selectIsAmountRedeemedByEGiftCard(state) &&
  !selectIsVirtualProductExistInProductCart(state) &&
  selectShippingMethod(state)?.method_code !== CLICK_AND_COLLECT_METHOD_CODE;

/** A method that is not listed here has no condition of its own. */
const selectAvailability: (state: RootState) => Partial<Record<string, boolean>> = createSelector(
  [
    selectCanPayCash,
    selectIsTabbyAvailable,
    selectIsPostpayAvailable,
    selectIsTamaraAvailable,
    ({ secureCheckout }: RootState) => secureCheckout.isWalletUsable,
  ],
  (cash, tabby, postpay, tamara, wallet) => ({
    [Code.CashOnDelivery]: cash,
    [Code.Tabby]: tabby,
    [Code.Postpay]: postpay,
    [Code.Tamara]: tamara,
    [Code.ApplePay]: wallet,
    [Code.ApplePayLegacy]: wallet,
  }),
);

/** The methods on offer, the eGift card last. */
export const selectPaymentMethods = createSelector(
  [selectAggregatedPaymentsMethods, selectAvailability, selectIsVirtualProductExistInProductCart],
  (methods, availability, hasVirtualItem) => {
    // The entries after the spread override it, so their order matters. The eGift card is switched
    // off only to be appended at the end, and a saved card is not offered as a method of its own.
    // The legacy Apple Pay entry gives way when the current one is listed, so the shopper does not
    // see both.
    const isOffered: typeof availability = {
      ...availability,
      [Code.EGiftCard]: false,
      [Code.SavedCard]: false,
      [Code.Fawry]: !hasVirtualItem,
      [Code.ApplePayLegacy]:
        availability[Code.ApplePayLegacy] && !methods.some(({ code }) => code === Code.ApplePay),
    };
    // A code without an entry is offered, hence ?? true. With || a condition that is false would
    // be turned into true.
    return [
      ...methods.filter(({ code }) => isOffered[code] ?? true),
      ...methods.filter(({ code }) => code === Code.EGiftCard),
    ];
  },
);

export const selectEGiftAvailable = (state: RootState) =>
  selectPaymentMethods(state).some(({ code }) => code === Code.EGiftCard);

/**
 * Cards come first, then wallets, then whatever heads the list: cash, a wallet and a card give the
 * card. Null means that nothing is on offer.
 */
export const selectDefaultPaymentMethodCode = createSelector([selectPaymentMethods], (methods) => {
  const codes = methods.map(({ code }) => code);
  return codes.find(isCardCode) ?? codes.find(isWalletCode) ?? codes[0] ?? null;
});

/** False once the saved card was deleted, here or on another device. */
function isOnFile(state: RootState) {
  const cards = selectUserSavedPaymentMethods(state);
  // Until the saved cards are loaded the card is taken to exist. Otherwise the selection would
  // drop out during each load and come back afterwards.
  return (
    !selectUserPaymentMethodsDataIsLoaded(state) ||
    !!findLastUsedCard(cards, selectUserPaymentData(state))
  );
}

/** The cart does not say which card pays. Only the device on which the shopper chose the card knows that. */
function isCardKnown(state: RootState) {
  const lastUsed = selectUserPaymentData(state);
  // The cart id must match too, so a card remembered from an earlier cart does not count for this
  // one.
  return isCardCode(lastUsed?.code) && lastUsed?.cartId === selectAggregatedInformationId(state);
}

function isUsable(state: RootState, code: string) {
  if (code === Code.SavedCard && !isOnFile(state)) return false;
  if (isCardCode(code) && !isCardKnown(state)) return false;
  // The eGift card is judged by its amount alone and returns before the list is searched. It is
  // enough as the only method just when it covers the whole order.
  if (code === Code.EGiftCard) return selectIsOrderFullyWillBePaidByEGift(state);
  // The list carries cards under the single code CreditCard, so every card code is looked up by
  // that one.
  const offered = isCardCode(code) ? Code.CreditCard : code;
  return selectPaymentMethods(state).some((method) => method.code === offered);
}

/** The cart's method, while it can pay for the cart as it now is. */
export function selectUserCheckoutPaymentMethodCode(state: RootState) {
  // The cart can still name a method that has since been ruled out, such as cash after an eGift
  // card was redeemed. The result is then null, which makes selectMissingStep ask for a payment
  // method again.
  const code = selectPaymentMethodCode(state);
  return code && isUsable(state, code) ? code : null;
}

export const selectIsPaymentMethodFulfilled = (state: RootState) =>
  !!selectUserCheckoutPaymentMethodCode(state);

export function selectInitiallySelectedPaymentMethodCode(state: RootState) {
  const code = selectUserCheckoutPaymentMethodCode(state);
  return isCardCode(code) ? Code.CreditCard : code;
}

export const selectSecureCheckoutPaymentMethodData = createSelector(
  [
    selectInitiallySelectedPaymentMethodCode,
    selectPaymentMethods,
    selectUserPaymentData,
    selectPaymentAmountAfterGiftCardApplied,
  ],
  (code, methods, lastUsed, leftAfterGiftCard): SelectedCheckoutPaymentMethod | null => {
    const method = methods.find((each) => each.code === code);
    if (!method) return null;
    // The remembered icon and data are used only if they belong to the same code. Otherwise the
    // method shows its own icon and has no data.
    const remembered = lastUsed?.code === code ? lastUsed : null;
    // Null and 0 are treated differently for the amount left after the eGift card. If 40 is left,
    // the method pays 40. If 0 is left, it pays nothing and the flag is false. If no card was
    // redeemed, the value is null: the flag is true and the partial amount is 0.
    return {
      title: method.title,
      code: method.code,
      icon: remembered?.icon || method.iconName,
      data: remembered?.data,
      willBeFullyOrPartiallyPaid: leftAfterGiftCard !== 0,
      partialAmountToPay: leftAfterGiftCard ?? 0,
    };
  },
);

/**
 * Contacts exist only when the last used method is Fawry. Missing fields become empty strings, and
 * any other method gives null.
 */
export const selectPaymentContacts = createSelector([selectUserPaymentData], (lastUsed) =>
  lastUsed?.code === Code.Fawry
    ? { email: lastUsed.data?.email ?? '', mobile: lastUsed.data?.mobile ?? '' }
    : null,
);
