/*
 * Lists quantities in a choice sheet and reports the pressed one through `onItemPress`. Nothing is
 * stored here: the highlighted row follows from the `selectedQuantity` the caller passes back in.
 */
import { memo, type ReactNode } from 'react';
import { Pressable } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { ChoiceSheet, type ChoiceSheetProps } from '@framework/ui/molecules/sheets/ChoiceSheet';
import { composeTestID } from '@framework/ui/utils/composeTestID';

interface ChoiceProps {
  selectedQuantity?: number;
  onItemPress: (quantity: number) => void;
  testID?: string;
}

export interface ProductQuantitySelectorSheetProps extends ChoiceProps, ChoiceSheetProps {
  data: readonly number[];
}

/**
 * The borders go by quantity, not by position, so they rely on a list that starts at 1 and rises
 * by one. With 3 selected, row 2 drops its bottom border because row 3 draws a top border in the
 * selected colour. `selectedRow` comes last so that its colours win.
 */
function ProductQuantitySelectorSheetItem({
  itemQuantity,
  selectedQuantity,
  onItemPress,
  testID,
}: ChoiceProps & { itemQuantity: number }): ReactNode {
  const styles = useOrganismStyles('productQuantitySelectorSheetStyleCreator');
  const isSelected = itemQuantity === selectedQuantity;

  return (
    <Pressable
      testID={testID}
      role="button"
      aria-selected={isSelected}
      onPress={() => onItemPress(itemQuantity)}
      style={[
        styles.row,
        itemQuantity === 1 && styles.firstRow,
        itemQuantity + 1 === selectedQuantity && styles.rowAboveSelected,
        isSelected && styles.selectedRow,
      ]}
    >
      <Text style={styles.quantity}>{itemQuantity}</Text>
    </Pressable>
  );
}

/**
 * Quantities serve as keys and must not repeat. Test ids count positions from 1 instead, so the
 * quantities 2 and 4 would get `item1` and `item2`.
 */
export const ProductQuantitySelectorSheet = memo(function ProductQuantitySelectorSheet({
  data,
  selectedQuantity,
  onItemPress,
  ...sheet
}: ProductQuantitySelectorSheetProps): ReactNode {
  return (
    <ChoiceSheet {...sheet}>
      {data.map((quantity, index) => (
        <ProductQuantitySelectorSheetItem
          key={quantity}
          testID={composeTestID(sheet.testID, `item${index + 1}`)}
          itemQuantity={quantity}
          selectedQuantity={selectedQuantity}
          onItemPress={onItemPress}
        />
      ))}
    </ChoiceSheet>
  );
});
