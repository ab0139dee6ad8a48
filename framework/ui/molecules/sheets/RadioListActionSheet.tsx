/*
 * Shows a bottom menu with a scrolling list in which the selected entry is marked. The caller
 * holds the selection: a press only reports the entry, and the mark moves once a new
 * `selectedItem` is passed in. The menu takes up to 80% of the screen height unless
 * `bottomMenuProps` says otherwise.
 */
import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { SCREEN_HEIGHT, PRESS_AREA } from '@framework/core/constants/layout';
import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

import { Text } from '../../atoms/Text';
import { composeTestID } from '../../utils/composeTestID';
import type { BottomMenuProps } from './BottomMenu';

export interface RadioListEntry {
  /**
   * Serves as the React key and decides the selection, so it must be unique within `data`. The
   * comparison is strict: the number 1 doesn't match the string '1'.
   */
  id: string | number;
  value: string;
}

export interface RadioListActionSheetProps<Entry extends RadioListEntry> {
  data: readonly Entry[];
  /**
   * Only the `id` is compared, so it needn't be the same object as the entry. With `null`, or an
   * id that isn't in `data`, no row is marked.
   */
  selectedItem?: Pick<RadioListEntry, 'id'> | null;
  /**
   * Gets the whole entry, with any fields the caller's type adds. It is called for the selected
   * entry too.
   */
  onItemPress: (entry: Entry) => void;
  headerTitle?: string;
  bottomMenuDescriptionTitle?: string;
  bottomMenuDescriptionText?: string;
  bottomMenuCrossSize?: number;
  /**
   * Spread last, so a value here wins over the header props above.
   */
  bottomMenuProps?: BottomMenuProps;
  testID?: string;
}

export function RadioListActionSheet<Entry extends RadioListEntry>({
  data,
  selectedItem,
  onItemPress,
  headerTitle,
  bottomMenuDescriptionTitle,
  bottomMenuDescriptionText,
  bottomMenuCrossSize,
  bottomMenuProps,
  testID,
}: RadioListActionSheetProps<Entry>): ReactNode {
  const RadioButton = useAtom('RadioButton');
  const BottomMenu = useMolecule('BottomMenu');
  const styles = useMoleculeStyles('radioListActionSheetStylesCreator');
  const { bottom } = useSafeAreaInsets();
  // The rows share this test ID, so a test has to tell them apart by position or text.
  const itemTestID = composeTestID(testID, 'item');

  function renderEntry(entry: Entry) {
    const isSelected = entry.id === selectedItem?.id;
    // Given to both the row and its radio button, so a press on either reports the same entry.
    const onPress = () => onItemPress(entry);
    return (
      <Pressable
        key={entry.id}
        {...PRESS_AREA}
        testID={itemTestID}
        style={styles.item}
        onPress={onPress}
      >
        <RadioButton
          active={isSelected}
          accessibilityLabel={entry.value}
          onPress={onPress}
          testID={composeTestID(itemTestID, 'radioButton')}
        />
        <Text testID={composeTestID(itemTestID, 'text')} style={styles.text}>
          {entry.value}
        </Text>
      </Pressable>
    );
  }

  return (
    <BottomMenu
      testID={testID}
      headerTitle={headerTitle}
      crossSize={bottomMenuCrossSize}
      descriptionTitle={bottomMenuDescriptionTitle}
      descriptionText={bottomMenuDescriptionText}
      unsafe_dynamicContentHeightFix
      maxHeight={SCREEN_HEIGHT * 0.8}
      {...bottomMenuProps}
    >
      <ScrollView
        testID={composeTestID(testID, 'list')}
        style={{ marginBottom: bottom }}
        contentContainerStyle={styles.list}
      >
        {data.map(renderEntry)}
      </ScrollView>
    </BottomMenu>
  );
}
