/*
 * Gathers the state and handlers of the bag screen from registered hooks and hands them to one
 * template as a flat set of props. The hooks feed each other: analytics go into the
 * recommendations, and the bag's data supplies the late snackbar for the product preview and the
 * size systems of the opened item. Loading and errors are shown by the suspense view around the
 * template, whose retry loads the bag again.
 */
import type { ReactNode } from 'react';

import { sizeGuideScreenSettings } from '@framework/core/constants/content';
import { useHook, useMolecule, useOrganism, useTemplate } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useSnackbar } from '@framework/ui/hooks/useSnackbar';

export function ShoppingCartScreen(): ReactNode {
  const Template = useTemplate('ShoppingCartTemplate');
  const SuspenseView = useOrganism('SuspenseView');
  const Snackbar = useMolecule('Snackbar');
  // Two separate states, so a promo code message and a message about lines do not overwrite each
  // other.
  const snackBarProps = useSnackbar();
  const promoCodeSnackBarProps = useSnackbar();

  const { productListAnalyticsHandlers, ...analyticsProps } = useHook(
    'useShoppingCartRecommendationsAnalytics',
  )();
  // The press handler and the two snackbars are taken out because this screen uses them itself;
  // the rest goes on to the template.
  const { onProductPress, cartSnackBarProps, favoritesSnackBarProps, ...carousels } = useHook(
    'useShoppingCartRecommendations',
  )({ analyticsProps });
  const bag = useHook('useShoppingCartData')({
    snackBarProps,
    promoCodeSnackBarProps,
  });
  const emptyBag = useHook('useEmptyShoppingCartData')();
  const removal = useHook('useDeleteShoppingCart')(snackBarProps);
  const giftCardEditor = useHook('useShoppingCartGiftCardData')(snackBarProps);
  // Has to follow `useShoppingCartData`, whose late snackbar it reports to.
  const preview = useHook('useShoppingCartRecommendationsPreview')({
    snackBarProps: bag.lateSnackBarProps,
  });
  const freeDelivery = useHook('useFreeDeliveryLogic')();
  const ilvoOffers = useHook('useIlvoPromoOffers')();
  const onPromotionPress = useHook('usePromotionNavigation')();
  const sizeSystemProps = useHook('useProductSizeSystems')(bag.itemDetails?.sizeSystems);
  const bannerHandlers = useHook('useBannerAnalytics')({
    pageUrl: sizeGuideScreenSettings.url,
    screenName: 'cart',
  });

  // Later spreads win where names collide, and the props written out after them win over all the
  // spreads. While `canStay` holds, the loader is a half-transparent cover over the bag.
  return (
    <AnalyticsProvider {...productListAnalyticsHandlers} {...bannerHandlers}>
      <SuspenseView
        testID="shopping_cart_suspense"
        cover={bag.canStay}
        semiTransparentBackground={bag.canStay}
        loading={bag.loading}
        error={bag.error}
        onTryAgainPress={bag.getShoppingCartData}
      >
        <Template
          {...bag}
          {...emptyBag}
          {...removal}
          {...giftCardEditor}
          {...carousels}
          {...freeDelivery}
          {...ilvoOffers}
          snackBarProps={snackBarProps}
          promoCodeSnackBarProps={promoCodeSnackBarProps}
          sizeSystemProps={sizeSystemProps}
          productPreviewSheetProps={preview.productPreviewSheetProps}
          onPromotionPress={onPromotionPress}
          onRecommendationProductPress={
            preview.shouldOpenRecommendationsPreview
              ? preview.onOpenProductPreviewPress
              : onProductPress
          }
        />
      </SuspenseView>
      <Snackbar testID="favorites-snack-bar" {...favoritesSnackBarProps} />
      <Snackbar testID="cart-snack-bar" {...cartSnackBarProps} />
    </AnalyticsProvider>
  );
}
