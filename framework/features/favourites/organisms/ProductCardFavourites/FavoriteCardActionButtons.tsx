/*
 * Renders the controls at the foot of a favourite's card: a size dropdown, where the product has
 * sizes to choose from, and the button that moves it to the bag. Neither part keeps state. Both
 * derive what they show from the product, the current size and the sold-out flag that the card
 * hands down, and report presses through callbacks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useOrganismStyles } from '@framework/core/registry';
import { isSizeless } from '@framework/features/product-details/model/sizeChoice';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CardPartProps } from './types';

interface SizeSelectorProps extends CardPartProps {
  isOutofStockShowonDropdown: boolean;
  onSizePress: () => void;
}

interface ActionButtonsProps extends SizeSelectorProps {
  loading?: boolean;
  onMoveToBagPress: () => void;
}

function ProductCardFavouritesSizeSelector({
  product,
  currentSize,
  isSoldOut,
  isOutofStockShowonDropdown,
  onSizePress,
  testID,
}: SizeSelectorProps): ReactNode {
  const { t } = useLocale();
  const Dropdown = useAtom('Dropdown');
  const styles = useOrganismStyles('productCardFavouritesStylesCreator');

  const selectorID = composeTestID(testID, 'sizeSelector');
  // A disabled current size does not count here: the dropdown has to stay usable so that another
  // size can be picked.
  const disabled = isSoldOut || product.isLockedForPurchase;
  const size = currentSize?.attribute_name;
  // With size "34B" out of stock and the flag set, the dropdown shows "34B" with the stock label
  // beneath. Otherwise it shows the size label and "34B" joined by a space; without a current
  // size, `trim` removes the space that `join` leaves behind.
  const wording =
    currentSize?.disabled && !disabled && isOutofStockShowonDropdown
      ? { value: size, subValue: t('favourites.sizeOutOfStockLabel'), iconSize: 22 }
      : { value: [t('favourites.size'), size].join(' ').trim(), iconSize: 16 };

  return (
    <View testID={selectorID} style={styles.action}>
      <Dropdown
        testID={composeTestID(selectorID, 'favouritesItemDropdown')}
        type="S"
        disabled={disabled}
        onPress={onSizePress}
        {...wording}
      />
    </View>
  );
}

export function FavoriteCardActionButtons({
  loading,
  onMoveToBagPress,
  ...card
}: ActionButtonsProps): ReactNode {
  const { t } = useLocale();
  const Button = useAtom('Button');
  const styles = useOrganismStyles('productCardFavouritesStylesCreator');
  const { product, currentSize, isSoldOut, testID } = card;

  // Without a size choice the button has the row to itself. A missing current size does not
  // disable it, since the card answers such a press by opening the size selector.
  return (
    <View style={styles.actions}>
      {product.sizeItems.length > 0 && !isSizeless(product) && (
        <ProductCardFavouritesSizeSelector {...card} />
      )}
      <View style={styles.action}>
        <Button
          testID={composeTestID(testID, 'moveToBagButton')}
          size="small"
          text={t('favourites.moveToBag')}
          containerStyle={styles.moveToBagButton}
          textStyle={styles.moveToBagText}
          disabled={isSoldOut || currentSize?.disabled || product.isLockedForPurchase}
          loading={loading}
          onPress={onMoveToBagPress}
        />
      </View>
    </View>
  );
}
