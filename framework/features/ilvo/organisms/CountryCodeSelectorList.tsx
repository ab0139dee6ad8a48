/*
 * Lists countries with their flag, name and calling code, and marks the selected one. The
 * selection belongs to the parent, which passes the current code in and receives the handler call
 * when a row is pressed.
 */
import type { ReactNode } from 'react';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { formatCallingCode } from '../model/countries';
import type { CountryEntry } from '../model/types';

export interface CountryCodeSelectorListProps {
  data: readonly CountryEntry[];
  selectedCountryCode: string;
  locale: string;
  onItemPress: (code: string) => void;
  testID?: string;
}

export function CountryCodeSelectorList({
  data,
  selectedCountryCode,
  locale,
  onItemPress,
  testID,
}: CountryCodeSelectorListProps): ReactNode {
  const TextWithHighlight = useAtom('TextWithHighlight');
  const List = useMolecule('List');
  const ListItem = useMolecule('ListItem');
  const styles = useOrganismStyles('countryCodeSelectorListStylesCreator');

  function renderRow({ code, countryName, countryFlag }: CountryEntry) {
    const callingCode = formatCallingCode(code);
    // Compares the codes as they are stored, before formatting, so selectedCountryCode must have
    // the same form as the codes in data.
    const selected = code === selectedCountryCode;
    // A country without a name in this locale shows its calling code alone. The same formatted
    // string is used in the text and as the part to highlight, so the two always match. The flag
    // is hidden from screen readers.
    return (
      <ListItem
        testID={composeTestID(testID, `item${code}`)}
        item={code}
        accessibilityState={{ selected }}
        containerStyle={selected && styles.selected}
        renderLeftElement={
          <Text aria-hidden style={styles.flag}>
            {countryFlag}
          </Text>
        }
        title={
          <TextWithHighlight
            text={`${countryName[locale] ?? ''} ${callingCode}`}
            textToHighlight={callingCode}
          />
        }
        onPress={onItemPress}
      />
    );
  }

  // The code is the row's key, so two entries in data must not share one.
  return (
    <List
      testID={testID}
      items={data}
      keyExtractor={({ code }) => code}
      renderRow={renderRow}
      showTopDivider
    />
  );
}
