/*
 * Drives two sets of recommendations: the carousels on the product page and the sheet shown after
 * an add to bag. The page's list is requested again whenever the product's codes or category
 * change. The sheet works from a ref with the last added product: loading sets it, a retry reuses
 * it, and closing resets it. Both open a recommended product through the same helper, which hands
 * the new page a short version of the product to show at once.
 */
import { useLayoutEffect, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useBriefly } from '@framework/core/hooks/useBriefly';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useOwner } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { useOnRequestError } from '@framework/core/requests/useOnRequestError';
import { useOnRequestSuccess } from '@framework/core/requests/useOnRequestSuccess';
import { useRequestLoading } from '@framework/core/requests/useRequestLoading';
import { useCurrentActions, useCurrentDataSelector } from '@framework/core/store/byIdHooks';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { getTranslationForEnglish } from '@framework/features/analytics/model/englishNames';
import { AnalyticsFixedCategoryNames } from '@framework/features/analytics/model/listNames';
import { prepareShortProductDetailsData } from '@framework/features/catalogue/model/conversions';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { useBottomMenu } from '@framework/ui/hooks/useBottomMenu';

import {
  clearRecommendationList,
  fetchRecommendationRequest,
  selectBottomSheetRecommendations,
} from '../model/recommendationsSheet';
import {
  selectProductDetailsTransformedData,
  selectProductRecommendations,
} from '../model/selectors';

/** On a page of its own, so that Back returns to the product that recommended it. */
function useOpenProduct() {
  const navigation = useAppNavigation();
  const currency = useSelector(selectUserCurrency);
  return (product: PlpProduct, category?: string) =>
    navigation.push('productDetail', {
      sku: product.productCode,
      styleCode: product.styleCode,
      name: product.tagManagerAttributes?.name,
      category,
      product: prepareShortProductDetailsData(product, currency),
    });
}

export function useProductDetailsRecommendations({
  onRecommendationPress,
}: { onRecommendationPress?: () => void } = {}) {
  const dispatch = useDispatch();
  const openProduct = useOpenProduct();
  const useEntry = useHook('useProductDetailsSelector');
  const request = useHook('useProductDetailsActions')()
    .fetchProductDetailsPageRecommendationsRequest;
  const productDetails = useEntry(selectProductDetailsTransformedData);
  const sku = useHook('useProductDetailsSku')({ productDetails });
  const category = useHook('useCategoryNameFromDetailsData')(productDetails);
  const currentProductCode = productDetails?.currentProductCode;
  const { onAddToBagPress, getAddToBagLoadingStatus, cartSnackBarProps } = useHook(
    'useRecommendationsAddToBag',
  )();

  // Waits for the details, since before them there is no current product code. A change of colour
  // alters that code and so fetches a new list.
  useLayoutEffect(() => {
    if (currentProductCode) dispatch(request({ sku, category, currentProductCode }));
  }, [dispatch, request, sku, category, currentProductCode]);

  return {
    recommendations: useEntry(selectProductRecommendations),
    isRecommendationsLoading: useBriefly(useRequestLoading(request).loading),
    onRecommendationProductPress: useStaticCallback((product: PlpProduct, bannerKey: string) => {
      // The caller's callback runs before the new page is pushed, while this page is still the
      // current one.
      onRecommendationPress?.();
      // The banner's translation key is turned into its English name, so the category passed on
      // does not vary with the shopper's language.
      openProduct(product, getTranslationForEnglish(bannerKey));
    }),
    onAddToBagPress,
    getAddToBagLoadingStatus,
    cartSnackBarProps,
  };
}

/**
 * The value that lastAdded starts with and returns to when the sheet closes.
 */
const NOTHING_ADDED = { sku: '', productCode: '' };
const sheetActions = { clearRecommendationList, fetchRecommendationRequest };

/** The sheet that offers to complete the look after an add to bag. */
export function useRecommendationsBottomSheet(onClosed?: () => void, onNothingFound?: () => void) {
  const dispatch = useDispatch();
  const openProduct = useOpenProduct();
  const { toggleProductInFavorites, favoriteProductsCodes, snackBarProps } =
    useHook('useFavoritesToggleLogic')();
  // A ref, so that load can read the new product in the same call that stores it, without waiting
  // for a render.
  const lastAdded = useRef(NOTHING_ADDED);
  const stateBranchName = 'recommendationBottomSheet';
  // The actions and the data selector must share this address; with different ones the sheet would
  // fetch into one entry and read from another.
  const address = { stateBranchName, reducerId: useOwner(stateBranchName) } as const;
  const actions = useCurrentActions(sheetActions, address);

  const carouselBottomMenuProps = useBottomMenu({
    // Runs when the closing has ended, so the list stays in place while the sheet slides away. The
    // product is forgotten before the list is cleared and the caller is told.
    onCloseEnd() {
      lastAdded.current = NOTHING_ADDED;
      dispatch(actions.clearRecommendationList());
      onClosed?.();
    },
  });

  // A missing list counts as an empty one. The check on lastAdded leaves out an answer that comes
  // when no product is recorded, so onNothingFound is not called for a sheet that has already
  // closed.
  useOnRequestSuccess(actions.fetchRecommendationRequest, (list) => {
    if (list?.items.length || !lastAdded.current.sku) return;
    carouselBottomMenuProps.close();
    onNothingFound?.();
  });

  // Serves both the first load and the retry button. It takes no argument because the retry has to
  // repeat the request for the product added last.
  const load = useStaticCallback(() => {
    if (lastAdded.current.sku) dispatch(actions.fetchRecommendationRequest(lastAdded.current));
  });

  return {
    carouselBottomMenuProps,
    recommendations: useCurrentDataSelector(selectBottomSheetRecommendations, address),
    isLoadingRecommendationBottomSheet: useRequestLoading(actions.fetchRecommendationRequest)
      .loading,
    errorTexts: useOnRequestError(actions.fetchRecommendationRequest, '').errorTexts,
    loadRecommendationsForProduct: useStaticCallback((sku: string, productCode: string) => {
      // Must be set before load, which reads it.
      lastAdded.current = { sku, productCode };
      load();
    }),
    onTryAgainPress: load,
    onRecommendationBottomSheetProductPress: useStaticCallback((product: PlpProduct) => {
      // Closing the sheet also leads to onCloseEnd, which clears the list, so Back returns to a
      // product page without the sheet.
      openProduct(product, AnalyticsFixedCategoryNames.Recommendations);
      carouselBottomMenuProps.close();
    }),
    toggleProductInFavorites,
    favoriteProductsCodes,
    snackBarProps,
  };
}
