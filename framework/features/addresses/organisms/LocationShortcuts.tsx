/*
 * Offers two rows that lead to an address by location: sharing the current position and placing a
 * pin. The first goes away once the position is shared, while the second is always there.
 */
import type { ReactNode } from 'react';

import { useAtom, useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';

export interface LocationShortcutsProps {
  isUserLocationShared: boolean;
  onCurrentLocationPress: () => void;
  onPinPointLocationPress: () => void;
}

/** The two ways to an address that need no typing. */
export function LocationShortcuts(props: LocationShortcutsProps): ReactNode {
  const { t } = useLocale();
  const Icon = useAtom('Icon');
  const ListItem = useMolecule('ListItem');

  // The upper row draws no bottom divider, since the lower row's top divider already separates
  // them; alone, the lower row still has a line on both sides.
  return (
    <>
      {!props.isUserLocationShared && (
        <ListItem
          testID="currentLocationListItem"
          title={t('mapView.shareLocation')}
          renderLeftElement={<Icon name="Current Location" size={24} />}
          withNavigationIcon
          withTopDivider
          onPress={props.onCurrentLocationPress}
        />
      )}
      <ListItem
        testID="pinPointListItem"
        title={t('mapView.pinPoint')}
        renderLeftElement={<Icon name="PinPoint" size={24} />}
        withNavigationIcon
        withTopDivider
        withDivider
        onPress={props.onPinPointLocationPress}
      />
    </>
  );
}
