/*
 * Decides whether Postpay, Tamara and Tabby can be offered for the current cart. Each needs the
 * market's support, a merchant identifier in its configuration and a cart without virtual
 * products. Postpay and Tamara must also be switched on in their configuration, and the grand
 * total must lie within their limits. The settings selectors bring the providers' differently
 * shaped limits to the same minAmount and maxAmount, which the shared range check relies on.
 */
import {
  selectSupportedPaymentMethods,
  selectTabbyConfiguration,
} from '@framework/core/app/selectors';
import {
  PaymentMethodCode,
  TAMARA_DEFAULT_INSTALMENTS_VALUE,
} from '@framework/core/constants/payment';
import type { RootState } from '@framework/core/registry';
import { createSelector } from '@framework/core/store/createSelector';
import { selectIsVirtualProductExistInProductCart } from '@framework/features/egift/model/selectors';
import { isPaymentMethodSupportedAndActive } from '../payment';
import { selectGrandTotal } from './totals';

const TABBY_DEFAULT_LIMITS = { minAmount: 10, maxAmount: 5000 };

const selectConfigOf = (code: string) => (state: RootState) =>
  state.secureCheckout.paymentMethodConfig[code];
const selectIsSupported = (code: string) => (state: RootState) =>
  isPaymentMethodSupportedAndActive(selectSupportedPaymentMethods(state), code);

function isTotalWithin(state: RootState, limits: { minAmount: number; maxAmount: number }) {
  const total = selectGrandTotal(state);
  // Both ends are included: with limits of 50 and 1000, totals of 50 and 1000 pass and 1000.01
  // does not. A maximum of 0 stands for limits that are not known, so it rejects even a total of
  // 0.
  return limits.maxAmount > 0 && limits.minAmount <= total && total <= limits.maxAmount;
}

export const selectPostpayConfig = selectConfigOf(PaymentMethodCode.Postpay);
export const selectPostpayMerchantId = (state: RootState) =>
  selectPostpayConfig(state)?.merchant_id;
export const selectIsPostpaySupportsByTheMarket = selectIsSupported(PaymentMethodCode.Postpay);

/**
 * The in_context flag is compared with the text 'true', so a boolean true would not pass.
 */
export const selectPostpayEnabled = (state: RootState) =>
  selectIsPostpaySupportsByTheMarket(state) &&
  selectPostpayConfig(state)?.in_context === 'true' &&
  !selectIsVirtualProductExistInProductCart(state);

/**
 * Amounts arrive in hundredths and leave in whole currency units, so 5000 becomes 50. A missing
 * maximum becomes 0, which the range check rejects. The number of instalments comes from the first
 * payment option alone.
 */
export const selectPostpaySettings = createSelector(
  [(state: RootState) => state.secureCheckout.postpaySettings],
  ({ min_amount = 0, max_amount = 0, payment_options }) => ({
    minAmount: min_amount / 100,
    maxAmount: max_amount / 100,
    numInstalments: payment_options?.[0]?.num_instalments ?? null,
  }),
);

export function selectIsPostpayAvailable(state: RootState) {
  const settings = selectPostpaySettings(state);
  return (
    selectPostpayEnabled(state) &&
    !!selectPostpayMerchantId(state) &&
    !!settings.numInstalments &&
    isTotalWithin(state, settings)
  );
}

export const selectTamaraConfig = selectConfigOf(PaymentMethodCode.Tamara);
export const selectIsTamaraSupportedByTheMarket = selectIsSupported(PaymentMethodCode.Tamara);

export const selectIsTamaraEnabled = (state: RootState) =>
  selectIsTamaraSupportedByTheMarket(state) &&
  !!selectTamaraConfig(state)?.is_active &&
  !selectIsVirtualProductExistInProductCart(state);

export const selectTamaraSettings = createSelector(
  [(state: RootState) => state.secureCheckout.tamaraSettings],
  ({ min_limit, max_limit, supported_instalments }) => {
    // The first plan's limits win over the general ones. Because of ||, a plan limit of 0 also
    // falls through: a plan minimum of 0 with a general minimum of 100 gives 100. Each value falls
    // back on its own, so the result can mix both sources.
    const plan = supported_instalments?.[0];
    return {
      currency: plan?.min_limit?.currency || min_limit?.currency || '',
      minAmount: plan?.min_limit?.amount || min_limit?.amount || 0,
      maxAmount: plan?.max_limit?.amount || max_limit?.amount || 0,
      instalments: plan?.instalments || TAMARA_DEFAULT_INSTALMENTS_VALUE,
    };
  },
);

export function selectIsTamaraAvailable(state: RootState) {
  const settings = selectTamaraSettings(state);
  // Tamara must have a positive minimum, since a 0 here means that neither the plan nor the
  // general settings named one.
  return (
    selectIsTamaraEnabled(state) &&
    !!selectTamaraConfig(state)?.merchant_id &&
    settings.minAmount > 0 &&
    isTotalWithin(state, settings)
  );
}

export const selectTabbyConfig = selectConfigOf(PaymentMethodCode.Tabby);
export const selectIsTabbySupportsByTheMarket = selectIsSupported(PaymentMethodCode.Tabby);

/** These limits bind the widget only. */
export const selectTabbySettings = createSelector([selectTabbyConfiguration], (limits) => ({
  minAmount: limits?.min_amount || TABBY_DEFAULT_LIMITS.minAmount,
  maxAmount: limits?.max_amount || TABBY_DEFAULT_LIMITS.maxAmount,
}));

/**
 * No total is compared here, so a cart outside the widget's limits can still be offered Tabby.
 */
export const selectIsTabbyAvailable = (state: RootState) =>
  selectIsTabbySupportsByTheMarket(state) &&
  !!selectTabbyConfig(state)?.merchant_code &&
  !selectIsVirtualProductExistInProductCart(state);
