/*
 * Supplies the pieces that Ilvo forms share: a policy sentence ending in a link, and a country
 * code menu with the function that opens it. The menu is driven by a controller passed in as a
 * prop, so the form must give the same controller to the opener and to the rendered menu.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { ROOT_PORTAL_HOST } from '@framework/core/constants/portals';
import { useAtom, useMolecule, useOrganism } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import type { BottomMenuController } from '@framework/ui/hooks/useBottomMenu';
import { Portal } from '@framework/ui/molecules/sheets/Portal';
import { useTheme } from '@framework/ui/theme/useTheme';

import type { CountryEntry } from '../model/types';

interface PolicyLineProps {
  /**
   * Doubles as the prefix of the translation keys, so a new group needs its own `policyText` and
   * `policyLink` entries.
   */
  group: 'joinIlvo' | 'signInWithIlvo';
  style: StyleProp<TextStyle>;
  onPress: () => void;
}

export function PolicyLine({ group, style, onPress }: PolicyLineProps): ReactNode {
  const { t } = useLocale();
  const Hyperlink = useAtom('Hyperlink');
  const { fontPresets } = useTheme();

  // Trimming and then adding one space leaves exactly one before the link, whether or not the
  // translation ends in blanks.
  return (
    <Text style={style}>
      {`${t(`${group}.policyText`).trimEnd()} `}
      <Hyperlink
        embeddedInText
        size="S"
        textStyle={fontPresets.linkXS}
        text={t(`${group}.policyLink`)}
        onPress={onPress}
      />
      .
    </Text>
  );
}

interface CountryCodeMenuProps {
  countryCode: string;
  countryList: readonly CountryEntry[];
  countryListBottomMenu: BottomMenuController;
  handleCountryCodeChange: (code: string) => void;
}

export const openCountryCodeMenu = (
  menu: Pick<CountryCodeMenuProps, 'countryList' | 'countryListBottomMenu'>,
) => {
  // With an empty list the press does nothing, so no menu without entries is opened.
  if (menu.countryList.length > 0) menu.countryListBottomMenu.open();
};

export function CountryCodeMenu(props: CountryCodeMenuProps): ReactNode {
  const { t, locale } = useLocale();
  const BottomMenu = useMolecule('BottomMenu');
  const CountryCodeSelectorList = useOrganism('CountryCodeSelectorList');

  return (
    <Portal hostName={ROOT_PORTAL_HOST}>
      <BottomMenu
        {...props.countryListBottomMenu}
        headerTitle={t('signInWithIlvo.selectCountryCode')}
        crossSize={14}
      >
        <CountryCodeSelectorList
          testID="countryCodes"
          data={props.countryList}
          selectedCountryCode={props.countryCode}
          locale={locale}
          onItemPress={props.handleCountryCodeChange}
        />
      </BottomMenu>
    </Portal>
  );
}
