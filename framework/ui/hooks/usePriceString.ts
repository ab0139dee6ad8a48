import { useCallback } from 'react';
import { useSelector } from 'react-redux';

import { selectAppCurrencyDigitalsAfterDot } from '@framework/core/app/selectors';
import { selectMoneyFormat } from '@framework/core/user/selectors';
import { useLocale } from '@framework/services/hooks';

import { joinPrice, transformPriceString, type PriceFormat } from '../utils/price';

export interface PriceStringOptions extends PriceFormat {
  currency?: string | null;
}

export const useDigitsAfterDot = (): number => useSelector(selectAppCurrencyDigitalsAfterDot);

/** For a list of prices, or one that is only known inside a callback. */
export function usePriceFormatter(): (options: PriceStringOptions) => string {
  const { digitsAfterDot, currencyCode, currencyName } = useSelector(selectMoneyFormat);
  const { isRTL } = useLocale();

  return useCallback(
    ({ currency, ...format }) => {
      const amount = transformPriceString({ ...format, digitsAfterDot });
      // Orders, stores and photos name the currency by its code, whatever the shopper's language.
      return joinPrice(amount, currency === currencyCode ? currencyName : (currency ?? ''), isRTL);
    },
    [digitsAfterDot, currencyCode, currencyName, isRTL],
  );
}

export function usePriceString(options: PriceStringOptions): string {
  return usePriceFormatter()(options);
}

export function useAmountMask(): string {
  return `[99999999999].[${'0'.repeat(useDigitsAfterDot())}]`;
}
