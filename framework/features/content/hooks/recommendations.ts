/*
 * Connects the product carousels of a content page to navigation, favourites, the bag and
 * analytics. The analytics hook builds one set of list attributes and gives it to the favourites
 * and product list handlers, and the second hook passes the results on to the page. Collaborating
 * hooks are fetched by name through `useHook` and called at once, so they must run in the same
 * order on every render.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { VIEW_ALL_PRODUCTS_DY_PAGE_NAME } from '@framework/core/constants/content';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectUserCurrency } from '@framework/core/user/selectors';
import {
  AnalyticsFixedCategoryNames,
  getItemListAttributesForRecommendationProduct,
} from '@framework/features/analytics/model/listNames';
import { selectAnalyticsLocale } from '@framework/features/analytics/model/selectors';
import { prepareShortProductDetailsData } from '@framework/features/catalogue/model/conversions';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import { useLocale } from '@framework/services/hooks';

export function useConfigurablePageAnalytics() {
  const locale = useSelector(selectAnalyticsLocale);
  // Rebuilt only when the locale changes. Both analytics hooks get the same object, so their
  // events describe the same list.
  const listAttributes = useMemo(
    () => getItemListAttributesForRecommendationProduct(locale),
    [locale],
  );
  const favoritesAnalyticsHandlers = useHook('useFavoritesToggleAnalytics')({ listAttributes });

  return {
    productListAnalyticsHandlers: useHook('useGenericProductListAnalytics')({ listAttributes }),
    favoritesAnalyticsHandlers,
    sendAddToWishlistEvent: favoritesAnalyticsHandlers.sendAddToWishlistEvent,
    sendBannerClickEvent: useHook('useProductCategoriesAnalytics')().sendBannerClickEvent,
  };
}

/** What the product carousels of a content page do when pressed. */
export function useConfigurablePageRecommendations() {
  const navigation = useAppNavigation();
  const { t } = useLocale();
  const currency = useSelector(selectUserCurrency);
  const analytics = useHook('useConfigurablePageAnalytics')();
  // Favourites need both analytics entries: the callback for an added product, and the full set of
  // handlers for the toggle itself.
  const { toggleProductInFavorites, favoriteProductsCodes, snackBarProps } = useHook(
    'useFavoritesToggleLogic',
  )({
    onAddToFavorites: analytics.sendAddToWishlistEvent,
    analyticsHandlers: analytics.favoritesAnalyticsHandlers,
  });

  // The target screen receives a short form of the product, prepared with the shopper's currency,
  // along with the codes that identify it.
  const onProductPress = useStaticCallback((product: PlpProduct) =>
    navigation.push('productDetail', {
      sku: product.productCode,
      styleCode: product.styleCode,
      name: product.tagManagerAttributes?.name,
      category: AnalyticsFixedCategoryNames.Recommendations,
      product: prepareShortProductDetailsData(product, currency),
    }),
  );

  // Opens the product list as a search without a query. What it lists is described by
  // `searchDyProductsData`, so the selector name has to come from the block that was pressed. The
  // search field is switched off for this list.
  const onViewAllProductsPress = useStaticCallback(
    (dySelectorName: string = '', categoryFieldValue?: string) =>
      navigation.push('productList', {
        categoryId: 'search',
        categoryTitle: t('product_subcategories.view_all'),
        searchQuery: '',
        searchDyProductsData: {
          dySelectorName,
          pageName: VIEW_ALL_PRODUCTS_DY_PAGE_NAME,
          categoryFieldValue,
        },
        isSearchAvailable: false,
      }),
  );

  // The bag handlers are spread first, so an entry of the same name below would win over them.
  return {
    ...useHook('useRecommendationsAddToBag')(),
    onProductPress,
    onViewAllProductsPress,
    toggleProductInFavorites,
    favoriteProductsCodes,
    snackBarProps,
    sendBannerClickEvent: analytics.sendBannerClickEvent,
    productListAnalyticsHandlers: analytics.productListAnalyticsHandlers,
  };
}
