/*
 * Draws one post: the uploader with a report button, the photos, the related products and a
 * snackbar for favourites. The carousel reports the photo in view through onActiveMediaChange, and
 * the logic hook supplies activeIndex and reflectedProducts as props. TaggedProducts starts its
 * row afresh whenever that index changes. No state is kept here, so the template only passes
 * values down and presses up.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import {
  useAtom,
  useHook,
  useMolecule,
  useOrganism,
  useTemplateStyles,
} from '@framework/core/registry';
import { AppearObserverProvider } from '@framework/features/analytics/shared/AppearObserverProvider';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import { ScrollView } from '@framework/platform/scroll/ScrollView';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { useInstagramFeedExploringStyleLogic } from '../hooks/exploringStyle';
import { InstagramFeedExploringStyleCarousel } from './InstagramFeedExploringStyleCarousel';

type Props = ReturnType<typeof useInstagramFeedExploringStyleLogic>;

/**
 * Takes all the template's props and picks out the two that drive the row. The favourites and the
 * press handlers stay in props.
 */
function TaggedProducts({ reflectedProducts, activeIndex, ...props }: Props): ReactNode {
  const ProductCardPLP = useOrganism('ProductCardPLP');
  const styles = useTemplateStyles('instagramFeedExploringStyleTemplateStylesCreator');
  const analytics = useHook('useAnalyticsContext')();
  // The result has two halves that belong together: refProps goes on the View around the list, and
  // the callback pairs go on the list itself. The reset key is the same index that keys the list,
  // so the tracking is told of a new photo when the row is replaced.
  const { refProps, viewabilityConfigCallbackPairs } = useHook('useProductListViewabilityLogic')({
    items: reflectedProducts,
    resetKey: activeIndex,
    resetListOnItemsChange: true,
  });

  // Keying the list by activeIndex remounts it on each change of photo. Without the key, a row
  // scrolled to its fifth product under photo 0 would keep that offset under photo 1.
  return (
    <View {...refProps}>
      <ScrollList
        key={activeIndex}
        testID="RelatedProducts"
        horizontal
        showsHorizontalScrollIndicator={false}
        data={reflectedProducts}
        keyExtractor={idKeyExtractor}
        contentContainerStyle={styles.products}
        viewabilityConfigCallbackPairs={viewabilityConfigCallbackPairs}
        renderItem={({ item, index }) => (
          <ProductCardPLP
            testID={`relatedProduct_${index}`}
            product={item}
            shouldHidePriceIfNull
            isAddedToFavorites={props.favoriteProductsCodes.includes(item.productCode)}
            onAddToFavoritesPress={props.toggleProductInFavorites}
            onPress={() => {
              // The press is reported first, so it is recorded whatever onProductPress goes on to
              // do.
              analytics.onProductPress(item, { index: 0, title: '', isDyProduct: false });
              props.onProductPress(item);
            }}
          />
        )}
      />
    </View>
  );
}

export function InstagramFeedExploringStyleTemplate(props: Props): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const Icon = useAtom('Icon');
  const ReportButton = useMolecule('InstagramFeedReportPhotoButton');
  const Snackbar = useMolecule('Snackbar');
  const styles = useTemplateStyles('instagramFeedExploringStyleTemplateStylesCreator');

  // The observer hands its scroll props to the child function, and they must reach this ScrollView
  // for it to follow the scrolling. The snackbar sits outside the ScrollView so that it does not
  // scroll away with the content.
  return (
    <>
      <AppearObserverProvider>
        {(scrollProps) => (
          <ScrollView {...scrollProps}>
            <View style={styles.uploaderRow}>
              <Icon testID="instagramIcon" name="InstagramBlack" size={24} />
              <Text testID="uploaderName" numberOfLines={1} style={styles.uploaderName}>
                {props.uploaderName}
              </Text>
              <ReportButton testID="reportButton" onPress={props.onInstagramFeedReportPhotoPress} />
            </View>
            <Divider />
            <InstagramFeedExploringStyleCarousel
              testID="instagramFeedExploringStyleCarousel"
              data={props.data}
              onActiveIndexChange={props.onActiveMediaChange}
            />
            <Text role="heading" style={styles.title}>
              {t('instagramFeed.exploringStyle.getTheLook')}
            </Text>
            <TaggedProducts {...props} />
            <Text style={styles.credit}>{t('instagramFeed.exploringStyle.poweredByOlapic')}</Text>
          </ScrollView>
        )}
      </AppearObserverProvider>
      <Snackbar testID="favorites-snack-bar" isOnTop {...props.favoritesSnackBarProps} />
    </>
  );
}
