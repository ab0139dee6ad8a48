/*
 * Lists a product's promotions, one line each. ProductPromotions passes every entry to
 * ProductPromotionsItem, which decodes the label and shows it as a link or as plain text. Without
 * promotions nothing is rendered.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { LINK_HIT_SLOP } from '@framework/core/constants/layout';
import { useAtomStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';

import { composeTestID } from '../../utils/composeTestID';
import { Text } from '../Text';

export interface PromotionLine {
  id?: string | number;
  label?: string;
}

/**
 * The type parameter keeps the caller's own promotion type, so the callback gets back the full
 * object and not just an id and a label.
 */
export interface ProductPromotionsProps<Promotion extends PromotionLine> {
  promotions?: readonly Promotion[];
  onPromotionPress?: (promotion: Promotion) => void;
  testID?: string;
}

interface ProductPromotionsItemProps<Promotion extends PromotionLine> extends Omit<
  ProductPromotionsProps<Promotion>,
  'promotions'
> {
  promotion: Promotion;
}

function ProductPromotionsItem<Promotion extends PromotionLine>({
  promotion,
  onPromotionPress,
  testID,
}: ProductPromotionsItemProps<Promotion>): ReactNode {
  const styles = useAtomStyles('productPromotionsStylesCreator');

  const label = (
    <Text testID={composeTestID(testID, 'label')} style={styles.promoLabel}>
      {decodeHTMLEntities(promotion.label ?? '')}
    </Text>
  );

  // A promotion without an id has no products of its own: its link would list the whole shop.
  if (!onPromotionPress || !promotion.id) return <View testID={testID}>{label}</View>;
  // Reached only with both a handler and a truthy id, so an id of 0 stays plain text.
  return (
    <Pressable
      testID={testID}
      role="link"
      hitSlop={LINK_HIT_SLOP}
      style={styles.link}
      onPress={() => onPromotionPress(promotion)}
    >
      {label}
    </Pressable>
  );
}

export function ProductPromotions<Promotion extends PromotionLine>({
  promotions,
  onPromotionPress,
  testID,
}: ProductPromotionsProps<Promotion>): ReactNode {
  // Keys fall back to the label, so entries without an id need distinct labels. Test IDs count
  // from 1: the first ends in item1.
  return promotions?.map((promotion, index) => (
    <ProductPromotionsItem
      key={promotion.id ?? promotion.label}
      testID={composeTestID(testID, `item${index + 1}`)}
      promotion={promotion}
      onPromotionPress={onPromotionPress}
    />
  ));
}
