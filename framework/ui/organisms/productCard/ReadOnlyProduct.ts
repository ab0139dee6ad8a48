/*
 * Describes the product line that the card parts share, and holds the one test that tells an
 * e-gift card from other products.
 */
import type { PromotionLine } from '../../atoms/product/ProductPromotions';
import type { PricePromotion } from '../../hooks/usePromotionNavigation';
import type { GiftCardLineData } from './giftCardTexts';

/** What the card reads of a bag, order, return or review line. */
export interface ReadOnlyProduct {
  name?: string;
  price: {
    amount?: number;
    finalAmount?: number;
    currency?: string;
    promotions?: readonly PricePromotion[];
  };
  quantity: number;
  productType?: string;
  currentProductCode?: string;
  styleRelatedProductsItem?: {
    attribute_name?: string;
    swatchImage?: string;
    /**
     * Read as the picture's address for an e-gift card.
     */
    value?: string;
  } | null;
  sizeItem?: { value?: string } | null;
  /**
   * Each label also serves as its React key, so the labels of one product have to differ.
   */
  collectionLabels?: readonly string[];
  cardData?: GiftCardLineData | null;
  promotions?: readonly PromotionLine[];
  freeGift?: boolean;
}

/**
 * An exact match: a line without a `productType` counts as an ordinary product.
 */
export const isEGiftCardLine = (product: ReadOnlyProduct) => product.productType === 'giftCard';
