/*
 * Turns a list of entries into one `ListItem` each, with an optional icon at either side. It
 * returns the bare array without a wrapper, so the parent decides how the rows are laid out. A
 * title is either a plain string or a series of spans, each with its own style and test ID.
 */
import { memo, type ReactNode } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import type { IconName } from '../../theme/iconNames';
import { useTheme } from '../../theme/useTheme';
import { composeTestID } from '../../utils/composeTestID';

export interface ListItemsSpan {
  subText: ReactNode;
  style?: StyleProp<TextStyle>;
  testID?: string;
}

export interface ListItemsEntry {
  text: string | readonly ListItemsSpan[];
  icon?: IconName;
  /**
   * Undefined and 0 both give the default of 16.
   */
  iconSize?: number;
  iconTestID?: string;
  /**
   * Left out, the icon goes to the left. One side gets the element and the other a falsy value, so
   * the icon is never drawn twice.
   */
  isIconRight?: boolean;
  styleContainer?: StyleProp<ViewStyle>;
}

export interface ListItemsProps {
  list: readonly ListItemsEntry[];
  testID?: string;
}

export const ListItems = memo(function ListItems({
  list,
  testID = 'listItems',
}: ListItemsProps): ReactNode {
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('checkListStylesCreator');
  const { colors } = useTheme();

  // Entries carry no ID, so their position is the key and part of the test ID. After an insertion
  // at the top, React matches the rows by position, and the test IDs of the later rows move up by
  // one.
  return list.map(({ text, icon, iconSize, iconTestID, isIconRight, styleContainer }, index) => {
    const iconElement = icon && (
      <Icon
        name={icon}
        size={iconSize || 16}
        color={colors.icons.default}
        style={styles.icon}
        testID={iconTestID}
      />
    );
    // `subText` is taken out of each span and the rest is spread onto `Text`, so a field added to
    // `ListItemsSpan` reaches `Text` as a prop. The entry's `styleContainer` comes last and wins
    // over the shared row style.
    return (
      <ListItem
        key={index}
        testID={composeTestID(testID, `listItem${index}`)}
        title={
          typeof text === 'string'
            ? text
            : text.map(({ subText, ...span }, position) => (
                <Text key={position} {...span}>
                  {subText}
                </Text>
              ))
        }
        titleStyle={styles.listItemText}
        renderLeftElement={!isIconRight && iconElement}
        renderRightElement={isIconRight && iconElement}
        leftElementStyle={styles.listItemleftElement}
        containerStyle={[styles.listItemcontainer, styleContainer]}
      />
    );
  });
});
