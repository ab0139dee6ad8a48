/*
 * Draws one store on a map as a pin icon whose artwork, size and stacking order follow from the
 * store's flags and from whether it is selected. The caller's own item passes through unchanged,
 * so a press hands back the full object in its original type.
 */
import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';
import { MapMarker } from '@framework/platform/map/MapView';
import type { LatLng } from '@framework/platform/map/types';

import { composeTestID } from '../utils/composeTestID';

export interface MarkedStore extends LatLng {
  id: string | number;
  name?: string;
  isCollectionPoint?: boolean;
}

export interface MapStoreMarkerProps<Item extends MarkedStore> {
  item: Item;
  selected?: boolean;
  onPress?: (item: Item) => void;
}

export function MapStoreMarker<Item extends MarkedStore>({
  item,
  selected,
  onPress,
}: MapStoreMarkerProps<Item>): ReactNode {
  const Icon = useAtom('Icon');
  const { id, name, latitude, longitude, isCollectionPoint } = item;
  // A selected collection point gives "Branded Pin Collection Point L". The const assertion keeps
  // the four possible names as a union of literals instead of widening them to string.
  const pin =
    `Branded Pin${isCollectionPoint ? ' Collection Point' : ''}${selected ? ' L' : ''}` as const;

  return (
    <MapMarker
      testID={composeTestID('storeMarker', String(id))}
      accessibilityLabel={name}
      coordinate={{ latitude, longitude }}
      zIndex={selected ? 1 : 0}
      onPress={() => onPress?.(item)}
    >
      <Icon name={pin} size={selected ? 48 : 32} />
    </MapMarker>
  );
}
