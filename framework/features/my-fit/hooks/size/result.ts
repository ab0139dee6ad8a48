/*
 * Supplies the results screen with the saved size, its stock status and matching products. The
 * status steers most of it: whether a secondary button is offered, which category the
 * recommendations come from and which title they carry. Recommendations are requested once the
 * size has been validated and none are in the store.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useHook } from '@framework/core/registry';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { useLocale } from '@framework/services/hooks';

import { fetchMyFitRecommendationsRequest } from '../../model/actions';
import {
  selectBraSizeStatus,
  selectMyFitCategoriesData,
  selectMyFitProductVariantAttributes,
  selectMyFitRecommendationsData,
  selectMyFitSize,
  selectMySizeValidationStatus,
} from '../../model/selectors';
import { useRecommendedProducts, type FavouritesProps } from '../useRecommendedProducts';

export function useMyFitSizeResultData() {
  const { t } = useLocale();
  const { navigateToPlp } = useHook('useMyFitPlpNavigation')();
  const braSizeStatus = useSelector(selectBraSizeStatus);

  // An in-stock size has no secondary button, so the value is null; the other statuses get a shop
  // button leading to the same list as onShopBySelectedSize.
  return {
    mySize: useSelector(selectMyFitSize),
    braSizeStatus,
    resultStepSecondaryButtonProps:
      braSizeStatus === 'in-stock'
        ? null
        : { title: t('findMySize.resultStep.shopNow'), onPress: navigateToPlp },
    onShopBySelectedSize: navigateToPlp,
  };
}

export function useMyFitSizeResultRecommendations() {
  const dispatch = useDispatch();
  const { t } = useLocale();
  const { favourites, openProduct } = useRecommendedProducts();
  const recommendations = useSelector(selectMyFitRecommendationsData);
  const productVariantAttributes = useSelector(selectMyFitProductVariantAttributes);
  const braSize = useSelector(selectMyFitSize)?.bra_size;
  const isSizeInStock = useSelector(selectBraSizeStatus) === 'in-stock';
  // In stock uses the primary category and otherwise the alternative one. When that category is
  // missing, the request goes out with an empty id.
  const categoryId =
    useSelector(selectMyFitCategoriesData)[isSizeInStock ? 'primary' : 'alternative']?.id ?? '';
  // Waits for a validation status, since the category and title depend on stock. Emptying the list
  // makes a fetch due again. If a fetch brings back nothing, this value does not change, so the
  // effect does not repeat by itself.
  const isDue = useSelector(selectMySizeValidationStatus) && recommendations.length === 0;

  useEffect(() => {
    if (braSize && isDue) dispatch(fetchMyFitRecommendationsRequest({ categoryId, isSizeInStock }));
  }, [dispatch, braSize, isDue, categoryId, isSizeInStock]);

  // Adds the attributes of the saved size to the favourite entry, replacing any the entry had. It
  // must come after the favourites spread in the returned object, or the plain version would win.
  const toggleProductInFavorites: FavouritesProps['toggleProductInFavorites'] = (entry, product) =>
    favourites.toggleProductInFavorites({ ...entry, productVariantAttributes }, product);

  return {
    ...favourites,
    toggleProductInFavorites,
    recommendations,
    recommendationsTitle: t(
      `findMySize.resultStep.${isSizeInStock ? 'recommendationsTitle' : 'alternativeRecommendationsTitle'}`,
    ),
    // The product opens with the attributes of the saved size already chosen.
    onRecommendationProductPress: (product: PlpProduct) =>
      openProduct(product, { predefinedProductVariantAttributes: productVariantAttributes }),
  };
}
