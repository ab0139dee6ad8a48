import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import { useTheme } from '../../theme/useTheme';

export interface AutoCompleteItemProps<Item> {
  title: string;
  item?: Item;
  onPress?: (item: Item) => void;
  textToHighlight?: string;
  selected?: boolean;
  textStyle?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export function AutoCompleteItem<Item>({
  title,
  textToHighlight,
  selected,
  textStyle,
  highlightStyle,
  ...row
}: AutoCompleteItemProps<Item>): ReactNode {
  const Icon = useAtom('Icon');
  const TextWithHighlight = useAtom('TextWithHighlight');
  const ListItem = useMolecule('ListItem');
  const styles = useMoleculeStyles('autoCompleteItemStylesCreator');
  const { colors } = useTheme();

  return (
    <ListItem
      {...row}
      renderRightElement={selected && <Icon name="Checkmark" color={colors.icons.default} />}
    >
      {textToHighlight ? (
        <TextWithHighlight
          text={title}
          textToHighlight={textToHighlight}
          textStyle={[styles.title, textStyle]}
          highlightStyle={[styles.textHighlight, highlightStyle]}
        />
      ) : (
        <Text style={[styles.title, textStyle]}>{title}</Text>
      )}
    </ListItem>
  );
}
