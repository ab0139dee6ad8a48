/*
 * Turns the stored recommendations into titled products for the style result, and opens one of
 * them with the shopper's size and colours preselected. The type of the answer picks the texts and
 * is also returned, so that useStyleResult can choose the list to open.
 */
import { useSelector } from 'react-redux';

import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { useLocale } from '@framework/services/hooks';

import {
  selectMyFitProductVariantAttributes,
  selectMyFitStyleRecommendationsData,
} from '../../model/selectors';
import { useRecommendedProducts } from '../useRecommendedProducts';

/**
 * Each pair holds the translation keys of the title and the description. An empty description is
 * passed on as it is, not translated.
 */
const TEXTS = {
  primary: ['myStyle.recommendationTitle', ''],
  alternativeWithoutSize: [
    'myStyle.recommendationTitleNoMatch',
    'myStyle.recommendationNoMatchDescription',
  ],
  alternativeWithSize: ['myStyle.recommendationTitleSize', 'myStyle.recommendationSizeDescription'],
} as const;

export function useFindMyStyleRecommendations() {
  const { t } = useLocale();
  const { favourites, openProduct } = useRecommendedProducts();
  const answer = useSelector(selectMyFitStyleRecommendationsData);
  const predefinedProductVariantAttributes = useSelector(selectMyFitProductVariantAttributes);
  // The fallback only keeps this lookup valid while there is no answer; recommendations is null
  // then and its texts go unused.
  const [title, description] = TEXTS[answer?.type ?? 'primary'];

  return {
    ...favourites,
    recommendations: answer && {
      products: answer.products,
      title: t(title),
      description: description && t(description),
    },
    recommendationsValidationResult: answer?.type,
    onRecommendationProductPress: (product: PlpProduct, preferredColors: string[]) =>
      openProduct(product, {
        styleCode: product.styleCode,
        preferredColors,
        predefinedProductVariantAttributes,
      }),
  };
}
