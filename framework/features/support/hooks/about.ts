/*
 * Supplies the about page with handlers for its two legal pages and with one button for each
 * social address in the app's configuration. Results are memoised, so they change only when the
 * navigation or the addresses do.
 */
import { useMemo } from 'react';
import { useSelector } from 'react-redux';

import { selectAppSocialLink } from '@framework/core/app/selectors';
import { useAppNavigation } from '@framework/core/navigation/hooks';
import type { IconName } from '@framework/ui/theme/iconNames';
import { tryOpenURL } from '@framework/ui/utils/tryOpenURL';

import type { SocialButton } from '../model/types';

/**
 * A network that is not listed here still gets its button, but with an undefined icon.
 */
const NETWORK_ICONS: Partial<Record<string, IconName>> = {
  facebook: 'FacebookBlack',
  instagram: 'InstagramBlack',
  twitter: 'TwitterBlack',
  youtube: 'YouTube',
  tiktok: 'Tik Tok',
};

export function useAboutData() {
  const navigation = useAppNavigation();
  return useMemo(
    () => ({
      onPrivacyPilicyPress: () => navigation.navigate('privacyPolicy'),
      onTermsAndConditionsPress: () => navigation.navigate('termsAndConditions'),
    }),
    [navigation],
  );
}

export function useSocialLinks(): { socialButtons: SocialButton[] } {
  // May be missing, in which case the list of buttons is empty. Otherwise the buttons keep the
  // order of the object's entries.
  const addresses = useSelector(selectAppSocialLink);
  return useMemo(
    () => ({
      socialButtons: Object.entries(addresses ?? {}).map(([network, address]) => ({
        testID: `${network}SocialLinkButton`,
        network,
        icon: NETWORK_ICONS[network],
        onPress: () => void tryOpenURL(address),
      })),
    }),
    [addresses],
  );
}
