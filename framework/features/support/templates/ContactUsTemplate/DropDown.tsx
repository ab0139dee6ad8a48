/*
 * Draws a labelled field and, while open, a list of radio rows beneath it. It keeps no state: the
 * parent says whether it is open and which value is chosen, and learns of presses through the
 * callbacks.
 */
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';

import { useAtom, useTemplateStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import type { ListOption } from '@framework/ui/utils/getFormattedlistOptions';

interface DropDownProps {
  label: string;
  items: ListOption[];
  /**
   * Compared with the values of the items and not with their labels.
   */
  value: string;
  isOpen: boolean;
  onToggle: () => void;
  onChoose: (value: string) => void;
  /** Tells where the field lies in the page once its list is there. */
  onUnfold: (top: number) => void;
  testID: string;
}

/** The list unfolds within the page, so that the page's own scrolling reaches all of it. */
export function DropDown({
  label,
  items,
  value,
  isOpen,
  onToggle,
  onChoose,
  onUnfold,
  testID,
}: DropDownProps): ReactNode {
  const Field = useAtom('Dropdown');
  const Icon = useAtom('Icon');
  const styles = useTemplateStyles('contactUsStylesCreator');
  // Undefined if no item has this value; the field then gets no text and no row is checked.
  const chosen = items.find((item) => item.value === value);

  // Unfolding changes the view's height, which fires onLayout; the isOpen test keeps layouts of a
  // closed field from scrolling the page. The y is relative to the direct parent, so it fits as a
  // scroll position while that parent is the scrolled content.
  return (
    <View onLayout={({ nativeEvent }) => isOpen && onUnfold(nativeEvent.layout.y)}>
      <Field
        testID={testID}
        label={label}
        labelWithStar
        value={chosen?.label}
        isOpen={isOpen}
        boxStyle={[styles.dropDownStyle, isOpen && styles.openDropDownStyle]}
        onPress={onToggle}
      />
      {isOpen && (
        <View role="radiogroup" aria-label={label} style={styles.dropDownContainerStyle}>
          {items.map((item, index) => (
            <Pressable
              key={item.value}
              role="radio"
              aria-checked={item === chosen}
              style={[styles.dropDownlistItemContainerStyle, index > 0 && styles.separated]}
              onPress={() => onChoose(item.value)}
            >
              <Text style={styles.option}>{item.label}</Text>
              {item === chosen && <Icon name="Checkmark" />}
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}
