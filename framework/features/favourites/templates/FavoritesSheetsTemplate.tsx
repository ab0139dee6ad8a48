/*
 * Draws the two bottom sheets of the favourites screen, one for choosing a size and one for
 * recommendations, with props from the screen's logic hook. The size sheet goes through a portal
 * to the bottom tab host, while the other is rendered in place.
 */
import type { ReactNode } from 'react';

import { BOTTOM_TAB_PORTAL_HOST } from '@framework/core/constants/portals';
import { useHook, useOrganism } from '@framework/core/registry';
import { AnalyticsProvider } from '@framework/features/analytics/shared/AnalyticsContext';
import { useLocale } from '@framework/services/hooks';
import { Portal } from '@framework/ui/molecules/sheets/Portal';

import type { FavouritesScreenLogic } from '../hooks/useFavouritesScreenLogic';

export function FavoritesSheetsTemplate({
  sizeSheetProps,
  recommendationsSheetProps,
  addToCartLoading,
}: FavouritesScreenLogic): ReactNode {
  const { t } = useLocale();
  const ProductAttributeSheet = useOrganism('ProductAttributeSheet');
  const RecommendationsSheet = useOrganism('RecommendationsCarouselBottomSheet');
  // Read outside the portal and provided again inside it, so that the size sheet keeps this
  // screen's analytics context wherever the host mounts it.
  const analytics = useHook('useAnalyticsContext')();

  return (
    <>
      <Portal hostName={BOTTOM_TAB_PORTAL_HOST}>
        <AnalyticsProvider {...analytics}>
          <ProductAttributeSheet
            {...sizeSheetProps}
            testID="Select size"
            headerTitle={t('products.selectSize')}
            secondHeaderTitle={t('products.sizeGuide')}
            actionButtonTitle={t('favourites.moveToBag')}
            loading={addToCartLoading}
            safeAreaBottom
          />
        </AnalyticsProvider>
      </Portal>
      <RecommendationsSheet
        {...recommendationsSheetProps}
        testID="RecommendationsCarouselBottomSheet"
        headerTitle={t('shopping_cart.wantToCompleteYourLook')}
      />
    </>
  );
}
