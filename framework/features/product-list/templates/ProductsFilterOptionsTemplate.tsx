/*
 * Draws the options of one filter as a list with the button footer below it. A single-choice
 * filter gets radio rows and a multiple-choice one gets rows with a tick; both share the same
 * title, count and press handler. Selection is read from each option and kept nowhere here, so a
 * press shows only after the caller passes in new options.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { SORT_BY_ID } from '@framework/features/catalogue/model/filters';
import { useTheme } from '@framework/ui/theme/useTheme';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { OptionRow, ProductFilter } from '../model/types';
import { FiltersFooter, type FiltersButtonProps } from './FiltersFooter';

interface ProductsFilterOptionsTemplateProps extends FiltersButtonProps {
  filter: ProductFilter;
  options: OptionRow[];
  onOptionPress: (option: OptionRow) => void;
  showListBottomDivider?: boolean;
}

export function ProductsFilterOptionsTemplate({
  filter,
  options,
  onOptionPress,
  showListBottomDivider = true,
  ...button
}: ProductsFilterOptionsTemplateProps): ReactNode {
  const Divider = useAtom('Divider');
  const Icon = useAtom('Icon');
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('productsSpecificFilterStylesCreator');
  const { colors } = useTheme();

  function renderOption(option: OptionRow) {
    // Tested against undefined, so a count of 0 still shows as "(0)". Sort options get no count,
    // whatever their productCount holds.
    const hasCount = filter.id !== SORT_BY_ID && option.productCount !== undefined;
    const row = {
      item: option,
      active: option.selected,
      title: option.title,
      titleLabel: hasCount ? `(${option.productCount})` : '',
      onPress: onOptionPress,
    };
    if (!filter.isMultipleChoice)
      return (
        <ListItem
          {...row}
          type="radio"
          testID="filterOptionsRadioListItem"
          numberOfTitleLines={2}
          titleLabelStyle={styles.count}
        />
      );

    // The tick is drawn on unselected rows too, in a transparent colour, so it keeps its room in
    // the row and the title does not shift on a press.
    const tickColor = option.selected ? colors.icons.default : colors.transparent;
    return (
      <ListItem
        {...row}
        type="icon"
        testID="filterOptionsCheckListItem"
        titleStyle={styles.title}
        titleLabelStyle={styles.count}
        renderRightElement={<Icon testID="check" name="Checkmark" color={tickColor} />}
      />
    );
  }

  return (
    <View style={styles.container}>
      <List
        testID="list"
        items={options}
        keyExtractor={idKeyExtractor}
        renderRow={renderOption}
        initialNumToRender={20}
        DividerComponent={Divider}
        showTopDivider={false}
        showBottomDivider={showListBottomDivider}
      />
      <FiltersFooter {...button} style={styles.footer} />
    </View>
  );
}
