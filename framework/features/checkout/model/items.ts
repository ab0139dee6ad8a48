/*
 * Builds the checkout's view of the cart, its formatted totals and its list of items, on top of
 * the bag's own item builders. prepareCartAggregatedInformation sends each line to the gift card
 * or the product builder, and a separate step splits finished items into paid ones and gifts for
 * display.
 */
import type { ProductConfiguration } from '@framework/core/app/types';
import { DeliveryMethodsCodes } from '@framework/core/constants/delivery';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { prepareShoppingCartGiftCard } from '@framework/features/bag/model/giftItems';
import { prepareShoppingCartProduct } from '@framework/features/bag/model/items';
import {
  getOrderedProduct,
  isGiftCardLine,
  lacksProduct,
} from '@framework/features/bag/model/lines';
import { prepareCartTotals } from '@framework/features/bag/model/prices';
import type { CartItem } from '@framework/features/bag/model/types';
import type { CartData, CartLine } from '@framework/services/api/cart.types';
import { injectLocaleService } from '@framework/services/inject';
import { prepareEach } from '@framework/services/prepareEach';

function prepareAggregatedCartProduct(
  item: CartLine,
  { cart }: CartData,
  currency: string,
  configuration: ProductConfiguration,
): CartItem {
  const hasExclusiveCoupon = cart.extension_attributes?.has_exclusive_coupon;
  const line = prepareShoppingCartProduct({ item, currency, hasExclusiveCoupon }, configuration);
  // Free gifts leave here as the bag made them, without the collection flag or the decoded name
  // that paid products get below.
  if (line.freeGift) return line;
  // The defaults apply just to undefined: the bag's name stands in for a missing product name, and
  // a missing method list counts as empty.
  const { name = line.name, shipping_methods: methods = [] } = getOrderedProduct(item);
  // The spread must come first, so that the decoded name replaces the bag's. A line that lacks its
  // product counts as collectable, just as the delivery check lets such a line pass.
  return {
    ...line,
    name: decodeHTMLEntities(name),
    isClickAndCollectAvailable:
      lacksProduct(item) ||
      methods.some(({ carrier_code }) => carrier_code === DeliveryMethodsCodes.clickAndCollect),
  };
}

/**
 * For a gift card, currentProductCode carries the product's name, or an empty string if there is
 * none.
 */
const prepareAggregatedCartGiftCard = (item: CartLine, currency: string): CartItem => ({
  ...prepareShoppingCartGiftCard(item, currency),
  currentProductCode: getOrderedProduct(item).name ?? '',
});

export const prepareCartAggregatedInformation = (
  information: CartData,
  currency: string,
  configuration: ProductConfiguration,
) => ({
  total: prepareCartTotals(information.totals, currency),
  items: prepareEach(information.cart.items, (item) =>
    isGiftCardLine(item)
      ? prepareAggregatedCartGiftCard(item, currency)
      : prepareAggregatedCartProduct(item, information, currency, configuration),
  ),
});

/**
 * The paid section always comes first, even when it is empty, and has no title. The gifts section
 * appears just when there are gifts, so the translation is looked up in that case alone. Items
 * keep their order within each section.
 */
export function prepareShoppingCartAggregatedItemsSections<Item extends CartItem>(
  items: Item[],
): { title: string | null; data: Item[] }[] {
  const paid = { title: null, data: items.filter((item) => !item.freeGift) };
  const gifts = items.filter((item) => item.freeGift);
  if (gifts.length === 0) return [paid];
  return [paid, { title: injectLocaleService().t('shopping_cart.giftProducts'), data: gifts }];
}
