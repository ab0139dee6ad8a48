/*
 * Draws a title, a selectable list and a save button, one below the other. The caller owns the
 * selection and decides when saving is possible.
 */
import type { ComponentProps } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import { useMolecule } from '@framework/core/registry';
import {
  SelectionList,
  type SelectionProps,
} from '@framework/features/localisation/shared/SelectionList';

export interface RegionPickerProps extends SelectionProps {
  title: string;
  onSavePress: () => void;
  buttonTitle: string;
  buttonTestID: string;
  isButtonDisabled: boolean;
}

/**
 * Also accepts whatever SelectionList takes, such as a divider or test IDs for rows, which goes to
 * the list untouched.
 */
type Props = RegionPickerProps &
  ComponentProps<typeof SelectionList> & { style: StyleProp<ViewStyle> };

/** The layout that the language and the country settings share. */
export function RegionPicker({
  title,
  onSavePress,
  buttonTitle,
  buttonTestID,
  isButtonDisabled,
  style,
  ...selection
}: Props) {
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const BottomBar = useMolecule('BottomBar');

  // The title needs applyRTL as well, so it is read from the list's props rather than taken out of
  // them.
  return (
    <View style={style}>
      <TextSectionTitle title={title} applyRTL={selection.applyRTL} testID="sectionTitle" />
      <View style={styles.list}>
        <SelectionList {...selection} />
      </View>
      <BottomBar
        primaryButtonProps={{
          text: buttonTitle,
          onPress: onSavePress,
          testID: buttonTestID,
          disabled: isButtonDisabled,
        }}
      />
    </View>
  );
}

/**
 * The list takes the height left between the title and the bottom bar.
 */
const styles = StyleSheet.create({ list: { flex: 1 } });
