/*
 * Puts the product page together from many hooks and hands the result to one template.
 * useShownProduct comes first, because delivery, reviews, size and the bottom bar work on what it
 * returns: the loaded page and the product to show, which may still be the preloaded one. The
 * outer component gives each SKU a page instance of its own. Analytics handlers go down through a
 * provider, and sheets open in a host that belongs to this instance.
 */
import { useId, useLayoutEffect, type ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { sizeGuideScreenSettings } from '@framework/core/constants/content';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook, useOrganism, useTemplate } from '@framework/core/registry';
import {
  AnalyticsProvider,
  type AnalyticsContextValue,
} from '@framework/features/analytics/shared/AnalyticsContext';
import type { ProductDetailsModel } from '@framework/features/catalogue/model/types';
import { useScrollViewHandler } from '@framework/ui/hooks/useScrollViewHandler';
import { PortalHost } from '@framework/ui/molecules/sheets/Portal';
import { useTheme } from '@framework/ui/theme/useTheme';

/**
 * Both colours are optional and fill the area behind the content, including the top inset. The
 * theme supplies the ones left out.
 */
export interface ProductDetailScreenProps {
  safeAreaColorDefault?: string;
  safeAreaColorError?: string;
  /** Moves the share button from the details card to the header. */
  isShareButtonOnTop?: boolean;
}

/** The page's data, with the product that the opener passed standing in until they arrive. */
function useShownProduct() {
  // The route calls the product code sku, so it is renamed for the data hook. The other route
  // params go along unchanged.
  const { sku, ...params } = useRouteParams('productDetail');
  const page = useHook('useProductData')({ ...params, productCode: sku });
  // Comes after the page hook, because it reports favourites through that hook's analytics
  // handlers.
  const preloaded = useHook('useProductPreloadedData')({
    onAddToFavorites: page.handleAddToFavoritesAnalytics,
    favoritesAnalyticsHandlers: page.favoritesAnalyticsHandlers,
  });
  const shown = useHook('useMergedPreloadedAndPdpData')(preloaded.preloadedData, page.data);
  // Once the page has loaded, or without a preloader, this is false and its spread changes
  // nothing. Until then its three fields replace those of the page, so that the favourite button
  // and the quantity selector work on the preloaded product.
  const standIn = !page.data &&
    preloaded.isPreloaderAvailable && {
      isAddedToFavorites: preloaded.isAddedToFavorites,
      toggleMainProductInFavorites: preloaded.toggleMainProductInFavorites,
      isQuantitySelectorEnabled: preloaded.preloadedQuantitySelectorEnabled,
    };

  // The page loads again after the shopper has signed in. If that fails, it stays as it is.
  const errorTexts = page.data ? null : page.errorTexts;

  // The order matters: errorTexts has to come last to replace the value inside page.
  return { page: { ...page, ...standIn, errorTexts }, shown };
}

/**
 * Gets the shown product, so reviews can be requested while the page is still loading. The
 * fallbacks cover the time when there is no product at all.
 */
function useReviews(product: ProductDetailsModel | null | undefined) {
  const { sku, pageAction } = useRouteParams('productDetail');
  const reviews = useHook('useProductDetailsReview')({
    productCode: sku,
    styleCode: product?.styleCode ?? '',
    productImageUrl: product?.mediaItems[0] ?? '',
    productTitle: product?.name || ' ',
    analyticsMetadata: product?.analyticsMetadata,
    pageAction,
  });
  // Taken out so that the effect depends on this function alone. It runs on mount and again
  // whenever the hook returns a new function, not on each render.
  const { getProductReviewsIfNeeded } = reviews;
  useLayoutEffect(getProductReviewsIfNeeded, [getProductReviewsIfNeeded]);
  return reviews;
}

function ProductPage({
  safeAreaColorDefault,
  safeAreaColorError,
  isShareButtonOnTop,
}: ProductDetailScreenProps): ReactNode {
  const DetailsHeader = useOrganism('DetailsHeader');
  const SuspenseView = useOrganism('SuspenseView');
  const ProductDetailTemplate = useTemplate('ProductDetailTemplate');
  const { background } = useTheme().colors;
  const { top } = useSafeAreaInsets();
  // Each screen has its own host, so that stacked products keep their sheets apart.
  const portalId = useId();

  const { page, shown } = useShownProduct();
  const customStyles = useHook('useProductDetailsCustomStyles')();
  // Reads the loaded page only, so there are no size systems while the preloaded product stands
  // in.
  const sizeSystemProps = useHook('useProductSizeSystems')(page.data?.sizeSystems);
  const delivery = useHook('useProductDetailsDeliveryShippingMethods')(page.productCode);
  const reviews = useReviews(shown);
  const photos = useHook('useProductInstagramFeedData')();
  const shortDescriptionInfo = useHook('useProductShortDescription')();
  const onPromotionPress = useHook('usePromotionNavigation')();
  const { openSearchScreen } = useHook('useProductDetailsNavigation')();
  // The size hook gets the items of the loaded page, while the bottom bar below gets those of the
  // shown product and so has them earlier if they were preloaded.
  const size = useHook('useCurrentSize')({ ...page, sizeItems: page.data?.sizeItems });
  // With the quantity selector enabled the bar takes the menu that belongs to it, otherwise the
  // page's ordinary one. The flag may come from the preloaded product.
  const bottomBar = useHook('useProductDetailsBottomBar')({
    ...page,
    ...customStyles,
    sizeItems: shown?.sizeItems,
    bottomMenu: page.isQuantitySelectorEnabled
      ? page.quantitySelectorData.bottomMenuProps
      : page.bottomMenu,
  });
  // isMounted is kept out of scroll, which is spread into the template, and goes only to the
  // animation.
  const { isMounted, ...scroll } = useScrollViewHandler();
  const animation = useHook('useProductDetailsAnimation')(scroll.translationY, isMounted);

  const lists = page.productListAnalyticsHandlers;
  const banners = useHook('useBannerAnalytics')({
    pageUrl: sizeGuideScreenSettings.url,
    screenName: 'pdp',
  });
  // Wraps the handler from lists, so it must stand after their spread in the provider to take
  // effect.
  const onProductPress = useStaticCallback(
    (...press: Parameters<AnalyticsContextValue['onProductPress']>) => {
      // The press is reported before the state of the viewed list is reset, so the report can
      // still draw on that state.
      lists.onProductPress(...press);
      lists.resetViewItemListState();
    },
  );

  // True only while no page data are there, because useShownProduct clears the error of a failed
  // reload.
  const hasFailed = !!page.errorTexts;
  // The caller's colour wins over the theme's. For example, a failed page without
  // safeAreaColorError gets option1, even if safeAreaColorDefault is set.
  const backgroundColor = hasFailed
    ? (safeAreaColorError ?? background.option1)
    : (safeAreaColorDefault ?? background.option2);

  // In the template later props win over earlier ones with the same name, so data={shown} must
  // follow the spread of page, which has a data field too. The share handler goes either to the
  // header or to the template, never to both. After a failure the header changes to search and
  // shows the name, or a blank if there is none.
  return (
    <AnalyticsProvider {...lists} {...banners} onProductPress={onProductPress}>
      <PortalHost name={portalId}>
        <View style={{ flex: 1, paddingTop: top, backgroundColor }}>
          <DetailsHeader
            testID="detailsHeader"
            buttonsMode={hasFailed ? 'search' : 'productActions'}
            title={hasFailed ? shown?.name || ' ' : undefined}
            scrollY={scroll.translationY}
            style={[{ top }, hasFailed && { backgroundColor }]}
            isAddedToFavorites={page.isAddedToFavorites}
            onAddToFavorites={page.toggleMainProductInFavorites}
            isShareButtonDisabled={page.loading}
            onShare={isShareButtonOnTop ? page.handleSharePress : undefined}
            onSearchPress={openSearchScreen}
          />
          <SuspenseView
            testID="suspense_pdp"
            loading={page.loading}
            skipLoading={!!shown}
            error={page.errorTexts}
            onTryAgainPress={page.fetchData}
          >
            {shown && (
              <ProductDetailTemplate
                {...page}
                {...size}
                {...bottomBar}
                {...customStyles}
                {...delivery}
                {...photos}
                {...reviews}
                {...scroll}
                {...animation}
                testID="productDetailTemplate"
                data={shown}
                productDetailPortalId={portalId}
                sizeSystemProps={sizeSystemProps}
                shortDescriptionInfo={shortDescriptionInfo}
                onPromotionPress={onPromotionPress}
                onShare={isShareButtonOnTop ? undefined : page.handleSharePress}
              />
            )}
          </SuspenseView>
        </View>
      </PortalHost>
    </AnalyticsProvider>
  );
}

/**
 * A new SKU changes the key, so React unmounts the old page and mounts a fresh one with new hook
 * state and a new portal id. A change of other route params only renders it again.
 */
export function ProductDetailScreen(props: ProductDetailScreenProps): ReactNode {
  // A link can put another product on this very screen, and nothing of the last one may stay.
  return <ProductPage key={useRouteParams('productDetail').sku} {...props} />;
}
