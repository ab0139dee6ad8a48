/*
 * Renders one store as a row with its name, address and a line of short attributes: kind, distance
 * and collection fee. The texts come from the locale and from two hooks, and an attribute whose
 * text is empty is left out of the row. The component is memoized, so a parent that passes a new
 * onPress on each render loses the benefit.
 */
import { memo, type ReactNode } from 'react';

import { useMolecule } from '@framework/core/registry';
import { useLocale } from '@framework/services/hooks';
import type { DetailsAttribute } from '@framework/ui/molecules/listItem/ListItemDetails';
import { composeTestID } from '@framework/ui/utils/composeTestID';

import { useDistanceText } from '../hooks/useDistanceText';
import type { ClickAndCollectItem } from '../model/types';
import { useCollectionFeePrice } from '../shared/useCollectionFeePrice';

interface StoreAddressListItemProps {
  item: ClickAndCollectItem;
  onPress: (item: ClickAndCollectItem) => void;
  hideStoreTypeLabel?: boolean;
  testID?: string;
}

export const StoreAddressListItem = memo(function StoreAddressListItem({
  item,
  onPress,
  hideStoreTypeLabel,
  testID = 'storeAddressListItem',
}: StoreAddressListItemProps): ReactNode {
  const { t } = useLocale();
  const ListItem = useMolecule('ListItem');
  const kind = t(`mapClickAndCollect.${item.isCollectionPoint ? 'collectionPoint' : 'store'}`);

  // Two of these texts come from hooks, so the array must be built on every render and in the same
  // order. Hiding the kind therefore empties its text and leaves the removal to the filter below.
  const attributes: DetailsAttribute[] = [
    {
      type: 'chips',
      chipsType: item.isCollectionPoint ? 'informational' : 'neutral',
      text: hideStoreTypeLabel ? '' : kind,
    },
    { type: 'text', text: useDistanceText(item.distanceKm) },
    { type: 'text', text: useCollectionFeePrice(item) },
  ];

  return (
    <ListItem
      type="details"
      testID={composeTestID(testID, 'listItem')}
      item={item}
      title={item.name}
      subtitle={item.addressString}
      attributes={attributes.filter(({ text }) => text)}
      withNavigationIcon
      onPress={onPress}
    />
  );
});
