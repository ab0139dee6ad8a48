/*
 * Drives the details of one store, with a small map on which another store can be chosen. The
 * stores come from the list named by the route's owner, so nothing is requested here. The store
 * the screen was opened with sets the map's first location and the opening event, while the
 * selected one sets the collection fee and what the screen shows. The handlers receive the item
 * they act on instead of reading the selection.
 */
import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';

import { useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectCountryLocation } from '@framework/core/user/selectors';
import type { MapHandle } from '@framework/platform/map/types';
import { openDialer } from '@framework/ui/utils/openDialer';

import { selectMapClickAndCollectItems } from '../model/selectors';
import { STORE_ZOOM, toPoint } from '../model/stores';
import type { ClickAndCollectItem } from '../model/types';
import { useCollectionFeePrice } from '../shared/useCollectionFeePrice';
import { useStoresSelector } from './stores';
import { openDirections, useStoreChoice } from './useStoreChoice';

export type StoreDetailsScreenLogic = ReturnType<typeof useStoreDetailsScreenLogic>;

export function useStoreDetailsScreenLogic() {
  const { storeCode, isStoreLocator = false } = useRouteParams('storeDetails');
  const analytics = useHook('useClickAndCollectAnalytics')();
  const { saveStore, ...choice } = useStoreChoice();
  const mapRef = useRef<MapHandle>(null);
  const countryLocation = useSelector(selectCountryLocation);
  const items = useStoresSelector((state, id) =>
    selectMapClickAndCollectItems(state, id, isStoreLocator),
  );
  // Null when the list has no such code; the map then starts at the country's location.
  const openedItem = items.find(({ code }) => code === storeCode) ?? null;
  // The state takes the opened store from the first render only, so the list should be loaded
  // before this screen opens. After that, only a press on a marker changes it.
  const [selectedItem, setSelectedItem] = useState(openedItem);

  // Follows the opened store and not the selected one, so choosing another marker sends no such
  // event.
  useEffect(() => {
    if (openedItem) analytics.sendClickAndCollectTapMallEvent(openedItem.name);
  }, [openedItem, analytics]);

  return {
    ...choice,
    isStoreLocator,
    selectedItem,
    clickAndCollectItems: items,
    collectionFee: useCollectionFeePrice(selectedItem),
    mapRef,
    mapInitialLocation: toPoint(openedItem ?? countryLocation),
    // The camera is moved by hand, because `mapInitialLocation` stays with the opened store.
    onMarkerPress(item: ClickAndCollectItem) {
      setSelectedItem(item);
      mapRef.current?.animateCamera({ center: toPoint(item), zoom: STORE_ZOOM });
    },
    onPhoneNumberPress: openDialer,
    onGetDirectionsPress(item: ClickAndCollectItem) {
      analytics.sendClickAndCollectLocationDetailsGetDirectionsEvent();
      openDirections(item);
    },
    // The same split as on the map: directions in a locator, a save in the checkout. The event
    // here has a name of its own, which keeps the two screens apart in the reports.
    onSelectStorePress(item: ClickAndCollectItem) {
      if (isStoreLocator) openDirections(item);
      else {
        saveStore(item);
        analytics.sendClickAndCollectLocationDetailsSelectStoreEvent();
      }
    },
  };
}
