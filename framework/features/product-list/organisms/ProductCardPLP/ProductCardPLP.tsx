/*
 * Renders a whole product card: the picture, the texts with the price, the colour swatches, the
 * promotions and an optional button for the bag. The picture and the texts share one press
 * handler, which checks whether the product may be opened. The other controls report through
 * callbacks of their own. A feature toggle moves the swatches from below the texts to above them.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { CARD_AREA } from '@framework/core/constants/layout';
import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useIsFeatureEnabled } from '@framework/core/toggles/FeatureToggleContext';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { useLocale } from '@framework/services/hooks';
import { SizeButtonType } from '@framework/ui/atoms/buttons/Button';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ProductCardPLPProps } from '../../model/card';
import { ProductCardPLPImage } from './ProductCardPLPImage';

export const ProductCardPLP = memo(function ProductCardPLP(props: ProductCardPLPProps): ReactNode {
  const { product, size = 'M', onSwatchLayout, testID } = props;
  // A product without the flag counts as clickable; an explicit false turns off opening it, the
  // link role of its name and the bag button.
  const { swatches, price, isClickable = true } = product;
  const Button = useAtom('Button');
  const ProductPromotions = useAtom('ProductPromotions');
  const CollectionLabels = useMolecule('CollectionLabels');
  const ColorVariations = useMolecule('ColorVariations');
  const Price = useMolecule('Price');
  const styles = useOrganismStyles('productCardPLPStylesCreator');
  const { t } = useLocale();
  const areSwatchesOnTop = useIsFeatureEnabled(['plpColorSwatchVariantOnTop']);

  const onAddToBagPress = useStaticCallback(() => props.onAddToBagPress?.(product));
  // Goes to the picture and to the texts, so both obey isClickable. The swatches, the promotions
  // and the heart do not pass through here.
  const onPress = () => {
    if (isClickable) props.onPress?.(product);
  };

  // The double negation matters: an empty list would otherwise yield a bare 0, which React Native
  // refuses to render outside a Text. The layout passed on is relative to the card's outer View,
  // and a card without swatches reports none.
  const swatchArea = !!swatches?.length && (
    <View onLayout={onSwatchLayout && ((event) => onSwatchLayout(event.nativeEvent.layout))}>
      <ColorVariations
        testID={composeTestID(testID, 'colorVariations')}
        swatches={swatches}
        product={product}
        productItemIndex={props.productItemIndex}
        colorVariantWrapperStyle={areSwatchesOnTop && styles.swatchRowOnTop}
        onSwatchPress={props.onSwatchPress}
        sendSwatchesChevronClickEvent={props.onClickSwatchChevron}
        sendSwatchesColorsSwipeEvent={props.onSwipeSwatchColor}
      />
    </View>
  );

  // onImagePress follows the spread props, so the guarded handler wins. The collection takes the
  // first place among the labels whether or not the product has one, so the other labels start at
  // index 1. With shouldHidePriceIfNull, the price row needs a non-zero price, or a non-zero
  // finalPrice when price is null or undefined. A finalPrice of 0 falls back to price: 50 and 0
  // are shown as 50 and 50.
  return (
    <View testID={testID} style={[styles[`container${size}`], props.containerStyle]}>
      <ProductCardPLPImage {...props} onImagePress={onPress} />
      {areSwatchesOnTop && swatchArea}
      <Pressable {...CARD_AREA} style={styles.texts} onPress={onPress}>
        <CollectionLabels
          collectionLabels={[product.productCollection ?? '', ...product.collectionLabels]}
          showCollectionLabelSpecificColor
          numberOfLines={props.collectionLabelsNumberOfLines}
        />
        <Text
          testID={composeTestID(testID, 'productName')}
          role={isClickable ? 'link' : undefined}
          numberOfLines={props.productNameNumberOfLines}
          style={styles.name}
        >
          {decodeHTMLEntities(product.name)}
        </Text>
        {(!props.shouldHidePriceIfNull || !!(price ?? product.finalPrice)) && (
          <Price
            testID={composeTestID(testID, 'price')}
            price={price}
            finalPrice={product.finalPrice || price}
            currency={product.currency}
            rowDirection
            isFontWeightBold
          />
        )}
      </Pressable>
      {!areSwatchesOnTop && swatchArea}
      <ProductPromotions
        testID={composeTestID(testID, 'productPromotions')}
        promotions={product.promotions}
        onPromotionPress={props.onPromotionPress}
      />
      {props.isAddToBagButtonVisible && (
        <View style={styles.addToBag}>
          <Button
            testID={composeTestID(testID, 'addToBagButton')}
            type="secondary"
            size={SizeButtonType.small}
            text={t('products.addToBag').toUpperCase()}
            textStyle={styles.addToBagText}
            loading={props.isAddingToCartInProgress}
            disabled={!isClickable}
            onPress={onAddToBagPress}
          />
        </View>
      )}
    </View>
  );
});
