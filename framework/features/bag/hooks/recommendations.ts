/*
 * Supplies the recommendation lists of the cart with their data, actions and analytics. The
 * analytics hook credits products to a list by banner name, and its favourites handlers are passed
 * into the main hook, which joins adding to the bag, favourites and opening a product. A third
 * hook prepares the product preview. The shared behaviour is looked up by name through useHook.
 */
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import { useHook, type Hooks } from '@framework/core/registry';
import { selectUserCurrency } from '@framework/core/user/selectors';
import { getTranslationForEnglish } from '@framework/features/analytics/model/englishNames';
import { getItemListAttributesForRecommendationProduct } from '@framework/features/analytics/model/listNames';
import { selectAnalyticsLocale } from '@framework/features/analytics/model/selectors';
import type { AnalyticsContextValue } from '@framework/features/analytics/shared/AnalyticsContext';
import { prepareShortProductDetailsData } from '@framework/features/catalogue/model/conversions';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { SnackbarController } from '@framework/ui/hooks/useSnackbar';

import { BANNER_NAMES, type Banner } from '../model/recommendations';
import { selectCartRecommendations } from '../model/selectors';

type FavoritesAnalyticsHandlers = ReturnType<Hooks['useFavoritesToggleAnalytics']>;
type Preview = ReturnType<Hooks['useProductPreviewLogic']>;

interface RecommendationsAnalytics {
  productListAnalyticsHandlers: Partial<AnalyticsContextValue>;
  favoritesAnalyticsHandlers: FavoritesAnalyticsHandlers;
}

/**
 * The type allows the sheet props to be null and the flag to be false, so consumers have to handle
 * both, although the hook below always gives an object and true.
 */
interface RecommendationsPreview extends Pick<Preview, 'onOpenProductPreviewPress'> {
  productPreviewSheetProps: Omit<Preview, 'onOpenProductPreviewPress'> | null;
  shouldOpenRecommendationsPreview: boolean;
}

export function useShoppingCartRecommendationsAnalytics(): RecommendationsAnalytics {
  const locale = useSelector(selectAnalyticsLocale);
  const listOf = (bannerName?: string) =>
    getItemListAttributesForRecommendationProduct({ ...locale, bannerName });

  return {
    productListAnalyticsHandlers: useHook('useGenericProductListAnalytics')({
      // The banner is chosen by index alone: 0 gives alsoBought and any other index gives
      // recentlyViewed. The order on screen has to agree with this.
      listAttributes: (_product, { index }) =>
        listOf(index === 0 ? BANNER_NAMES.alsoBought : BANNER_NAMES.recentlyViewed),
    }),
    favoritesAnalyticsHandlers: useHook('useFavoritesToggleAnalytics')({
      // Here the banner name comes from the context of the toggle, not from an index. Without a
      // context the list attributes are built with no banner name.
      listAttributes: (_entry, _product, context) => listOf(context?.bannerName),
      isAddEventEnabled: true,
    }),
  };
}

export function useShoppingCartRecommendations({
  analyticsProps,
}: {
  /**
   * Only the favourites handlers are needed here, so the whole result of the analytics hook above
   * can be passed in.
   */
  analyticsProps: Pick<RecommendationsAnalytics, 'favoritesAnalyticsHandlers'>;
}) {
  const navigation = useAppNavigation();
  const currency = useSelector(selectUserCurrency) ?? '';
  const addToBag = useHook('useRecommendationsAddToBag')();
  const favourites = useHook('useFavoritesToggleLogic')({
    analyticsHandlers: analyticsProps.favoritesAnalyticsHandlers,
  });

  // Uses push, so a new product screen opens even if another is already in the stack. The product
  // at hand is converted and sent along with its code, and the banner decides the category.
  const onProductPress = useStaticCallback((product: PlpProduct, { bannerName }: Banner) =>
    navigation.push('productDetail', {
      sku: product.productCode,
      styleCode: '',
      name: product.tagManagerAttributes?.name,
      category: getTranslationForEnglish(bannerName),
      product: prepareShortProductDetailsData(product, currency),
    }),
  );

  // Two separate sets of props, because adding to the bag and toggling a favourite each bring
  // their own snackbar.
  const snackbars: Record<
    'cartSnackBarProps' | 'favoritesSnackBarProps',
    Partial<SnackbarController>
  > = {
    cartSnackBarProps: addToBag.cartSnackBarProps,
    favoritesSnackBarProps: favourites.snackBarProps,
  };

  return {
    ...snackbars,
    recommendations: useSelector(selectCartRecommendations),
    onProductPress,
    onAddToBagPress: addToBag.onAddToBagPress,
    getAddToBagLoadingStatus: addToBag.getAddToBagLoadingStatus,
    toggleProductInFavorites: favourites.toggleProductInFavorites,
    favoriteProductsCodes: favourites.favoriteProductsCodes,
  };
}

export function useShoppingCartRecommendationsPreview(options: {
  snackBarProps: SnackbarController;
}): RecommendationsPreview {
  // Takes the opening handler out, so that what remains can go to the preview sheet as its props.
  const { onOpenProductPreviewPress, ...productPreviewSheetProps } =
    useHook('useProductPreviewLogic')(options);
  return {
    onOpenProductPreviewPress,
    productPreviewSheetProps,
    shouldOpenRecommendationsPreview: true,
  };
}
