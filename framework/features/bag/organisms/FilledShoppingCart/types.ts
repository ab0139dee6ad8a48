/*
 * Holds the props that the bag list shares with its parts. LineProps covers what a single line
 * needs, and FilledShoppingCartProps adds what the header, footer and recommendations take, so the
 * list can hand its props on whole.
 */
import type { IlvoCartInfo } from '@framework/features/ilvo/model/cart';
import type { ProductPromotion } from '@framework/services/api/catalogue.types';

import type { CartItem, CartItemsGroups, CartTotal } from '../../model/types';
import type { ProductCardCartProps } from '../ProductCardCart/types';
import type { PromoCodeSectionData, ShoppingCartPromoCodeProps } from '../ShoppingCartPromoCode';
import type { ShoppingCartRecommendationsProps } from '../ShoppingCartRecommendations';
import type { ShippingMethodsHeaderProps } from '../ShoppingCartShippingMethodsHeader';

export interface LineProps extends Pick<
  ProductCardCartProps,
  'onCardPress' | 'onQuantityPress' | 'onColorAndSizePress' | 'isSizeColorSelectorEnabled'
> {
  /**
   * The card knows this handler as onAddToFavoritesPress; Line and the flat list translate the
   * name.
   */
  onMoveToFavouritesPress?: ProductCardCartProps['onAddToFavoritesPress'];
  onDeletePress?: (itemId: number, name: string) => void;
  onPromotionPress?: (promotion: ProductPromotion) => void;
  /** A line is being removed, which can change the prices and the gifts. */
  isPriceLoading?: boolean;
  testID?: string;
}

/**
 * The recommendations' own favourites handler is left out and comes back below under a longer
 * name, so it cannot be mixed up with the one for bag lines.
 */
export interface FilledShoppingCartProps
  extends
    LineProps,
    ShippingMethodsHeaderProps,
    Omit<ShoppingCartRecommendationsProps, 'toggleProductInFavorites'>,
    Pick<
      ShoppingCartPromoCodeProps,
      'onAddPromoCodePress' | 'onRemovePromoCodePress' | 'hasExclusiveCoupon'
    > {
  /** Draws `itemsGroups` in sections, with notices and a footer; otherwise only `data`. */
  isGroupingList?: boolean;
  /**
   * If this is missing in the grouped form, no lines are drawn, even when data is given.
   */
  itemsGroups?: CartItemsGroups;
  data?: CartItem[];
  /**
   * Swaps the card in the flat form; in the grouped form it only reaches the promo code section.
   */
  isReadOnly?: boolean;
  isQuantityChangeMSGVisible?: boolean;
  onMoveAllOutOfStockToFavouritesPress?: () => void;
  ilvoCartInfo?: IlvoCartInfo;
  isFullyEnrolledIlvoUser?: boolean;
  promoCodeSectionData?: PromoCodeSectionData;
  total?: CartTotal['price'];
  promoCode?: object | null;
  toggleRecommendationProductInFavorites?: ShoppingCartRecommendationsProps['toggleProductInFavorites'];
}
