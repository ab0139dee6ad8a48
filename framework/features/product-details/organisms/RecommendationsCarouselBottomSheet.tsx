/*
 * Shows recommended products in a bottom sheet, with loading, error and retry handled around the
 * carousel and up to two snackbars below it. The caller holds the open state, the products and the
 * callbacks; the sheet adds the texts, the styles and the analytics. Opening and closing drive
 * both the analytics calls and the products handed to the carousel, so the two stay in step.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useUpdateEffect } from '@framework/core/hooks/useUpdateEffect';
import { useHook, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import type { ErrorTexts } from '@framework/core/requests/errorTexts';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import type { CarouselRecommendationsProps } from '@framework/features/catalogue/model/recommendations';
import type { PlpProduct } from '@framework/features/catalogue/model/types';
import type { ToggleCallback } from '@framework/features/favourites/model/types';
import { useLocale } from '@framework/services/hooks';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import type { SnackbarProps } from '@framework/ui/molecules/messages/Snackbar';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { RecommendationList } from '../model/types';

/**
 * Shared by the analytics calls and the carousel's index, which have to name the same list.
 */
const LIST_INDEX = 100;
/**
 * Kept outside the component so that a closed sheet hands the carousel the same array on each
 * render, not a new one that would look like a change.
 */
const NO_PRODUCTS: PlpProduct[] = [];

export interface RecommendationsCarouselBottomSheetProps extends Pick<
  CarouselRecommendationsProps,
  'favoriteProductsCodes' | 'onProductPress' | 'onAddToBagPress' | 'getAddToBagLoadingStatus'
> {
  menuProps: BottomMenuController;
  headerTitle: string;
  /**
   * While this is null no carousel is rendered, whatever the loading and error props say.
   */
  recommendations: RecommendationList | null;
  onToggleProductInFavorites: ToggleCallback;
  bannerName?: string;
  isLoading?: boolean;
  errorText?: ErrorTexts | null;
  onTryAgainPress?: () => void;
  snackBarProps?: SnackbarProps;
  /** For the outcome of adding one of the recommended products to the bag. */
  cartSnackBarProps?: SnackbarProps;
  testID?: string;
}

/**
 * As memo compares props by reference, a caller that builds menuProps or a callback anew on each
 * render makes the sheet render again too.
 */
export const RecommendationsCarouselBottomSheet = memo(function RecommendationsCarouselBottomSheet({
  menuProps,
  recommendations,
  bannerName,
  testID,
  ...props
}: RecommendationsCarouselBottomSheetProps): ReactNode {
  const { t } = useLocale();
  const BottomMenu = useMolecule('BottomMenu');
  const CarouselRecommendations = useMolecule('CarouselRecommendations');
  const Snackbar = useMolecule('Snackbar');
  const SuspenseView = useOrganism('SuspenseView');
  const styles = useOrganismStyles('RecommendationsCarouselBottomSheetStylesCreator');
  // With add-to-bag buttons the sheet is taller. The second style replaces just the height, 440
  // for 400 where the screen has room, and keeps the hidden overflow of the first.
  const hasButtons = useIsFeatureEnabled(['addToBagFromRecommendations']);
  const { onProductListAppear, onProductListReset } = useHook('useAnalyticsContext')();
  const { isOpen } = menuProps;

  // Runs on a change of isOpen alone: opening announces the list, closing resets it, so that a
  // later opening is announced anew.
  useUpdateEffect(() => (isOpen ? onProductListAppear : onProductListReset)(LIST_INDEX), [isOpen]);

  return (
    <BottomMenu
      {...menuProps}
      testID={testID}
      headerTitle={props.headerTitle}
      menuHeaderTitleStyle={styles.title}
    >
      <View style={[styles.container, hasButtons && styles.containerWithButtons]}>
        <SuspenseView
          testID={composeTestID(testID, 'suspenseView')}
          loading={props.isLoading}
          error={props.errorText}
          onTryAgainPress={props.onTryAgainPress}
        >
          {recommendations && (
            <CarouselRecommendations
              testID={composeTestID(testID, 'carousel')}
              index={LIST_INDEX}
              title={recommendations.title || t('shopping_cart.relatedProducts')}
              // No impressions are counted for a closed sheet.
              products={isOpen ? recommendations.items : NO_PRODUCTS}
              observerIsEnabled={false}
              productNameNumberOfLines={2}
              collectionLabelsNumberOfLines={2}
              containerStyle={styles.carousel}
              favoriteProductsCodes={props.favoriteProductsCodes}
              onProductPress={props.onProductPress}
              onAddProductToFavoritesPress={(codes, product) =>
                props.onToggleProductInFavorites(codes, product, { bannerName })
              }
              onAddToBagPress={props.onAddToBagPress}
              getAddToBagLoadingStatus={props.getAddToBagLoadingStatus}
            />
          )}
        </SuspenseView>
        {props.snackBarProps && (
          <Snackbar testID={composeTestID(testID, 'snackbar')} {...props.snackBarProps} />
        )}
        {props.cartSnackBarProps && (
          <Snackbar testID={composeTestID(testID, 'cartSnackbar')} {...props.cartSnackBarProps} />
        )}
      </View>
    </BottomMenu>
  );
});
