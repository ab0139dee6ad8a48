/*
 * Renders the recommendation carousels of a product page, or a single loader while they are being
 * fetched. RECOMMENDATION_CAROUSELS fixes the order, banner key and test ID of the carousels, and
 * the products come from the recommendations prop under the matching list name. Product and
 * favourite presses go back to the parent with the banner key added, so it can tell which carousel
 * they came from.
 */
import { memo, type ReactNode } from 'react';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import type { CarouselRecommendationsProps } from '@framework/features/catalogue/model/recommendations';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { ToggleCallback } from '@framework/features/favourites/model/types';
import { useLocale } from '@framework/services/hooks';

import { RECOMMENDATION_CAROUSELS } from '../../model/recommendations';
import type { ProductRecommendations } from '../../model/types';

const LOADER_HEIGHT = 805;

interface ProductDetailRecommendationsProps extends Pick<
  CarouselRecommendationsProps,
  'size' | 'favoriteProductsCodes' | 'onAddToBagPress' | 'getAddToBagLoadingStatus'
> {
  recommendations: ProductRecommendations | null;
  isRecommendationsLoading: boolean;
  onRecommendationProductPress: (product: PlpProduct, bannerKey: string) => void;
  onAddToFavoritesPress: ToggleCallback;
}

/**
 * The memo comparison is shallow, so a callback or list that the parent recreates on each render
 * makes the carousels render again.
 */
export const ProductDetailRecommendations = memo(function ProductDetailRecommendations({
  recommendations,
  isRecommendationsLoading,
  onRecommendationProductPress,
  onAddToFavoritesPress,
  ...carousel
}: ProductDetailRecommendationsProps): ReactNode {
  const { t } = useLocale();
  const RectangleLoader = useAtom('RectangleLoader');
  const CarouselRecommendations = useMolecule('CarouselRecommendations');
  const styles = useTemplateStyles('productDetailStylesCreator');

  // The loader takes precedence even when recommendations from an earlier load are still in the
  // props.
  if (isRecommendationsLoading)
    return <RectangleLoader testID="recommendations_loader" width="100%" height={LOADER_HEIGHT} />;

  return RECOMMENDATION_CAROUSELS.map(({ list, bannerKey, testID }, index) => {
    // With null recommendations both values are undefined and the entry is skipped. An empty title
    // falls back to the translated banner key, because || also replaces ''.
    const { title, items } = recommendations?.[list] ?? {};
    // Returning null here keeps index equal to the position in RECOMMENDATION_CAROUSELS: if the
    // first list is empty, the second carousel still gets index 1.
    if (!items?.length) return null;
    return (
      <CarouselRecommendations
        {...carousel}
        key={list}
        testID={testID}
        index={index}
        title={title || t(bannerKey)}
        products={items}
        containerStyle={styles.recommendations}
        onProductPress={(product) => onRecommendationProductPress(product, bannerKey)}
        onAddProductToFavoritesPress={(codes, product) =>
          onAddToFavoritesPress(codes, product, { bannerName: bannerKey })
        }
      />
    );
  });
});
