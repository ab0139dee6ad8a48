/*
 * Draws the filters as a list of rows with a navigation icon, and the button footer below. Each
 * row shows the filter's title and, as its label, the titles of the options chosen in it. The rows
 * keep no state, so a changed choice shows when new filters are passed in.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { FilterRow } from '../model/types';
import { FiltersFooter, type FiltersButtonProps } from './FiltersFooter';

interface ProductsFiltersTemplateProps extends FiltersButtonProps {
  filters: FilterRow[];
  onFilterPress: (filter: FilterRow) => void;
  showListBottomDivider?: boolean;
}

export function ProductsFiltersTemplate({
  filters,
  onFilterPress,
  showListBottomDivider = true,
  ...button
}: ProductsFiltersTemplateProps): ReactNode {
  const TextWithLabel = useAtom('TextWithLabel');
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');
  const styles = useTemplateStyles('productsFiltersStylesCreator');
  const { joinList } = useLocale();

  // Several chosen options share one label, joined by the locale's helper. The label style sets
  // textTransform to none, so the titles keep the case they come with.
  const renderFilter = (filter: FilterRow) => (
    <ListItem
      testID="productFilterNavigationListItem"
      item={filter}
      withNavigationIcon
      onPress={onFilterPress}
    >
      <TextWithLabel
        title={filter.title}
        label={joinList(filter.selectedOptionsTitles)}
        labelStyle={styles.label}
      />
    </ListItem>
  );

  return (
    <View style={styles.container}>
      <List
        items={filters}
        keyExtractor={idKeyExtractor}
        renderRow={renderFilter}
        showTopDivider={false}
        showBottomDivider={showListBottomDivider}
      />
      <FiltersFooter {...button} style={styles.footer} />
    </View>
  );
}
