/*
 * Lays out the address search screen: a search field on top and, below it, the suggestions
 * followed by the location shortcuts. It keeps no state of its own; the text, suggestions and
 * errors come in as props, and typing, picking and going back are handed to callbacks from the
 * same props. The generic parts and the styles are looked up in the registry by name.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useMolecule, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { createKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { SearchAddressLogic } from '../hooks/search/useSearchAddress';
import type { AddressSuggestion } from '../model/types';
import { LocationShortcuts } from '../organisms/LocationShortcuts';
import { NoSearchResults } from '../organisms/NoSearchResults';

/**
 * Created once, outside the component, so the list gets the same function on every render.
 */
const placeKeyExtractor = createKeyExtractor('placeId');

export function SearchAddressTemplate(props: SearchAddressLogic): ReactNode {
  const { searchItems, errorTexts } = props;
  const { t } = useLocale();
  const AutoCompleteItem = useMolecule('AutoCompleteItem');
  const List = useMolecule('List');
  const SearchBar = useMolecule('SearchBar');
  const styles = useTemplateStyles('searchAddressTemplateStyleCreator');
  const { top } = useSafeAreaInsets();

  const renderSuggestion = (suggestion: AddressSuggestion) => (
    <AutoCompleteItem
      testID="search_address_autocomplete_item"
      item={suggestion}
      title={suggestion.title}
      highlightMatch={suggestion.highlightMatch}
      onPress={props.onItemPress}
    />
  );

  // No list is drawn while `searchItems` and `errorTexts` are both missing. An empty `searchItems`
  // array is truthy, so it does draw the list, which then has no rows and falls back to
  // `NoSearchResults`; errors without items take the same path through `[]`.
  return (
    <View style={[styles.container, { paddingTop: top }]}>
      <SearchBar
        value={props.value}
        placeholder={t('mapView.searchPlaceholder')}
        autoFocus
        alwaysShowBackButton
        blurOnSubmit={false}
        clearOnBackPress={false}
        style={styles.searchBar}
        onChange={props.onChange}
        onBackButtonPress={props.onBackButtonPress}
      />
      <View style={styles.results}>
        {(searchItems ?? errorTexts) && (
          <List
            items={searchItems ?? []}
            keyExtractor={placeKeyExtractor}
            renderRow={renderSuggestion}
            keyboardShouldPersistTaps="always"
            showTopDivider={false}
            showBottomDivider={false}
            listEmptyComponent={<NoSearchResults query={props.value} error={errorTexts} />}
            bottomComponent={
              <LocationShortcuts
                {...props}
                isUserLocationShared={props.isUserCurrentLocationShared}
              />
            }
          />
        )}
      </View>
    </View>
  );
}
