/*
 * Shows a titled list of stores inside a bottom sheet, with a link beside the title for changing
 * between list and map. The row, title, divider and styles are looked up in the registry by name.
 * The component keeps no state of its own: items, flags and callbacks come from the parent, and
 * presses on the link or on a row go back to it.
 */
import { BottomSheetFlatList } from '@gorhom/bottom-sheet';
import { memo, useCallback, type ReactNode } from 'react';

import { useAtom, useMolecule, useOrganismStyles } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import { Text } from '@framework/ui/atoms/Text';
import { composeTestID } from '@framework/ui/utils/composeTestID';
import { idKeyExtractor } from '@framework/ui/utils/keyExtractors';

import type { ClickAndCollectItem } from '../model/types';

export interface StoreAddressListProps {
  items: ClickAndCollectItem[];
  /**
   * True gives the 'storeAddress' title and hides the type label in the rows; false gives
   * 'collectionAddress'.
   */
  isStoreLocator: boolean;
  /**
   * Tells which view is showing now, while the link names the other one: true gives 'listView'.
   */
  isMapViewMode: boolean;
  onLinkPress: () => void;
  onItemPress: (item: ClickAndCollectItem) => void;
  testID?: string;
}

/** Scrolls together with the sheet that holds it. */
export const StoreAddressList = memo(function StoreAddressList({
  items,
  isStoreLocator,
  isMapViewMode,
  onLinkPress,
  onItemPress,
  testID,
}: StoreAddressListProps): ReactNode {
  const { t } = useLocale();
  const Divider = useAtom('Divider');
  const StoreAddressListItem = useMolecule('StoreAddressListItem');
  const TextSectionTitle = useMolecule('TextSectionTitle');
  const styles = useOrganismStyles('storeAddressListStyleCreator');

  const renderItem = useCallback(
    ({ item }: { item: ClickAndCollectItem }) => (
      <StoreAddressListItem item={item} hideStoreTypeLabel={isStoreLocator} onPress={onItemPress} />
    ),
    [StoreAddressListItem, isStoreLocator, onItemPress],
  );

  // Title and divider stand outside the list, so they stay put while the rows scroll and still
  // show when there are no items.
  return (
    <>
      <TextSectionTitle
        testID={composeTestID(testID, 'textSectionTitle')}
        title={t(`mapClickAndCollect.${isStoreLocator ? 'storeAddress' : 'collectionAddress'}`)}
        linkText={t(`mapClickAndCollect.${isMapViewMode ? 'listView' : 'mapView'}`)}
        containerStyle={styles.header}
        titleStyle={styles.title}
        onLinkPress={onLinkPress}
      />
      <Divider />
      <BottomSheetFlatList
        testID={testID}
        data={items}
        keyExtractor={idKeyExtractor}
        renderItem={renderItem}
        showsVerticalScrollIndicator={false}
        ListEmptyComponent={<Text style={styles.empty}>{t('mapClickAndCollect.noLocations')}</Text>}
      />
    </>
  );
});
