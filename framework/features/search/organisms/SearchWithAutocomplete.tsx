/*
 * Joins a search bar with the list of suggestions for the typed text. The text itself belongs to
 * the parent, which gets each change through onChange and passes back value and suggestedResults.
 * Picking a suggestion, picking one of its categories and submitting the field all end in a search
 * query item, but picks go to onItemPress and submissions to onSearchSubmit.
 */
import { BottomTabBarHeightContext } from '@react-navigation/bottom-tabs';
import { memo, use, useCallback, type ReactNode, type Ref } from 'react';
import type { StyleProp, TextInputInstance, ViewStyle } from 'react-native';

import { useMolecule, useOrganism } from '@framework/core/registry';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { createSearchQueryItem } from '../model/queries';
import type { SearchQueryItem, SuggestionRow } from '../model/types';
import { KEEP_KEYBOARD } from './keyboard';

export interface SearchWithAutocompleteProps {
  /**
   * An ordinary prop here: it travels with the rest of the bar's props to SearchBar, which lets a
   * parent reach the text input.
   */
  ref?: Ref<TextInputInstance>;
  value: string;
  placeholder?: string;
  suggestedResults?: SuggestionRow[];
  alwaysShowBackButton?: boolean;
  onChange: (text: string) => void;
  onBackButtonPress?: () => void;
  onItemPress: (item: SearchQueryItem) => void;
  onSearchSubmit: (item: SearchQueryItem) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export const SearchWithAutocomplete = memo(function SearchWithAutocomplete({
  suggestedResults = [],
  onItemPress,
  onSearchSubmit,
  ...bar
}: SearchWithAutocompleteProps): ReactNode {
  const SearchBar = useMolecule('SearchBar');
  const List = useMolecule('List');
  const AutoCompleteItem = useMolecule('AutoCompleteItem');
  const SearchSuggestionCategoryList = useOrganism('SearchSuggestionCategoryList');
  // Reading the context directly gives undefined outside a bottom tab navigator, where the
  // library's own hook would throw. The list then simply gets no bottom padding.
  const tabBarHeight = use(BottomTabBarHeightContext);
  // Both are read from bar without being taken out of it, so SearchBar still receives them.
  const { value, testID } = bar;

  // Serves suggestions and their categories alike: a category row passes its category as the
  // second argument, and without one the item stands for the query alone.
  const pick = useCallback(
    (query: string, category?: string) => onItemPress(createSearchQueryItem(query, category)),
    [onItemPress],
  );

  // The typed value is a dependency because the rows highlight it. Without it they would go on
  // marking the text of an earlier keystroke.
  const renderRow = useCallback(
    ({ title, l1Categories }: SuggestionRow) => (
      <>
        <AutoCompleteItem
          testID={composeTestID(testID, 'suggestedItem')}
          item={title}
          title={title}
          textToHighlight={value}
          onPress={pick}
        />
        <SearchSuggestionCategoryList
          testID={composeTestID(testID, 'suggestedCategoryList')}
          title={title}
          l1Categories={l1Categories}
          onPress={pick}
        />
      </>
    ),
    [AutoCompleteItem, SearchSuggestionCategoryList, pick, testID, value],
  );

  // The field keeps its focus on submit. The list is left out altogether while there are no
  // suggestions, and its bottom padding lets the last row scroll clear of the tab bar.
  return (
    <>
      <SearchBar
        {...bar}
        blurOnSubmit={false}
        onSubmitEditing={({ nativeEvent: { text } }) => {
          // Phones add a space to a word that they complete, which makes no other search of it.
          const query = text.trim();
          // A blank text trims to an empty string and submits nothing, while 'bra ' is submitted
          // as 'bra'.
          if (query) onSearchSubmit(createSearchQueryItem(query));
        }}
      />
      {suggestedResults.length > 0 && (
        <List
          {...KEEP_KEYBOARD}
          items={suggestedResults}
          renderRow={renderRow}
          keyExtractor={({ id }) => id}
          showTopDivider={false}
          contentContainerStyle={{ paddingBottom: tabBarHeight }}
        />
      )}
    </>
  );
});
