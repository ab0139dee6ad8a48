/*
 * Turns an icon's name into a translated label for screen readers, by way of a table of
 * translation keys.
 */
import { useLocale } from '@framework/services/hooks';

import type { IconName } from '../theme/iconNames';

/**
 * Names may share a key: both arrows say "back", and both eyes "togglePassword", so that label
 * stays the same when the icon changes.
 */
const labelKeys: Partial<Record<IconName, string>> = {
  AppleLogo: 'apple',
  'Arrow Left': 'back',
  'Arrow Right': 'back',
  Bag: 'bag',
  Calendar: 'calendar',
  Copy: 'copy',
  Cross: 'close',
  'Current Location': 'currentLocation',
  Edit: 'edit',
  'Eye Closed': 'togglePassword',
  'Eye Open': 'togglePassword',
  'Face ID': 'biometrics',
  Facebook: 'facebook',
  Favourites: 'favourites',
  'Favourites Filled': 'favourites',
  Filters: 'filters',
  GoogleColor: 'google',
  Information: 'information',
  Minus: 'decrease',
  'More Vertical': 'moreActions',
  Notifications: 'notifications',
  Plus: 'increase',
  Search: 'search',
  Settings: 'settings',
  'Share 2': 'share',
  Trash: 'remove',
};

/** What a screen reader says for a control that shows only this icon. */
export function useIconLabel(name: IconName | undefined): string | undefined {
  const { t } = useLocale();
  // No icon gives no label. An icon without an entry in the table gets `accessibility.open`, so a
  // control that does something else needs an entry here.
  return name && t(`accessibility.${labelKeys[name] ?? 'open'}`);
}
