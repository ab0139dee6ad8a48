/*
 * Assembles the product page: a zoom provider around a scroll view with pictures and sections,
 * then snackbars, a bottom bar and a portal for the sheets. The component takes its data and
 * handlers from props and passes them on, so the page's state lives with the caller. The bottom
 * bar is a sibling of the scrolling area, which keeps it in place while the content moves. Two
 * feature flags decide whether pictures can be zoomed and where the positive message is shown.
 */
import { type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { AppearObserverProvider } from '@framework/features/analytics/shared/AppearObserverProvider';
import { AnimatedScrollView } from '@framework/platform/scroll/AnimatedScrollView';
import { Portal } from '@framework/ui/molecules/sheets/Portal';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { ProductDetailBottomBar } from './ProductDetailBottomBar';
import { ProductDetailImages } from './ProductDetailImages';
import { ProductDetailSections } from './ProductDetailSections';
import { ProductDetailSheets } from './ProductDetailSheets';
import type { ProductDetailTemplateProps } from './types';

/**
 * The scroll view is built inside a render function because AppearObserverProvider supplies props
 * for it. Those are spread first, so the ref, style and onScroll given here win over entries of
 * the same name.
 */
export function ProductDetailTemplate(props: ProductDetailTemplateProps): ReactNode {
  const { data, scrollViewRef, testID } = props;
  const FadeTransition = useAtom('FadeTransition');
  const NativeScrollGestureDetector = useAtom('NativeScrollGestureDetector');
  const PinchToZoomProvider = useAtom('PinchToZoomProvider');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('productDetailStylesCreator');
  const pinchToZoomEnabled = useIsFeatureEnabled(['PDPImagesPinchToZoom']);
  // When this flag is on, the positive snackbar is left out here, because ProductDetailSheets
  // hands the same props to the recommendations sheet. Showing both would repeat one message in
  // two places.
  const confirmsInSheet = useIsFeatureEnabled(['bottomSheetRecommendations']);

  // Keying the images by currentProductCode mounts them again for another product, so a gallery
  // position cannot survive a colour change. React Native calls onLayout after every layout
  // change, not just the first, so finishPageFirstLoadMeasure must tolerate repeated calls.
  return (
    <PinchToZoomProvider scrollYOffsetAnimatedValue={props.translationY} style={styles.wrapper}>
      <View testID={testID} style={styles.container}>
        <View style={styles.wrapper} onLayout={props.finishPageFirstLoadMeasure}>
          <AppearObserverProvider>
            {(observed) => (
              <NativeScrollGestureDetector>
                <AnimatedScrollView
                  {...observed}
                  ref={scrollViewRef}
                  testID={composeTestID(testID, 'scroll')}
                  style={styles.main}
                  contentContainerStyle={styles.scrollContentContainer}
                  showsVerticalScrollIndicator={false}
                  onScroll={props.onScrollHandler}
                >
                  <ProductDetailImages
                    key={data.currentProductCode}
                    isLoading={props.loading}
                    mediaItems={data.mediaItems}
                    chipsTags={data.chipsTags}
                    rating={props.productReviewData?.averageRating}
                    pinchToZoomEnabled={pinchToZoomEnabled}
                    isSquareImage={props.isSquareImage}
                  />
                  <FadeTransition>
                    <ProductDetailSections {...props} />
                  </FadeTransition>
                </AnimatedScrollView>
              </NativeScrollGestureDetector>
            )}
          </AppearObserverProvider>
          <Snackbar testID="favoritesSnackbar" {...props.favoritesSnackBarProps} />
          <Snackbar testID="errorSnackbar" {...props.errorSnackBarProps} />
          {!confirmsInSheet && (
            <Snackbar testID="positiveSnackbar" {...props.positiveSnackBarProps} />
          )}
        </View>
        <ProductDetailBottomBar {...props} />
        <Portal hostName={props.productDetailPortalId}>
          <ProductDetailSheets {...props} />
        </Portal>
      </View>
    </PinchToZoomProvider>
  );
}
