/*
 * Renders one suggestion as a list row, with matching text highlighted on request and a checkmark
 * at the end when it is selected. Only the title's look is decided here; the remaining props, such
 * as `item`, `onPress` and `testID`, pass through `row` to `ListItem`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { useAtom, useMolecule, useMoleculeStyles } from '@framework/core/registry';

import { Text } from '../../atoms/Text';
import type { TextWithHighlightProps } from '../../atoms/texts/TextWithHighlight';
import { useTheme } from '../../theme/useTheme';
import { memoGeneric } from '../../utils/memoGeneric';

export interface AutoCompleteItemProps<Item> {
  title: string;
  item?: Item;
  /**
   * Takes the same type as `item`, so the handler gets typed data back.
   */
  onPress?: (item: Item) => void;
  textToHighlight?: string;
  highlightMatch?: TextWithHighlightProps['highlightMatch'];
  selected?: boolean;
  textStyle?: StyleProp<TextStyle>;
  highlightStyle?: StyleProp<TextStyle>;
  testID?: string;
}

export const AutoCompleteItem = memoGeneric(function AutoCompleteItem<Item>({
  title,
  textToHighlight,
  highlightMatch,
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

  // Either a text or a matcher is enough for the highlighting variant. An empty `textToHighlight`
  // without a matcher falls back to plain text, and both variants share the same title styles, so
  // a row keeps its look while the query comes and goes.
  return (
    <ListItem
      {...row}
      renderRightElement={selected && <Icon name="Checkmark" color={colors.icons.default} />}
    >
      {textToHighlight || highlightMatch ? (
        <TextWithHighlight
          text={title}
          textToHighlight={textToHighlight}
          highlightMatch={highlightMatch}
          textStyle={[styles.title, textStyle]}
          highlightStyle={[styles.textHighlight, highlightStyle]}
        />
      ) : (
        <Text style={[styles.title, textStyle]}>{title}</Text>
      )}
    </ListItem>
  );
});
