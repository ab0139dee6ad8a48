/*
 * Gives product recommendations their favourites controls and a way to open the product page. The
 * favourites snackbar is returned under a name of its own, so useStyleResult can spread these
 * values next to its own snackBarProps without one replacing the other.
 */
import { useSelector } from 'react-redux';

import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { prepareShortProductDetailsData } from '@framework/features/catalogue/model/conversions';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { ProductDetailRouteParams } from '@framework/features/product-details/model/types';

type Preselection = Pick<
  ProductDetailRouteParams,
  'styleCode' | 'preferredColors' | 'predefinedProductVariantAttributes'
>;

export function useRecommendedProducts() {
  const navigation = useAppNavigation();
  const currency = useSelector(selectUserCurrency);
  const { favoriteProductsCodes, toggleProductInFavorites, snackBarProps } =
    useHook('useFavoritesToggleLogic')();

  return {
    favourites: {
      favoriteProductsCodes,
      toggleProductInFavorites,
      favoritesSnackBarProps: snackBarProps,
    },
    // The preselection is spread last so that its styleCode replaces the empty one. A caller that
    // passes none opens the product with an empty styleCode and no colours or size attributes
    // chosen.
    openProduct: (product: PlpProduct, preselection?: Preselection) =>
      navigation.navigate('productDetail', {
        sku: product.productCode,
        styleCode: '',
        name: product.tagManagerAttributes?.name,
        category: product.tagManagerAttributes?.category,
        product: prepareShortProductDetailsData(product, currency),
        ...preselection,
      }),
  };
}

export type FavouritesProps = ReturnType<typeof useRecommendedProducts>['favourites'];
