import { ilvoAvailablePayments } from '@framework/core/constants/payment';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { floorToHundredths, withoutNoise } from '@framework/core/utils/numbers';
import {
  selectIlvoCartPointsBalance,
  selectIlvoPointsPerCurrencyUnit,
  selectRedeemedInfo,
} from '@framework/features/ilvo/model/selectors';
import type { ShownRedemption } from '@framework/features/ilvo/model/types';
import { getDue, getIlvoPaymentTotal } from '../payment';
import { selectAggregatedInformationTotals } from './cart';
import { selectGiftCardRedemptionCardNumber } from './eGift';
import { selectPaymentMethodCode } from './paymentMethods';
import { selectSecureCheckoutTransformedTotals } from './totals';

export const selectLoyaltyProgramInfo = ({ secureCheckout }: RootState) =>
  secureCheckout.loyaltyProgramInfo;
export const selectLoyaltyProgramPlendorInfo = (state: RootState) =>
  selectLoyaltyProgramInfo(state)?.pdrLoyaltyInfo ?? null;
export const selectCurrentLoggedInLoyaltyProgramData = ({ secureCheckout }: RootState) =>
  secureCheckout.currentLoggedInLoyaltyProgramInfo;
export const selectCurrentLoyaltyProgram = (state: RootState) =>
  selectCurrentLoggedInLoyaltyProgramData(state).currentLoyaltyProgram;

export const selectSecureCheckoutIlvoCardTotals = createSelector(
  [selectAggregatedInformationTotals, selectIlvoPointsPerCurrencyUnit, selectRedeemedInfo],
  (totals, ratio, redemption) => {
    const ilvoPaymentTotal = getIlvoPaymentTotal(totals);
    // The value of the points is rounded, so converting it back gives only roughly the number that was used.
    const used =
      redemption?.cashback_deducted_value === ilvoPaymentTotal && redemption.redeemed_points;
    return {
      ilvoPaymentTotal,
      convertedIlvoPaymentTotal: used
        ? Math.abs(used)
        : floorToHundredths(ilvoPaymentTotal * ratio),
    };
  },
);

/** What the cart has taken in points; null while it has none. */
export const selectPointsRedemption = createSelector(
  [selectSecureCheckoutIlvoCardTotals],
  ({ ilvoPaymentTotal, convertedIlvoPaymentTotal }): ShownRedemption | null =>
    ilvoPaymentTotal
      ? {
          cashback_deducted_value: ilvoPaymentTotal,
          redeemed_points: -convertedIlvoPaymentTotal,
        }
      : null,
);

/**
 * The most points that this order can take beside an eGift card; "0" until the ratio is known. If the card
 * pays for the whole order, it is not deducted: the back end then refuses the points with a clear message,
 * which a request of 0 points would not get.
 */
export function selectTotalConvertedToPoints(state: RootState) {
  const { total, eGift } = getDue(selectAggregatedInformationTotals(state));
  const due = total > eGift ? total - eGift : total;
  const points = withoutNoise(due * selectIlvoPointsPerCurrencyUnit(state));
  return String(Math.min(points, selectIlvoCartPointsBalance(state)));
}

export const selectIsCartAmountFullyRedeemedByIlvo = (state: RootState) =>
  selectSecureCheckoutTransformedTotals(state).payable === 0;

export const selectIsCartAmountFullyRedeemedByEgiftPlusIlvo = (state: RootState) =>
  !!selectGiftCardRedemptionCardNumber(state) && selectIsCartAmountFullyRedeemedByIlvo(state);

export const selectIsCurrentPaymentMethodSupportedForIlvo = (state: RootState) =>
  ilvoAvailablePayments.has(selectPaymentMethodCode(state) ?? '');
