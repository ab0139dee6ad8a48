/*
 * Fits the address search logic to the shared alphabetical search organism, renaming the value,
 * result and change props and passing the rest through.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

import type { AddressesSearchScreenLogic } from '../hooks/search/useAddressesSearchScreenLogic';

export function AlphabeticalSearchTemplate({
  searchValue,
  searchResult,
  onSearchValueChange,
  ...props
}: AddressesSearchScreenLogic): ReactNode {
  const { t } = useLocale();
  const AlphabeticalSearch = useOrganism('AlphabeticalSearch');
  const styles = useTemplateStyles('alphabeticalSearchStylesCreator');
  const { top } = useSafeAreaInsets();

  // The band is as tall as the top safe area inset, so that strip gets its own colour and the
  // search starts below it. Props named after the spread win over any of the same name in it.
  return (
    <View style={styles.container}>
      <View style={[styles.topBand, { height: top }]} />
      <AlphabeticalSearch
        {...props}
        value={searchValue}
        searchResults={searchResult}
        placeholder={t('categories.search_bar_placeholder')}
        alwaysShowBackButton
        style={styles.searchInput}
        onChange={onSearchValueChange}
      />
    </View>
  );
}
