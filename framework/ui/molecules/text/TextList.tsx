/*
 * Draws texts in rows, each led by an icon, a dot or its number. One list type and one text size
 * hold for the whole list, while the icon itself is chosen per entry.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAtom, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import type { IconName } from '../../theme/iconNames';

export interface TextListEntry {
  text: string;
  /**
   * Read only when the list type is 'icon'; an entry without it then gets no marker, and its text
   * moves to the start of the row.
   */
  iconName?: IconName;
  textTestID?: string;
  containerTestID?: string;
}

export interface TextListProps {
  items: readonly TextListEntry[];
  listType?: 'icon' | 'dot' | 'number';
  textSize?: 'normal' | 'small';
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Counted into the marker widths together with the icon margins in the styles, so change them
 * together.
 */
const ICON_SIZES = { normal: 13, small: 11 };

export function TextList({
  items,
  listType = 'number',
  textSize = 'normal',
  containerStyle,
  testID,
}: TextListProps): ReactNode {
  const Icon = useAtom('Icon');
  const styles = useMoleculeStyles('textListStylesCreator');
  // Styles are looked up by name from the size, so a new text size needs its own Text, Icon and
  // Dot styles as well as an icon size.
  const textStyle = styles[`${textSize}Text`];

  function renderMarker({ iconName, textTestID = 'item' }: TextListEntry, index: number) {
    // The index in the id starts at 0 but the visible number at 1: the third entry of a numbered
    // list without a textTestID shows '3.' under 'number_item_2'.
    const markerTestID = `${listType}_${textTestID}_${index}`;
    switch (listType) {
      case 'icon':
        return (
          iconName && (
            <Icon
              testID={markerTestID}
              name={iconName}
              size={ICON_SIZES[textSize]}
              style={[styles.icon, styles[`${textSize}Icon`]]}
            />
          )
        );
      case 'dot':
        return <View testID={markerTestID} style={[styles.dot, styles[`${textSize}Dot`]]} />;
      default:
        return (
          <Text testID={markerTestID} style={[textStyle, styles.number]}>{`${index + 1}.`}</Text>
        );
    }
  }

  return (
    <View testID={testID} style={[styles.container, containerStyle]}>
      {items.map((entry, index) => (
        <View
          key={`${entry.text}${index}`}
          testID={entry.containerTestID}
          style={[styles.row, containerStyle]}
        >
          {renderMarker(entry, index)}
          <Text testID={entry.textTestID} style={[textStyle, styles.text]}>
            {entry.text}
          </Text>
        </View>
      ))}
    </View>
  );
}
