/*
 * Turns the bag's price and promo code into display values for the promo section, formatted in the
 * user's currency.
 */
import { useSelector } from 'react-redux';

import { selectUserCurrency } from '@framework/core/user/selectors';
import { usePriceFormatter } from '@framework/ui/hooks/usePriceString';

import { selectShoppingCartPromoCode, selectShoppingCartTransformedData } from '../model/selectors';

export function usePromoPricing() {
  const format = usePriceFormatter();
  const currency = useSelector(selectUserCurrency);
  const promoCode = useSelector(selectShoppingCartPromoCode);
  const bag = useSelector(selectShoppingCartTransformedData);

  const { finalAmount, discount = 0, voucherDiscount = 0 } = bag?.total.price ?? {};
  // `||` also passes over an amount of 0: with a discount of 15 the promo price then shows 15, and
  // a voucher discount of 5 makes `discountPrice` 20.
  const promoAmount = promoCode?.amount || discount;

  return {
    finalAmount,
    promoPrice: promoAmount ? format({ price: promoAmount, currency, shouldBeNegative: true }) : '',
    discountPrice: format({ price: discount + voucherDiscount, currency }),
  };
}
