/*
 * Renders the text side of a favourite's card, from tags and stock notice down to name, price,
 * promotions and colour. The product supplies the content, while `isSoldOut` greys the texts and
 * `withActions` decides whether the remove button and the promotions appear. Presses go back to
 * the card through callbacks, and the test IDs of the parts are built on the one of the details
 * block.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import type { ProductPromotion } from '@framework/services/api/catalogue.types';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CardPartProps, CardProduct } from './types';

interface DetailsProps extends CardPartProps {
  /**
   * Also hides the promotions when false, not just the remove button.
   */
  withActions: boolean;
  onRemovePress: () => void;
  onPromotionPress?: (promotion: ProductPromotion) => void;
}

/**
 * Prefers the label over the plain colour. Because of `??`, an empty label does not fall back to
 * `color`; the colour line is then left out.
 */
function colourOf({ optionAttributes }: CardProduct) {
  const valueOf = (code: string) =>
    optionAttributes?.find((attribute) => attribute.code === code)?.value;
  return valueOf('color_label') ?? valueOf('color');
}

export function ProductCardFavouriteDetails({
  product,
  isSoldOut,
  withActions,
  onRemovePress,
  onPromotionPress,
  testID,
}: DetailsProps): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const Chips = useAtom('Chips');
  const ProductPromotions = useAtom('ProductPromotions');
  const ChipsSet = useMolecule('ChipsSet');
  const CollectionLabels = useMolecule('CollectionLabels');
  const Price = useMolecule('Price');
  const styles = useOrganismStyles('productCardFavouritesStylesCreator');

  const detailsID = composeTestID(testID, 'listItemDetails');
  const id = (part: string) => composeTestID(detailsID, part);
  // This is `false` for a product in stock, which React Native skips inside a style array.
  const greyed = isSoldOut && styles.greyed;
  const colour = colourOf(product);
  const { amount, finalAmount, currency } = product.price;

  // The remove button is positioned absolutely, so it takes no room in the column although it
  // comes first; `hitSlop` widens its touch area by 8 on each side. `Boolean(colour)` matters for
  // an empty string, which would otherwise reach the View as bare text, and React Native accepts
  // text only inside a Text.
  return (
    <View testID={detailsID} style={styles.details}>
      {withActions && (
        <Pressable
          testID={id('button')}
          role="button"
          aria-label={t('button.remove')}
          hitSlop={8}
          style={styles.trashButton}
          onPress={onRemovePress}
        >
          <Icon name="Trash" size={18} />
        </Pressable>
      )}
      {product.chipsTags.length > 0 && (
        <ChipsSet
          testID={id('chipsSet')}
          tags={product.chipsTags}
          containerStyle={styles.chips}
          subContainerStyle={styles.chip}
        />
      )}
      {isSoldOut && <Chips type="informational-negative" title={t('listItemDetails.outOfStock')} />}
      <CollectionLabels collectionLabels={product.collectionLabels} collectionLabelStyle={greyed} />
      <Text testID={id('productName')} role="link" numberOfLines={2} style={[styles.name, greyed]}>
        {product.name}
      </Text>
      <Price
        testID={id('price')}
        price={amount}
        finalPrice={finalAmount}
        currency={currency}
        disabled={isSoldOut}
        rowDirection
        isFontWeightBold
      />
      {withActions && product.promotions.length > 0 && (
        <ProductPromotions promotions={product.promotions} onPromotionPress={onPromotionPress} />
      )}
      {Boolean(colour) && (
        <Text testID={id('color')} style={styles.colourLabel}>
          {t('listItemDetails.colour')}
          <Text style={[styles.colour, greyed]}>{colour}</Text>
        </Text>
      )}
    </View>
  );
}
