/*
 * Shows a sheet of options, one pressable row per entry in data, and hands the pressed option to
 * the caller. The caller holds the selection: a press changes nothing here, and the rows are
 * restyled once a new selectedItem comes in.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';

import { useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { ChoiceSheet, type ChoiceSheetProps } from '@framework/ui/molecules/sheets/ChoiceSheet';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import type { ReviewFormOption } from '../model/types';

interface SelectorSheetItemProps {
  item: ReviewFormOption;
  isSelected: boolean;
  /**
   * Needs index > 0 where it is worked out: with no selection selectedIndex is -1, and -1 + 1 is
   * 0, so the first row would otherwise lose its top border.
   */
  isItemAfterSelected: boolean;
  onItemPress: (item: ReviewFormOption) => void;
  testID?: string;
}

function SelectorSheetItem({
  item,
  isSelected,
  testID,
  ...props
}: SelectorSheetItemProps): ReactNode {
  const styles = useOrganismStyles('selectorSheetStyleCreator');

  return (
    <Pressable
      testID={testID}
      role="button"
      aria-selected={isSelected}
      onPress={() => props.onItemPress(item)}
      style={[
        styles.row,
        isSelected && styles.selectedRow,
        props.isItemAfterSelected && styles.rowAfterSelected,
      ]}
    >
      <Text testID={composeTestID(testID, 'text')} style={styles.text}>
        {item.value}
      </Text>
    </Pressable>
  );
}

interface SelectorSheetProps extends ChoiceSheetProps {
  data: readonly ReviewFormOption[];
  selectedItem?: ReviewFormOption;
  onItemPress: (item: ReviewFormOption) => void;
}

export function SelectorSheet({
  data,
  selectedItem,
  onItemPress,
  ...sheet
}: SelectorSheetProps): ReactNode {
  // Compares ids, so another object with the same id still counts as selected. It is -1 when
  // nothing is selected or the option is not in data.
  const selectedIndex = data.findIndex(({ id }) => id === selectedItem?.id);

  return (
    <ChoiceSheet {...sheet}>
      {data.map((item, index) => (
        <SelectorSheetItem
          key={item.id}
          testID={composeTestID(sheet.testID, 'item')}
          item={item}
          isSelected={index === selectedIndex}
          isItemAfterSelected={index > 0 && index === selectedIndex + 1}
          onItemPress={onItemPress}
        />
      ))}
    </ChoiceSheet>
  );
}
