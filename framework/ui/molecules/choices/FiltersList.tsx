/*
 * Draws options as a horizontally scrolling row of chips, either plain or with an image.
 * `useCenteredChip` takes the position of the first selected option and the number of drawn chips,
 * and gives back props for the scroll view and a callback for each chip's layout. The list holds
 * no selection: presses go to `onOptionPress`, and the owner passes changed options back.
 */
import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { CATEGORY_ID_DELIMITER } from '@framework/core/constants/catalogue';
import { useAtom, useMoleculeStyles } from '@framework/core/registry';
import { decodeHTMLEntities } from '@framework/core/utils/decodeHTMLEntities';
import { ScrollView } from '@framework/platform/scroll/ScrollView';

import { composeTestID } from '../../utils/composeTestID';
import { memoGeneric } from '../../utils/memoGeneric';
import { useCenteredChip } from './useCenteredChip';

export interface FilterChipOption {
  id: string | number;
  /**
   * Without a title the option draws no chip, yet it still counts in the indexes of the others.
   */
  title?: string;
  selected?: boolean;
  type?: string;
  level?: number;
  imageURI?: string;
}

export interface FiltersListProps<Option extends FilterChipOption> {
  options: readonly Option[];
  /**
   * The index is the position in `options`, not among the drawn chips.
   */
  onOptionPress?: (option: Option, index: number) => void;
  type?: 'action' | 'image';
  chipsNumberOfLines?: number;
  alwaysBounceHorizontal?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  categoryItemContainerStyle?: StyleProp<ViewStyle>;
  chipsWrapperStyle?: StyleProp<ViewStyle>;
  chipsImageContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Decides whether a selected chip can offer deletion. A `categoryOption` qualifies only at level
 * 1, so one at level 2 does not, while options of other types qualify at any level. An unselected
 * option never does.
 */
export const isRemovable = ({ selected, type, level }: FilterChipOption) =>
  selected && (type !== 'categoryOption' || level === 1);

export const FiltersList = memoGeneric(function FiltersList<Option extends FilterChipOption>(
  props: FiltersListProps<Option>,
): ReactNode {
  const { options, onOptionPress, type = 'action', testID = 'filterList' } = props;
  const Chips = useAtom('Chips');
  const styles = useMoleculeStyles('filtersListStylesCreator');
  // The index runs over all options, as the one sent to `onChipLayout` does, but the count covers
  // only those with a title, since the others report no layout. For an untitled option, then A,
  // then a selected B, these are 2 and 2. With nothing selected the index is -1.
  const { rowProps, onChipLayout } = useCenteredChip(
    options.findIndex((option) => option.selected),
    options.filter((option) => option.title).length,
  );
  const isAction = type === 'action';

  // The delimiter is replaced before HTML entities are decoded, so a character that only appears
  // through decoding is not mistaken for it.
  function renderChip(option: Option, index: number) {
    if (!option.title) return null;
    // Pressing the chip and deleting it call the same handler, so the owner cannot tell them apart
    // and has to treat both as a press on that option.
    const onPress = () => onOptionPress?.(option, index);
    return (
      <View
        key={option.id}
        style={[
          isAction ? styles.categoryItemContainerAction : styles.categoryItemContainerImage,
          props.categoryItemContainerStyle,
        ]}
        onLayout={(event) => onChipLayout(index, event)}
      >
        <Chips
          testID={composeTestID(testID, `chips${option.id}`)}
          type={type}
          title={decodeHTMLEntities(option.title.replace(CATEGORY_ID_DELIMITER, ' '))}
          size={isAction ? 'M' : undefined}
          source={isAction ? undefined : { uri: option.imageURI }}
          isSelected={option.selected}
          numberOfLines={props.chipsNumberOfLines}
          wrapperStyle={props.chipsWrapperStyle}
          chipsImageContainerStyle={props.chipsImageContainerStyle}
          onPress={onPress}
          onDeleteChips={isAction && isRemovable(option) ? onPress : undefined}
        />
      </View>
    );
  }

  return (
    <ScrollView
      {...rowProps}
      testID={testID}
      horizontal
      showsHorizontalScrollIndicator={false}
      alwaysBounceHorizontal={props.alwaysBounceHorizontal}
      style={styles.container}
      contentContainerStyle={[styles.contentContainer, props.contentContainerStyle]}
    >
      {options.map(renderChip)}
    </ScrollView>
  );
});
