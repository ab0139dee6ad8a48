/*
 * Builds three simple rows from one small set of props: a standard row with optional dividers, a
 * quantity row and a bottom-sheet row. Each takes out the props that it handles itself and passes
 * the remaining text props on to ListItemText. The two pressable rows bind their item to the
 * handler through `withItem`, whereas the quantity row reports the number that its stepper hands
 * back.
 */
import { memo, type ReactNode } from 'react';
import { Pressable, View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import { memoGeneric } from '../../utils/memoGeneric';
import { ListItemText } from './ListItemText';
import { withItem, type BaseListItemProps } from './types';

type PlainRowProps<Item> = Pick<
  BaseListItemProps<Item>,
  | 'testID'
  | 'item'
  | 'title'
  | 'subtitle'
  | 'titleLabel'
  | 'onPress'
  | 'disabled'
  | 'renderLeftElement'
>;

export interface ListItemStandardProps<Item> extends PlainRowProps<Item> {
  withTopDivider?: boolean;
  withBottomDivider?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
}

export const ListItemStandard = memoGeneric(function ListItemStandard<Item>({
  testID,
  item,
  onPress,
  disabled,
  renderLeftElement,
  withTopDivider,
  withBottomDivider,
  containerStyle,
  ...text
}: ListItemStandardProps<Item>): ReactNode {
  const Divider = useAtom('Divider');
  const styles = useMoleculeStyles('listItemStylesCreator');

  // Without `onPress` the row has no button role and is disabled, even when `disabled` is false.
  // The dividers stand outside the View that takes `containerStyle`, so a caller's padding does
  // not move them. The text gets its container style only beside a left element.
  return (
    <Pressable
      testID={testID}
      role={onPress && 'button'}
      disabled={disabled || !onPress}
      style={styles.listItemContainerButton}
      onPress={withItem(onPress, item)}
    >
      {withTopDivider && <Divider />}
      <View style={[styles.listItemContainer, containerStyle]}>
        {renderLeftElement}
        <ListItemText
          {...text}
          testID={testID}
          titleContainerStyle={!!renderLeftElement && styles.listItemTextContainer}
        />
      </View>
      {withBottomDivider && <Divider />}
    </Pressable>
  );
});

/** `item` is the quantity, and `onPress` receives the new one from the stepper. */
export interface ListItemQuantitySelectorProps extends PlainRowProps<number> {
  /**
   * Required here, though optional in the shared props, because the stepper shows it as its value.
   */
  item: number;
}

export const ListItemQuantitySelector = memo(function ListItemQuantitySelector({
  testID,
  item,
  onPress,
  disabled,
  renderLeftElement,
  ...text
}: ListItemQuantitySelectorProps): ReactNode {
  const QuantitySelectorStepper = useAtom('QuantitySelectorStepper');
  const styles = useMoleculeStyles('listItemStylesCreator');

  // The row itself is not pressable. If `item` is 2 and the stepper reports 3, `onPress` receives
  // 3; while `disabled` is set, the change is dropped before it gets there.
  return (
    <View testID={testID} style={styles.listItemContainer}>
      {renderLeftElement}
      <ListItemText {...text} testID={testID} titleContainerStyle={styles.listItemTextContainer} />
      <QuantitySelectorStepper
        testID={testID}
        value={item}
        onChange={(quantity) => !disabled && onPress?.(quantity)}
      />
    </View>
  );
});

export interface ListItemBottomSheetProps<Item> extends Omit<PlainRowProps<Item>, 'subtitle'> {
  centerContent?: boolean;
  /** Shown alone, in place of the title and the left element. */
  label?: string;
}

export const ListItemBottomSheet = memoGeneric(function ListItemBottomSheet<Item>({
  testID,
  item,
  onPress,
  disabled,
  renderLeftElement,
  centerContent,
  label,
  ...text
}: ListItemBottomSheetProps<Item>): ReactNode {
  const styles = useMoleculeStyles('listItemStylesCreator');

  // An empty `label` counts as none, so the title and the left element show. As in the standard
  // row, a missing `onPress` disables the press.
  return (
    <Pressable
      testID={testID}
      role={onPress && 'button'}
      disabled={disabled || !onPress}
      style={[styles.listItemContainer, centerContent && styles.centerContent]}
      onPress={withItem(onPress, item)}
    >
      {label ? (
        <Text style={styles.titleWithoutSubtitle}>{label}</Text>
      ) : (
        <>
          {renderLeftElement}
          <ListItemText
            {...text}
            testID={testID}
            titleContainerStyle={styles.listItemTextContainer}
          />
        </>
      )}
    </Pressable>
  );
});
