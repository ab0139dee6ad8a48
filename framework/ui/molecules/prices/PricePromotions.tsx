/*
 * Draws one line for each promotion of a price. A promotion with an id becomes a link that hands
 * the whole promotion to the navigation hook's opener; the others stay plain text.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { LINK_HIT_SLOP } from '@framework/core/constants/layout';
import { useHook, useMoleculeStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';

import { Text } from '../../atoms/Text';
import type { PricePromotion } from '../../hooks/usePromotionNavigation';

export interface PricePromotionsProps {
  promotions: readonly PricePromotion[];
  disabled?: boolean;
  testID?: string;
}

export function PricePromotions({
  promotions,
  disabled,
  testID = 'price_promotion',
}: PricePromotionsProps): ReactNode {
  const styles = useMoleculeStyles('priceStylesCreator');
  // The registry returns the hook itself, which is then called at once, here at the top level and
  // never inside the map.
  const openPromotion = useHook('usePromotionNavigation')();

  return promotions.map((promotion, index) => {
    // Falls back to the position when the id is null or undefined.
    const key = promotion.id ?? index;
    const label = (
      <Text
        key={key}
        style={[
          styles.promoLabel,
          disabled && styles.textDisable,
          !promotion.id && styles.promoLine,
        ]}
      >
        {decodeHTMLEntities(promotion.label ?? '')}
      </Text>
    );
    // An id of 0 also ends here as plain text, which then carries the line style that the
    // Pressable otherwise has.
    if (!promotion.id) return label;
    return (
      <Pressable
        key={key}
        testID={`${testID}-${index}`}
        role="link"
        hitSlop={LINK_HIT_SLOP}
        style={styles.promoLine}
        onPress={() => openPromotion(promotion)}
      >
        {label}
      </Pressable>
    );
  });
}
