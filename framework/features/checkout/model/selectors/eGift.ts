/*
 * Works out how an eGift card takes part in paying for the cart: what was redeemed, what is left
 * to pay and which card is involved. A card linked to the account and another card redeemed by
 * number are kept apart by comparing card numbers, all brought to the same string form. Each kind
 * has its own model builder, and the last selector picks the one to show. Top-up carts get special
 * care, because a linked card must not pay for its own top-up.
 */
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { withoutNoise } from '@framework/core/utils/numbers';
import { toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import { isGiftCardLine } from '@framework/features/bag/model/lines';
import { selectShoppingCartToken } from '@framework/features/bag/model/selectors';
import { pickEGiftTotals, preparePaymentMethodModel } from '@framework/features/egift/model/cards';
import type { EGiftPaymentMethodModel } from '@framework/features/egift/model/types';
import { getDue, isOrderPriceFullyCoveredByEGiftCard } from '../payment';
import {
  selectAggregatedCart,
  selectAggregatedInformation,
  selectAggregatedInformationId,
  selectAggregatedInformationTotals,
} from './cart';
import { selectSecureCheckoutFinalPrice } from './totals';

const TOP_UP_SKU = 'giftcard_topup';

export const selectLinkedEGiftCard = ({ secureCheckout }: RootState) =>
  secureCheckout.linkedEGiftCard;
export const selectIsGiftCardLinked = (state: RootState) => !!selectLinkedEGiftCard(state);

export const selectIsAmountRedeemedByEGiftCard = (state: RootState) =>
  !!selectAggregatedInformationTotals(state)?.hps_redeemed_amount;

export const selectIsOrderFullyWillBePaidByEGift = (state: RootState) =>
  isOrderPriceFullyCoveredByEGiftCard(selectAggregatedInformation(state));

/** False if points pay a share, or if more is redeemed than the order costs. */
export function selectIsPaidByEGiftAlone(state: RootState) {
  const { total, eGift } = getDue(selectAggregatedInformationTotals(state));
  // The test for more than 0 keeps an order with a total of 0 and no card from counting as paid by
  // card.
  return eGift > 0 && eGift === total;
}

export const selectAggregatedGiftCardInformation = createSelector(
  [selectAggregatedInformationTotals],
  (totals) => (totals ? pickEGiftTotals(totals) : null),
);

/**
 * Null and 0 mean different things: null says that no card amount is redeemed, 0 that the card
 * leaves nothing to pay. The payment method data depends on this difference.
 */
export const selectPaymentAmountAfterGiftCardApplied = (state: RootState) =>
  selectIsAmountRedeemedByEGiftCard(state)
    ? toFiniteNumber(selectAggregatedInformationTotals(state)?.hps_payable_balance)
    : null;

/**
 * Card numbers may arrive as numbers or strings, and the selectors compare them with ===, so they
 * are made strings here. A missing or empty number becomes null.
 */
const toCardNumber = (number?: string | number) => (number ? String(number) : null);

export const selectGiftCardRedemptionCardNumber = (state: RootState) =>
  toCardNumber(selectAggregatedCart(state)?.hps_redemption_card_number);

export function selectCheckoutEGiftCardInfo(state: RootState) {
  // The stored info may be about a card other than the one now redeemed on the cart. It is used
  // only when the numbers match, so its expiry is not shown for the wrong card.
  const info = state.secureCheckout.eGiftCardInfo;
  return info?.cardNumber === selectGiftCardRedemptionCardNumber(state) ? info : null;
}

/**
 * Without a linked card the left side is undefined and the right side is a string or null, so the
 * strict comparison gives false.
 */
export const selectWillBePaidByLinkedCard = (state: RootState) =>
  selectLinkedEGiftCard(state)?.cardNumber === selectGiftCardRedemptionCardNumber(state);

/**
 * Only the first cart line is read, and only while there is a cart token.
 */
export const selectToppedUpCardNumber = (state: RootState) =>
  selectShoppingCartToken(state)
    ? toCardNumber(
        selectAggregatedCart(state)?.items?.[0]?.extension_attributes?.top_up_card_number,
      )
    : null;

/** Also true for an empty or unloaded cart. */
export const selectIsEGiftTopUpFlow = (state: RootState) =>
  (selectAggregatedCart(state)?.items ?? []).every(
    (line) => isGiftCardLine(line) && line.sku === TOP_UP_SKU,
  );

/** A card cannot pay for its own top-up. */
export function selectSpendableLinkedCard(state: RootState) {
  // In a cart that tops up nothing the topped-up number is null, so a linked card is returned
  // unchanged.
  const card = selectLinkedEGiftCard(state);
  return card?.cardNumber === selectToppedUpCardNumber(state) ? null : card;
}

/** She has taken the card off this cart, where it pays only if she ticks it again. */
export const selectIsEGiftCardRefused = (state: RootState) =>
  selectAggregatedInformationId(state) === state.secureCheckout.cartIdWithoutEGift;

/**
 * There is no model until both a spendable card and the totals are there. If the totals name no
 * payable balance, the order's final price takes its place.
 */
const selectLinkedCardModel = createSelector(
  [selectSpendableLinkedCard, selectAggregatedGiftCardInformation, selectSecureCheckoutFinalPrice],
  (card, figures, amountToPay) =>
    card &&
    figures &&
    preparePaymentMethodModel(
      card,
      toFiniteNumber(figures.hps_redeemed_amount),
      toFiniteNumber(figures.hps_payable_balance ?? amountToPay),
      amountToPay,
    ),
);

const selectOtherCardModel = createSelector(
  [
    selectAggregatedGiftCardInformation,
    selectGiftCardRedemptionCardNumber,
    selectCheckoutEGiftCardInfo,
    selectSecureCheckoutFinalPrice,
  ],
  (figures, cardNumber, info, amountToPay): EGiftPaymentMethodModel => {
    const redeemed = toFiniteNumber(figures?.hps_redeemed_amount);
    // The redeemed sum is added back to show the balance before this order: 20 left and 30
    // redeemed give 50. With 100 to pay, canBePaid below is then 70. Decimal sums can leave binary
    // residue, as 0.1 + 0.2 does, and withoutNoise has to clear it before the balance is compared
    // with 0.
    const balance = withoutNoise(toFiniteNumber(figures?.hps_current_balance) + redeemed);
    return {
      balance: String(balance),
      amountToPay,
      willBePaid: redeemed,
      canBePaid: withoutNoise(Number(amountToPay) - redeemed),
      isExpired: info?.isExpired ?? false,
      isNullBalance: balance === 0,
      cardNumber: cardNumber ?? '',
      expire: info?.expire ?? '',
      isLinked: false,
    };
  },
);

/**
 * The other card's model is shown only when money is redeemed and the linked card is not its
 * source. In every other case the linked card's model is used, which is empty if there is no such
 * card to spend.
 */
export const selectEGiftPaymentMethodData = (state: RootState) =>
  selectIsAmountRedeemedByEGiftCard(state) && !selectWillBePaidByLinkedCard(state)
    ? selectOtherCardModel(state)
    : selectLinkedCardModel(state);
