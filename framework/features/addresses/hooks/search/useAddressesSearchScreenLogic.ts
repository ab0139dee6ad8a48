/*
 * Lets the shopper filter the options of one form field and hands the picked one back to the
 * screen below. The options come with the route and are grouped by initial; text of at least
 * MIN_SEARCH_LENGTH narrows the groups, and shorter text leaves them whole.
 */
import { useEffect, useMemo, useState } from 'react';

import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import type { AddressFormOption } from '@framework/services/api/cart.types';

import { groupByInitial, MIN_SEARCH_LENGTH, searchSections } from '../../model/search';
import { useReturnBelow } from './useReturnBelow';

export type AddressesSearchScreenLogic = ReturnType<typeof useAddressesSearchScreenLogic>;

export function useAddressesSearchScreenLogic() {
  const navigation = useAppNavigation();
  const returnBelow = useReturnBelow();
  const { options, fieldName, selected } = useRouteParams('addressesSearch').formField;
  const analytics = useHook('useAddressesSearchAnalytics')();
  const [searchValue, setSearchValue] = useState('');

  // With an empty list of options the search stays inactive, however long the text is.
  const isSearchActive = searchValue.length >= MIN_SEARCH_LENGTH && options.length > 0;
  // Grouped apart from the filtering, so a key press repeats only the search and not the grouping.
  const sections = useMemo(() => groupByInitial(options), [options]);
  const searchResult = useMemo(
    () => (isSearchActive ? searchSections(sections, searchValue) : sections),
    [isSearchActive, sections, searchValue],
  );

  // Also runs when the text changes and the result is still empty; the pause in
  // useAddressesSearchAnalytics takes care of the repeats.
  useEffect(() => {
    if (searchResult.length === 0) analytics.sendSearchResultNullEvent(searchValue);
  }, [searchResult, searchValue, analytics]);

  return {
    searchValue,
    isSearchActive,
    searchResult,
    selectedOption: selected,
    onSearchValueChange: (text: string) => setSearchValue(text),
    onBackButtonPress: () => navigation.goBack(),
    // The field's name travels with the option, to tell which field it was picked for.
    onOptionItemPress(option: AddressFormOption) {
      analytics.sendSearchResultEvent(option.label);
      // A copy, so that the form notices an option that it has been handed before.
      returnBelow({ selected: { ...option }, fieldName });
    },
  };
}
