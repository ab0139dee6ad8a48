/*
 * Draws one line of the grouped bag, with the divider before it, the card that can be swiped to
 * remove it and the promotion notice after it. The card and the swipe button share one remove
 * callback, and other presses go to the handlers from the list. Free gifts follow stricter rules:
 * they cannot be swiped away or opened, and they give way to a loader while prices load.
 */
import { memo, useCallback, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganism, useOrganismStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { useLocale } from '@framework/services/hooks';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { CartItem } from '../../model/types';
import type { LineProps } from './types';

interface Props extends LineProps {
  line: CartItem;
  /** Its place in its section. */
  index: number;
  /**
   * Only permits the notice; the line needs a dynamicPromotion of its own as well.
   */
  showsPromotion: boolean;
}

/**
 * Shared by both kinds of list and by the section titles, so its side padding is the same
 * everywhere.
 */
export function LineDivider(): ReactNode {
  const Divider = useAtom('Divider');
  return (
    <View style={useOrganismStyles('filledShoppingCartStylesCreator').dividerWrapper}>
      <Divider />
    </View>
  );
}

/**
 * The memo compares props one by one, so it spares a render only while the list passes the same
 * line object and the same handlers.
 */
export const Line = memo(function Line({
  line,
  index,
  onDeletePress,
  testID,
  ...props
}: Props): ReactNode {
  const { t } = useLocale();
  const ButtonSwipe = useAtom('ButtonSwipe');
  const SizedLoader = useAtom('SizedLoader');
  const Notification = useMolecule('Notification');
  const ProductCardCart = useOrganism('ProductCardCart');
  const styles = useOrganismStyles('filledShoppingCartStylesCreator');

  const { itemId, name, freeGift, dynamicPromotion: promotion } = line;
  // Binds the ID and name of this line, so the swipe button and the card can call it without
  // knowing them. It stays the same function until one of the three changes, and does nothing when
  // no handler was given.
  const remove = useCallback(() => onDeletePress?.(itemId, name), [onDeletePress, itemId, name]);

  // The placeholder is 20 high for a gift and 124 for other lines. The divider is left out for the
  // first line of a section and for a line with a promotion. A simple product gets no colour and
  // size selector, even where the list enables it. An empty linkLabel falls back to the translated
  // text, which is why the test is on truth and not on null.
  return (
    <SizedLoader
      width="100%"
      initialHeight={freeGift ? 20 : 124}
      preventHeightChange
      isLoading={freeGift && props.isPriceLoading}
    >
      {index > 0 && !promotion && <LineDivider />}
      <ButtonSwipe
        testID={composeTestID(testID, 'buttonSwipe')}
        iconName="Trash"
        title={t('button.remove')}
        disabled={freeGift}
        onPress={remove}
      >
        <ProductCardCart
          testID={composeTestID(testID, `productCardCart-${index}`)}
          product={line}
          isSizeColorSelectorEnabled={
            props.isSizeColorSelectorEnabled && line.productType !== 'simple'
          }
          onCardPress={freeGift ? undefined : props.onCardPress}
          onQuantityPress={props.onQuantityPress}
          onColorAndSizePress={props.onColorAndSizePress}
          onAddToFavoritesPress={props.onMoveToFavouritesPress}
          onDeletePress={remove}
        />
      </ButtonSwipe>
      {promotion && props.showsPromotion && (
        <View style={styles.notificationWrapper}>
          <Notification
            testID={composeTestID(testID, `promoNotification_${itemId}`)}
            type="informational"
            iconName="Gift"
            message={decodeHTMLEntities(promotion.label)}
            actionName={promotion.linkLabel || t('shopping_cart.addMore')}
            onActionPress={() => props.onPromotionPress?.(promotion.promoInfo)}
          />
        </View>
      )}
    </SizedLoader>
  );
});
