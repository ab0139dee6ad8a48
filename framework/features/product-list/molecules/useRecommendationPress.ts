/*
 * Builds one press handler for the products of a carousel. A press is first reported to analytics,
 * if the product carries personalisation attributes, and then handed to the caller's own handler,
 * if there is one.
 */
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useHook } from '@framework/core/registry';
import type { CarouselRecommendationsProps } from '@framework/features/catalogue/model/recommendations';
import type { PlpProduct } from '@framework/features/catalogue/model/types';

/** Only presses on personalised products are reported, so none on those of My Fit. */
export function useRecommendationPress({
  index = 0,
  title = '',
  onProductPress,
}: CarouselRecommendationsProps) {
  const analytics = useHook('useAnalyticsContext')();

  return useStaticCallback((product: PlpProduct) => {
    const attributes = product.analyticsMetadata?.dyProductAttributes;
    // The attributes are spread last, so an index or title among them would replace the carousel's
    // own.
    if (attributes)
      analytics.onProductPress(product, { index, title, isDyProduct: true, ...attributes });
    onProductPress?.(product);
  });
}
