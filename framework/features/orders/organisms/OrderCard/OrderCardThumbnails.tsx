/*
 * Shows the first few items of an order as a row of equal cells, with a count laid over the last
 * cell when items are left over. It borrows the order card's style sheet and has none of its own.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useMolecule, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { OrderThumbnail } from '../../model/orderItems';

/**
 * Goes with the 25% cell width in the styles. Six items give four cells with "+2" on the one at
 * index 3; exactly four items give no overlay.
 */
const SHOWN = 4;

interface OrderCardThumbnailsProps {
  /**
   * Each id must be unique in the array, as it is the React key of its cell.
   */
  items: OrderThumbnail[];
  isSquareImage?: boolean;
  testID: string;
}

/** The last thumbnail counts the items that got none. */
export const OrderCardThumbnails = memo(function OrderCardThumbnails({
  items,
  isSquareImage,
  testID,
}: OrderCardThumbnailsProps): ReactNode {
  const ImageContainer = useMolecule('ImageContainer');
  const styles = useOrganismStyles('orderCardStylesCreator');

  return (
    <View style={styles.thumbnails}>
      {items.slice(0, SHOWN).map(({ id, source }, index) => (
        <View key={id} testID={composeTestID(testID, `productItem${id}`)} style={styles.cell}>
          <View style={isSquareImage ? styles.square : styles.portrait}>
            <ImageContainer source={source} resizeMode="cover" />
            {index === SHOWN - 1 && items.length > SHOWN && (
              <View style={styles.overlay}>
                <Text numberOfLines={1} style={styles.count}>{`+${items.length - SHOWN}`}</Text>
              </View>
            )}
          </View>
        </View>
      ))}
    </View>
  );
});
