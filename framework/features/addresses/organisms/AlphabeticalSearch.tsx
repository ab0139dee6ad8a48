/*
 * Lets the shopper pick one option from a long list, grouped under headings, with a search bar on
 * top. The parent owns the query and does the filtering: typing goes out through onChange and
 * comes back as new searchResults. While a search is active the headings disappear and the
 * matching part of each label is highlighted. An empty result shows a card with the query instead
 * of the list.
 */
import { Fragment, type ReactNode } from 'react';
import { KeyboardAvoidingView, type StyleProp, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { isIOS } from '@framework/platform/os';
import { ScrollList } from '@framework/platform/scroll/ScrollList';
import type { AddressFormOption } from '@framework/services/api/cart.types';
import { Text } from '@framework/ui/atoms/Text';
import { createKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { OptionSection } from '../model/search';
import { NoSearchResults } from './NoSearchResults';

interface AlphabeticalSearchProps {
  value: string;
  placeholder: string;
  searchResults: OptionSection[];
  selectedOption: AddressFormOption | null;
  isSearchActive: boolean;
  alwaysShowBackButton?: boolean;
  /** The search bar's style. */
  style?: StyleProp<ViewStyle>;
  onChange: (text: string) => void;
  onBackButtonPress: () => void;
  onOptionItemPress: (option: AddressFormOption) => void;
}

/**
 * Sections are keyed by title, so two sections in one result must not share a title.
 */
const titleKeyExtractor = createKeyExtractor('title');

/**
 * The remaining props go to the search bar as a group; its value is also read here for
 * highlighting and for the empty card.
 */
export function AlphabeticalSearch({
  searchResults,
  selectedOption,
  isSearchActive,
  onOptionItemPress,
  ...searchBar
}: AlphabeticalSearchProps): ReactNode {
  const Divider = useAtom('Divider');
  const AutoCompleteItem = useMolecule('AutoCompleteItem');
  const SearchBar = useMolecule('SearchBar');
  const styles = useOrganismStyles('alphabeticalSearchStylesCreator');
  const { bottom } = useSafeAreaInsets();

  // A list item is a whole section, not a single option, so the options of one section are
  // rendered together. The query is trimmed before highlighting, or a trailing blank would keep
  // "du " from matching the end of a label.
  const renderSection = ({ item: { title, data } }: { item: OptionSection }) => (
    <>
      {!isSearchActive && (
        <>
          <Text role="heading" style={styles.sectionTitle}>
            {title}
          </Text>
          <Divider />
        </>
      )}
      {data.map((option) => (
        <Fragment key={option.value}>
          <AutoCompleteItem
            testID="alphabetical_search_item"
            item={option}
            title={option.label}
            selected={option.value === selectedOption?.value}
            textToHighlight={isSearchActive ? searchBar.value.trim() : undefined}
            textStyle={styles.option}
            highlightStyle={styles.match}
            onPress={onOptionItemPress}
          />
          <Divider />
        </Fragment>
      ))}
    </>
  );

  // Taps must reach an option while the keyboard is open, as the search bar takes the focus at
  // once; otherwise the first tap could merely close the keyboard. The bottom padding lets the
  // last option scroll clear of the screen's inset.
  return (
    <KeyboardAvoidingView style={styles.container} behavior={isIOS ? 'padding' : 'height'}>
      <SearchBar {...searchBar} autoFocus blurOnSubmit={false} clearOnBackPress={false} />
      {searchResults.length > 0 ? (
        <ScrollList
          data={searchResults}
          keyExtractor={titleKeyExtractor}
          renderItem={renderSection}
          keyboardShouldPersistTaps="always"
          contentContainerStyle={{ paddingBottom: bottom }}
        />
      ) : (
        <>
          <NoSearchResults query={searchBar.value} />
          <Divider />
        </>
      )}
    </KeyboardAvoidingView>
  );
}
