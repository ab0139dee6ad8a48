/*
 * Shows recommended products in a carousel and passes presses and favourite toggles on to the
 * caller. Without products it draws nothing, not even the title.
 */
import type { ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';
import type { PlpProduct } from '@framework/features/catalogue/model/types';

import type { FavouritesProps } from '../../hooks/useRecommendedProducts';

interface RecommendationsProps extends FavouritesProps {
  title: string;
  products: PlpProduct[];
  onRecommendationProductPress: (product: PlpProduct) => void;
  testID: string;
}

export function Recommendations({
  title,
  products,
  testID,
  ...props
}: RecommendationsProps): ReactNode {
  const CarouselRecommendations = useMolecule('CarouselRecommendations');
  // This return must stay below useMolecule, so that the same hooks run whether the list is empty
  // or has just been filled.
  if (products.length === 0) return null;

  return (
    <CarouselRecommendations
      testID={testID}
      index={100}
      title={title}
      products={products}
      observerIsEnabled={false}
      favoriteProductsCodes={props.favoriteProductsCodes}
      onProductPress={props.onRecommendationProductPress}
      onAddProductToFavoritesPress={props.toggleProductInFavorites}
    />
  );
}
