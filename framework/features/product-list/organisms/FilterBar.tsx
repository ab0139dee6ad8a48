/*
 * Renders a row with a filter button at its start and the list of filter and category options
 * after it. The bar keeps no state: both kinds of press go straight to the callbacks in the props.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { FilterAndCategoryOption } from '../model/types';

interface FilterBarProps {
  filterAndCategoryOptions: FilterAndCategoryOption[];
  onOptionPress: (option: FilterAndCategoryOption) => void;
  onFilterButtonPress: () => void;
}

/**
 * memo compares the props shallowly, so a parent spares the bar a render only by passing the same
 * options array and the same callbacks again.
 */
export const FilterBar = memo(function FilterBar(props: FilterBarProps): ReactNode {
  const Chips = useAtom('Chips');
  const FiltersList = useMolecule('FiltersList');
  const styles = useOrganismStyles('filterBarStylesCreator');
  const { t } = useLocale();

  return (
    <View style={styles.container}>
      <Chips
        testID="filterButton"
        type="action"
        size="M"
        title={t('navigation.productsFilters')}
        actionIconName="Filters"
        actionIconSize={14}
        onPress={props.onFilterButtonPress}
      />
      <FiltersList
        testID="filterBar"
        options={props.filterAndCategoryOptions}
        contentContainerStyle={styles.chips}
        onOptionPress={props.onOptionPress}
      />
    </View>
  );
});
