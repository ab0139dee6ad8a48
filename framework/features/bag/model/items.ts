/*
 * Turns the raw cart answer into what the bag screen draws: a total, one item for each line, and
 * the same items sorted into groups. prepareShoppingCartData is the way in. It gathers what is
 * common to the whole cart once, builds the items in cart order, then groups them by stock and by
 * gift. Gift cards branch off there and free gifts inside prepareShoppingCartProduct, so only the
 * remaining lines reach the promotion and size lookups.
 */
import type { ProductConfiguration } from '@framework/core/app/types';
import { prepareStyleRelatedProductItem } from '@framework/features/catalogue/model/colours';
import { prepareSwatchImageFromMedia } from '@framework/features/catalogue/model/media';
import { prepareProductDetailsCollectionLabels } from '@framework/features/catalogue/model/record';
import type { CartData, CartLine, ItemDynamicPromotion } from '@framework/services/api/cart.types';
import type {
  ProductPromotionsEntry,
  ProductRecord,
} from '@framework/services/api/catalogue.types';
import { prepareEach } from '@framework/services/prepareEach';
import { prepareShoppingCartSizeItem } from './choices';
import { prepareFreeGiftCartItem, prepareShoppingCartGiftCard } from './giftItems';
import {
  getOrderedProduct,
  isFreeGiftLine,
  isGiftCardLine,
  isSimpleLine,
  lacksProduct,
  prepareCartItemBasics,
} from './lines';
import {
  prepareCartTotals,
  prepareShoppingCartDynamicPromo,
  prepareShoppingCartPrice,
} from './prices';
import { isItemInStock, prepareStockData } from './stock';
import type { CartItem, CartItemsGroups, ShoppingCartTransformedData } from './types';

/**
 * Data that arrives beside the cart. Each list may be absent, and the item is then built without
 * it.
 */
interface SideData {
  promotionsData?: ProductPromotionsEntry[] | null;
  dynamicPromotions?: ItemDynamicPromotion[];
  outOfStockProductSkus?: string[];
}

interface ProductLine extends SideData {
  item: CartLine;
  currency: string;
  appliedRulesIds?: string;
  hasExclusiveCoupon?: boolean;
}

const hasSingleChoice = ({ variants, style_related_products: others }: ProductRecord) =>
  (variants?.length ?? 0) <= 1 && !others?.some((other) => other.variants?.length);

export function prepareShoppingCartProduct(
  line: ProductLine,
  productConfiguration: ProductConfiguration,
): CartItem {
  const { item, currency, hasExclusiveCoupon } = line;
  // A free gift leaves here, before promotions are looked up or a product price is worked out for
  // it.
  if (isFreeGiftLine(item)) return prepareFreeGiftCartItem(item, currency);

  const product = getOrderedProduct(item);
  const swatch = prepareSwatchImageFromMedia(product.media);
  // Both codes have to match: the same product code under another style does not lend its
  // promotions to this line.
  const promotions =
    line.promotionsData?.find(
      (entry) =>
        entry.product_code === product.product_code && entry.style_code === product.style_code,
    )?.promotions ?? [];

  // The basics are spread first so that the fields below win. They carry an empty
  // collectionLabels, which would otherwise wipe out the labels read from the product.
  return {
    ...prepareCartItemBasics(item),
    productType: isSimpleLine(item) || lacksProduct(item) ? 'simple' : 'product',
    freeGift: false,
    collectionLabels: prepareProductDetailsCollectionLabels(product.dynamic_attributes),
    stock: prepareStockData(item, line.outOfStockProductSkus),
    price: {
      ...prepareShoppingCartPrice(line),
      promotions: hasExclusiveCoupon
        ? []
        : promotions.filter(({ context }) => context?.includes('app')),
    },
    sizeItem: prepareShoppingCartSizeItem({
      variant: item.ordered_variant,
      productVariantCode: item.sku,
      productConfiguration,
    }),
    styleRelatedProductsItem: prepareStyleRelatedProductItem(product, item.sku),
    swatchImageForPDP:
      swatch?.image_attributes?.renditions?.product_zoom_large || swatch?.base_url || '',
    dynamicPromotion: prepareShoppingCartDynamicPromo(
      item.sku,
      line.dynamicPromotions ?? [],
      promotions,
      line.appliedRulesIds ?? '',
    ),
    isOnlyOneVariantAndSize: hasSingleChoice(product),
  };
}

/**
 * Gifts stay out of both stock groups, so they have no say in isOnlyOutOfStockItems. That flag is
 * also true when nothing is paid for, as in an empty bag, because some() finds nothing in an empty
 * list.
 */
function prepareShoppingCartItemsSections(items: CartItem[]): CartItemsGroups {
  const paidItems = items.filter((item) => !item.freeGift);
  return {
    inStockItems: paidItems.filter(isItemInStock),
    outOufStockItems: paidItems.filter((item) => !isItemInStock(item)),
    freeGiftItems: items.filter((item) => item.freeGift),
    isOnlyOutOfStockItems: !paidItems.some(isItemInStock),
  };
}

export function prepareShoppingCartData(
  {
    shoppingCarRawData: { cart, totals },
    userCurrency: currency,
    ...sideData
  }: SideData & { shoppingCarRawData: CartData; userCurrency: string },
  productConfiguration: ProductConfiguration,
): ShoppingCartTransformedData {
  // The applied rules and the exclusive coupon belong to the cart, not to a line, so each product
  // line receives the same values.
  const shared = {
    ...sideData,
    currency,
    appliedRulesIds: cart.applied_rule_ids_with_discount,
    hasExclusiveCoupon: cart.extension_attributes?.has_exclusive_coupon,
  };
  // The gift card test comes first, and a card gets only its line and the currency: no promotions
  // or reported SKUs reach it.
  const items = prepareEach(cart.items, (item) =>
    isGiftCardLine(item)
      ? prepareShoppingCartGiftCard(item, currency)
      : prepareShoppingCartProduct({ ...shared, item }, productConfiguration),
  );
  return {
    total: prepareCartTotals(totals, currency),
    items,
    itemsGroups: prepareShoppingCartItemsSections(items),
  };
}
