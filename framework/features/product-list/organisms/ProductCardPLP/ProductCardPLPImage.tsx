/*
 * Renders the upper part of a product card: the picture slider, with the rating, the favourites
 * button and the chips as its siblings. A loading view joins them while the details of a newly
 * chosen colour are awaited. Everything shown follows from the props, and presses and swipes are
 * passed back to the caller.
 */
import { useMemo, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { useLocale } from '@framework/services/hooks';
import { useTheme } from '@framework/ui/theme/useTheme';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { getCardImages, type ProductCardPLPProps } from '../../model/card';

export function ProductCardPLPImage(
  props: ProductCardPLPProps & { onImagePress: () => void },
): ReactNode {
  // The card forwards its raw props, so the default size is set here again. It must equal the
  // card's default, or the picture and its container would differ in width.
  const { product, size = 'M', withSlider, isAddedToFavorites = false, testID } = props;
  const { productCode, styleCode, currentProductCode, media } = product;
  const Icon = useAtom('Icon');
  const ChipsSet = useMolecule('ChipsSet');
  const LoadingView = useMolecule('LoadingView');
  const Slider = useMolecule('Slider');
  const RatingChips = useOrganism('ProductCardPLPRatingChips');
  const styles = useOrganismStyles('productCardPLPStylesCreator');
  const { icons } = useTheme().colors;
  const { t, joinList } = useLocale();
  const isDiscountHidden = useIsFeatureEnabled(['hideProductDiscountChips']);

  // Keeps the same array while the media are unchanged, so that a render for another reason, such
  // as a toggled favourite, hands the slider the same items.
  const images = useMemo(() => getCardImages(media, withSlider), [media, withSlider]);
  // With id A and current code B the colour counts as loading until detailsLoaded is set or the
  // two agree. Without a current code it does not.
  const isColourLoading =
    !!currentProductCode && currentProductCode !== product.id && !product.detailsLoaded;
  const activeColor = props.favouritesIconActiveColor ?? icons.highlight;

  // The style name is put together from the shape and the size, such as squareImageL, so the style
  // sheet must hold all six names. A rating of 0 shows no chip. The heart lies beside the slider
  // rather than inside it, so pressing it does not press the picture, and it works for products
  // that cannot be opened too.
  return (
    <View>
      <Slider
        // Another colour, or further pictures, start again at the first.
        key={`${productCode}_${images.length}`}
        testID={composeTestID(testID, 'slider')}
        items={images}
        product={product}
        showPageControl={false}
        style={styles[`${props.isSquareImage ? 'squareImage' : 'image'}${size}`]}
        onImagePress={props.onImagePress}
        onSwipeSwatchImage={props.onSwipeSwatchImage}
      />
      {isColourLoading && <LoadingView filledBackground loaderSize="normal" />}
      {!!product.rating && (
        <RatingChips testID={composeTestID(testID, 'rating')} rating={product.rating} />
      )}
      <Pressable
        testID={composeTestID(testID, 'favouritesButton')}
        role="button"
        aria-label={joinList([t('accessibility.favourites'), decodeHTMLEntities(product.name)])}
        aria-selected={isAddedToFavorites}
        style={styles.heart}
        onPress={() => props.onAddToFavoritesPress?.({ productCode, styleCode }, product)}
      >
        <Icon
          testID={composeTestID(testID, 'favouritesButtonIcon')}
          name={isAddedToFavorites ? 'Favourites Filled' : 'Favourites'}
          color={isAddedToFavorites ? activeColor : icons.default}
          size={18}
        />
      </Pressable>
      <ChipsSet
        testID={composeTestID(testID, 'chipsSet')}
        tags={product.chipsTags}
        percentOff={isDiscountHidden ? undefined : product.percentOff}
        containerSpacing="small"
      />
    </View>
  );
}
