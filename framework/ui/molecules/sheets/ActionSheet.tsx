/*
 * Shows a bottom menu with a scrolling list of actions and dividers around each of them. A press
 * on a row goes to the sheet's handler and then to the item's own; closing the menu afterwards is
 * left to those handlers.
 */
import { Fragment, type ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

import type { IconName } from '../../theme/iconNames';
import { composeTestID } from '../../utils/composeTestID';
import type { BottomMenuProps } from './BottomMenu';

export interface ActionItem<Id extends string = string> {
  /**
   * Doubles as the React key, so it must be unique within `items`. Test IDs follow the position
   * instead, counting from 1.
   */
  id: Id;
  text: string;
  icon?: IconName;
  onPress?: () => void;
}

export interface ActionSheetProps<Id extends string = string> {
  title?: string;
  description?: string;
  items: readonly ActionItem<Id>[];
  /**
   * Spread after the sheet's own props, so a key set here wins: `headerTitle` replaces `title`,
   * and a `menuContainerStyle` replaces the bottom padding instead of adding to it.
   */
  menuProps?: BottomMenuProps;
  onActionPress?: (id: Id) => void;
  testID?: string;
}

function ActionSheetItem<Id extends string>({
  item,
  onActionPress,
  testID,
}: { item: ActionItem<Id> } & Pick<ActionSheetProps<Id>, 'onActionPress' | 'testID'>): ReactNode {
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');

  // The sheet's handler runs before the item's, so an error thrown in the first keeps the second
  // from running.
  function onPress() {
    onActionPress?.(item.id);
    item.onPress?.();
  }

  return (
    <ListItem
      testID={testID}
      title={item.text}
      onPress={onPress}
      renderLeftElement={
        item.icon && <Icon name={item.icon} size={24} testID={composeTestID(testID, 'icon')} />
      }
    />
  );
}

export function ActionSheet<Id extends string>({
  title,
  description,
  items,
  menuProps,
  onActionPress,
  testID,
}: ActionSheetProps<Id>): ReactNode {
  const Divider = useAtom('Divider');
  const BottomMenu = useMolecule('BottomMenu');
  const styles = useMoleculeStyles('actionSheetStylesCreator');
  // An inset of 34 becomes a bottom padding of 34. An inset of 0 falls back to the theme's
  // padding, which keeps the last row off the edge.
  const { bottom } = useSafeAreaInsets();

  return (
    <BottomMenu
      testID={testID}
      headerTitle={title}
      headerDescription={description}
      menuHeaderTitleStyle={styles.menuHeaderTitleStyle}
      menuContainerStyle={bottom ? { paddingBottom: bottom } : styles.actionSheetPadding}
      {...menuProps}
    >
      <ScrollView bounces={false}>
        <Divider color="option1" />
        {items.map((item, index) => (
          <Fragment key={item.id}>
            <ActionSheetItem
              item={item}
              onActionPress={onActionPress}
              testID={composeTestID(testID, `item${index + 1}`)}
            />
            <Divider color="option1" />
          </Fragment>
        ))}
      </ScrollView>
    </BottomMenu>
  );
}
