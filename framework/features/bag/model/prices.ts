/*
 * Works out the money side of the bag: the price of a line, the promotion text beside it, the cart
 * total and the progress towards free delivery. Line prices come from the product where it is
 * known and from the cart line where it is not. The total is taken from the cart's own totals and
 * not added up from the lines. The functions keep no state, so each result depends on the
 * arguments alone.
 */
import { withoutNoise } from '@framework/core/utils/numbers';
import { toAmount, toFiniteNumber } from '@framework/core/utils/toFiniteNumber';
import type {
  CartLine,
  CartTotals,
  FreeDeliveryConfig,
  ItemDynamicPromotion,
} from '@framework/services/api/cart.types';
import type { ProductPromotion } from '@framework/services/api/catalogue.types';
import { isSimpleLine, lacksProduct } from './lines';
import type { CartItemDynamicPromotion, CartItemPrice, CartTotal } from './types';

const FREE_DELIVERY_THRESHOLD_PATH = 'carriers/freeshipping/free_shipping_subtotal';

/**
 * toFixed gives text; Number turns it back and drops trailing zeros, so 7.500 becomes 7.5.
 */
const roundTo = (amount: number, decimals: number) => Number(amount.toFixed(decimals));

/** An exclusive coupon replaces every product discount. */
export function prepareShoppingCartPrice({
  item,
  currency,
  hasExclusiveCoupon,
}: {
  item: CartLine;
  currency: string;
  hasExclusiveCoupon?: boolean;
}): CartItemPrice {
  // Without product details the cart line's own price is the only one known, and it is shown with
  // no reduction.
  if (lacksProduct(item)) return prepareShoppingCartCardPrice(item, currency);
  // A simple line is priced on the product, any other on the ordered variant. In both, the first
  // entry of prices is the full amount and the second the amount to pay.
  const source = isSimpleLine(item)
    ? item.ordered_product?.price_range?.[0]?.maximum_price
    : item.ordered_variant?.price?.[0];
  const amount = toAmount(source?.prices?.[0]?.amount);
  if (hasExclusiveCoupon) return { amount, currency, finalAmount: amount, percentOff: 0 };
  return {
    amount,
    currency,
    finalAmount: toAmount(source?.prices?.[1]?.amount),
    percentOff: toFiniteNumber(source?.discount?.percent_off),
  };
}

/**
 * The line has a single price, which serves as both amounts so that nothing appears reduced.
 */
export function prepareShoppingCartCardPrice(line: CartLine, currency: string): CartItemPrice {
  const amount = toAmount(line.price);
  return { amount, finalAmount: amount, currency, percentOff: 0 };
}

export function prepareShoppingCartDynamicPromo(
  sku: string,
  dynamicPromotions: ItemDynamicPromotion[],
  promotions: ProductPromotion[],
  appliedRulesIds: string,
): CartItemDynamicPromotion | null {
  // Only the first label offered for the SKU is used.
  const offer = dynamicPromotions.find((entry) => entry.sku === sku)?.labels?.[0];
  if (!offer) return null;
  const { label = '', link = '' } = offer;
  // Ids are compared as text, since one source may hold the number 12 and another the string '12'.
  const id = String(offer.promotion_nid);
  const promotion = promotions.find((entry) => String(entry.id) === id);
  if (!promotion) return null;

  // The list is split, not searched as text, so 12 is not found in '112,120'. Once the rule
  // applies, the promotion's own label is the main text and the offer moves to the link.
  const isApplied = appliedRulesIds.split(',').some((applied) => applied.trim() === id);
  return {
    id: offer.promotion_nid,
    label: isApplied ? (promotion.label ?? '') : label,
    linkLabel: isApplied ? label : '',
    link,
    promoInfo: promotion,
  };
}

export function prepareCartTotals(totals: CartTotals, currency: string): CartTotal {
  const segment = (wanted: string) =>
    toFiniteNumber(totals.total_segments?.find(({ code }) => code === wanted)?.value);
  const charges = toFiniteNumber(totals.shipping_incl_tax) + segment('surcharge');
  return {
    price: {
      currency,
      finalAmount: withoutNoise(totals.base_grand_total - charges),
      amount: totals.subtotal_incl_tax,
      discount: Math.abs(totals.discount_amount ?? 0),
      voucherDiscount: Math.abs(segment('voucher_discount')),
    },
  };
}

export const getFreeDeliveryThreshold = ({ configuration }: FreeDeliveryConfig) =>
  toFiniteNumber(configuration?.find(({ path }) => path === FREE_DELIVERY_THRESHOLD_PATH)?.value);

/** `progress` reaches 100 at the threshold only, because 100 is shown as free delivery earned. */
export function prepareFreeDeliveryProgress(total: number, threshold: number, decimals: number) {
  // Rounding comes before the comparison: with three decimals, 19.9996 of 20 leaves 0 and counts
  // as reached. With a threshold of 0 and a total of zero or more, the division below is not run.
  const remainedSum = roundTo(threshold - total, decimals);
  return {
    isAvailable: threshold > 0,
    eligibilityThreshold: threshold,
    progress: remainedSum > 0 ? Math.min(99, Math.round((total * 100) / threshold)) : 100,
    remainedSum,
  };
}
