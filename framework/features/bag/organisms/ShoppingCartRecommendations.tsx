/*
 * Shows the product carousels below the cart, one for each recommendation block that has items.
 * Presses on a product or its favourites button are passed to the parent together with the banner
 * they came from, while the add-to-bag callbacks go straight through to the carousel.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import type { CarouselRecommendationsProps } from '@framework/features/catalogue/model/recommendations';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { ToggleCallback } from '@framework/features/favourites/model/types';
import { useLocale } from '@framework/services/hooks';

import { BANNER_NAMES, type Banner } from '../model/recommendations';
import type { CartRecommendation } from '../model/types';

export interface ShoppingCartRecommendationsProps extends Pick<
  CarouselRecommendationsProps,
  'favoriteProductsCodes' | 'onAddToBagPress' | 'getAddToBagLoadingStatus'
> {
  /**
   * The block for a name may be null, and the whole record may be missing; in both cases the
   * carousel is left out.
   */
  recommendations?: Record<keyof typeof BANNER_NAMES, CartRecommendation | null>;
  onRecommendationProductPress?: (product: PlpProduct, banner: Banner) => void;
  toggleProductInFavorites?: ToggleCallback;
}

/**
 * Sets the order on screen. A further name must also be a key of BANNER_NAMES.
 */
const CAROUSELS = ['alsoBought', 'recentlyViewed'] as const;

/** Other products get a new carousel, which starts at its first one and counts impressions afresh. */
const keyOf = (products: PlpProduct[]) =>
  [0, 1, -1].map((position) => products.at(position)?.productCode).join();

export const ShoppingCartRecommendations = memo(function ShoppingCartRecommendations(
  props: ShoppingCartRecommendationsProps,
): ReactNode {
  const { t } = useLocale();
  const CarouselRecommendations = useMolecule('CarouselRecommendations');
  const styles = useOrganismStyles('shoppingCartRecommendationsStylesCreator');

  // The key joins the name with the first, second and last product codes: products a, b, c, d of
  // alsoBought give 'alsoBoughta,b,d'. Replacing c alone keeps the carousel mounted. The name
  // keeps the keys apart when two blocks hold the same products. The index is the position in
  // CAROUSELS, so recentlyViewed has 1 even if nothing is shown before it.
  function renderCarousel(name: keyof typeof BANNER_NAMES, index: number) {
    const block = props.recommendations?.[name];
    if (!block?.items.length) return null;
    // The banner name doubles as the translation key for the title when the block's own title is
    // missing or empty.
    const banner = { bannerName: BANNER_NAMES[name] };

    return (
      <CarouselRecommendations
        key={name + keyOf(block.items)}
        testID={`carouselRecommendations_${name}`}
        index={index}
        title={block.title || t(banner.bannerName)}
        products={block.items}
        fixItemListMinViewTime
        favoriteProductsCodes={props.favoriteProductsCodes}
        onProductPress={(product) => props.onRecommendationProductPress?.(product, banner)}
        onAddProductToFavoritesPress={(entry, product) =>
          props.toggleProductInFavorites?.(entry, product, banner)
        }
        onAddToBagPress={props.onAddToBagPress}
        getAddToBagLoadingStatus={props.getAddToBagLoadingStatus}
      />
    );
  }

  return <View style={styles.container}>{CAROUSELS.map(renderCarousel)}</View>;
});
