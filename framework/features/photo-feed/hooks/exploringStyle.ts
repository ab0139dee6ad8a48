/*
 * Runs the screen that steps through photos and shows the products tagged on the current one. The
 * route params select the photos from the store, the active index picks one of them, and its
 * products feed the favourites and analytics handlers. Ratings are requested by a separate hook
 * and arrive through the store, not as a return value.
 */
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, type RootState } from '@framework/core/registry';
import { selectUserCurrency } from '@framework/core/user/selectors';
import {
  AnalyticsListNamePrefixes,
  prepareAnalyticsItemListName,
} from '@framework/features/analytics/model/listNames';
import { selectAnalyticsLocale } from '@framework/features/analytics/model/selectors';
import { prepareShortProductDetailsData } from '@framework/features/catalogue/model/conversions';
import { fetchProductReviewsForExploringStyleRequest } from '@framework/features/reviews/model/actions';

import { selectInstagramFeedExploringStyleData } from '../model/selectors';
import type { ReflectedProduct } from '../model/types';

/**
 * One shared array keeps its identity between renders. A new [] each time would look like a change
 * to hooks and components that compare by reference.
 */
const NO_PRODUCTS: ReflectedProduct[] = [];

export function useInstagramFeedExploringStyleAnalytics({
  currentMediaProducts,
}: {
  currentMediaProducts: ReflectedProduct[];
}) {
  const { languageCode, countryCode } = useSelector(selectAnalyticsLocale);
  // The first product is enough, because toProduct gives all products of a photo the same
  // category. With no products the category is undefined.
  const category = currentMediaProducts[0]?.tagManagerAttributes?.category;
  const listAttributes = {
    itemListName: prepareAnalyticsItemListName(
      languageCode,
      countryCode,
      [category],
      AnalyticsListNamePrefixes.InstagramFeed,
    ),
  };

  return {
    favoritesAnalyticsHandlers: useHook('useFavoritesToggleAnalytics')({
      listAttributes,
      isAddEventEnabled: true,
    }),
    productListAnalyticsHandlers: useHook('useGenericProductListAnalytics')({ listAttributes }),
  };
}

/** Asks once for the ratings of every product on any of the photos. */
export function useInstagramFeedExploringStyleReview(): void {
  const dispatch = useDispatch();
  const params = useRouteParams('instagramFeedExploringStyle');
  // Asking once depends on the params object staying the same between renders. New params, as when
  // another photo is opened on this screen, ask again.
  useEffect(() => {
    dispatch(fetchProductReviewsForExploringStyleRequest(params));
  }, [dispatch, params]);
}

export function useInstagramFeedExploringStyleLogic() {
  const navigation = useAppNavigation();
  const params = useRouteParams('instagramFeedExploringStyle');
  const data = useSelector((state: RootState) =>
    selectInstagramFeedExploringStyleData(state, params),
  );
  const currency = useSelector(selectUserCurrency);

  // Zero is the photo the user pressed, since prepareOlapicExploringStyleData turns the list round
  // to start there. The index counts in that turned order, not in the order of the store.
  const [activeIndex, setActiveIndex] = useState(0);
  // Undefined when the list is empty or the index lies past its end. The products and uploader
  // name then use their fallbacks, and the report button does nothing.
  const photo = data[activeIndex];
  const reflectedProducts = photo?.reflectedProducts ?? NO_PRODUCTS;

  const analytics = useHook('useInstagramFeedExploringStyleAnalytics')({
    currentMediaProducts: reflectedProducts,
  });
  const favourites = useHook('useFavoritesToggleLogic')({
    analyticsHandlers: analytics.favoritesAnalyticsHandlers,
  });

  // A tag without a product code can be opened by its address, but cannot be kept as a favourite.
  const toggleProductInFavorites = useStaticCallback<
    Parameters<typeof favourites.toggleProductInFavorites>,
    void
  >((entry, product) => {
    if (entry.productCode) favourites.toggleProductInFavorites(entry, product);
  });

  return {
    data,
    activeIndex,
    reflectedProducts,
    uploaderName: photo?.uploaderName ?? '',
    favoriteProductsCodes: favourites.favoriteProductsCodes,
    favoritesSnackBarProps: favourites.snackBarProps,
    productListAnalyticsHandlers: analytics.productListAnalyticsHandlers,
    toggleProductInFavorites,
    onActiveMediaChange: (index: number) => setActiveIndex(index),
    onInstagramFeedReportPhotoPress: () => {
      if (photo) navigation.navigate('instagramFeedReportPhoto', { mediaId: photo.id });
    },
    // A tag may lack a product code, so the page address goes along with the sku. Pushing lets one
    // product page open above another.
    onProductPress: (product: ReflectedProduct) =>
      navigation.push('productDetail', {
        sku: product.productCode,
        styleCode: '',
        name: product.tagManagerAttributes?.name,
        category: product.tagManagerAttributes?.category,
        productPageUrl: product.productPageUrl,
        product: prepareShortProductDetailsData(product, currency),
      }),
  };
}
