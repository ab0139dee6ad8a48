/*
 * Shows a titled list of delivery choices as radio rows, generic over what a choice carries. The
 * parent prepares the options and owns the selection: it passes the active code in and gets the
 * chosen item back. An active option may open extra content below its row.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { IS_NARROW_SCREEN } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import type { IconName } from '@framework/ui/theme/iconNames';
import { composeTestID } from '@framework/ui/utils/composeTestID';

/**
 * What one row shows, along with the item that is handed back when it is picked.
 */
export interface DeliveryOption<Item> {
  item: Item;
  /**
   * Identifies the row: it serves as React key, as part of the test ID and as the value compared
   * with activeItem, so it must be unique in the list.
   */
  code: string;
  title?: string;
  subTitle?: string;
  iconName: IconName;
  /**
   * Text at the row's end, styled as a price; an empty string leaves the place empty.
   */
  rightElement?: string;
  optionContent?: ReactNode;
}

interface DeliveryOptionsProps<Item> {
  title: string;
  data: readonly DeliveryOption<Item>[];
  /**
   * The code of the chosen option, not its item; null or undefined leaves each row unselected.
   */
  activeItem?: string | null;
  /**
   * Receives the option's whole item, so the parent has to derive the code for activeItem from it.
   */
  onSelectItem: (item: Item) => void;
  /**
   * Content appears when this is set and the option is active; left out, optionContent is not
   * shown even for the active row.
   */
  isOptionContentVisible?: boolean;
  /** Shown when there is nothing to choose from. */
  emptyMessage?: string;
  testID?: string;
}

/**
 * The item type is inferred from `data`, which keeps onSelectItem in step with it.
 */
export function DeliveryOptions<Item>({
  title,
  data,
  activeItem,
  onSelectItem,
  isOptionContentVisible,
  emptyMessage,
  testID = 'deliveryOptions',
}: DeliveryOptionsProps<Item>): ReactNode {
  const Divider = useAtom('Divider');
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');
  const Notification = useMolecule('Notification');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('deliveryOptionsStylesCreator');

  // An empty list without an emptyMessage leaves just the title and the divider.
  return (
    <View testID={testID}>
      <TextSectionTitle title={title} />
      <Divider />
      {data.length === 0 && !!emptyMessage && (
        <Notification type="warning" iconName="Warning" message={emptyMessage} />
      )}
      {data.map(({ code, rightElement, ...option }) => (
        <ListItem
          key={code}
          testID={composeTestID(testID, code)}
          type="radio"
          item={option.item}
          active={code === activeItem}
          title={option.title}
          titleStyle={styles.title}
          numberOfTitleLines={2}
          subtitle={
            <Text numberOfLines={IS_NARROW_SCREEN ? 4 : 2} style={styles.subTitle}>
              {option.subTitle}
            </Text>
          }
          renderLeftElement={<Icon name={option.iconName} size={24} />}
          renderRightElement={
            !!rightElement && (
              <Text numberOfLines={2} style={styles.price}>
                {rightElement}
              </Text>
            )
          }
          bottomElement={isOptionContentVisible && code === activeItem && option.optionContent}
          withDivider
          onPress={onSelectItem}
        />
      ))}
    </View>
  );
}
