/*
 * Draws a map with one marker per store and passes marker presses to the parent with the whole
 * item.
 */
import type { ReactNode } from 'react';

import { useAtom } from '@framework/core/registry';
import { MapView } from '@framework/platform/map/MapView';
import type { MapViewProps } from '@framework/platform/map/types';

import type { ClickAndCollectItem } from '../model/types';

interface StoreMapProps extends MapViewProps {
  items: ClickAndCollectItem[];
  selectedItem: ClickAndCollectItem | null;
  onMarkerPress: (item: ClickAndCollectItem) => void;
}

export function StoreMap({ items, selectedItem, onMarkerPress, ...map }: StoreMapProps): ReactNode {
  const MapStoreMarker = useAtom('MapStoreMarker');

  // Selection is compared by id and not by object, so the marker stays selected when a new list
  // brings a fresh object for the same store.
  return (
    <MapView {...map}>
      {items.map((item) => (
        <MapStoreMarker
          key={item.id}
          item={item}
          selected={item.id === selectedItem?.id}
          onPress={onMarkerPress}
        />
      ))}
    </MapView>
  );
}
