/*
 * Brings together everything the map screen shows and does, both as a step of the checkout and as
 * a store locator. The list comes from the store, while the chosen code and the filter are local
 * state. Both shape what the camera looks at, and the search receives the camera so that it can
 * move it to a position or place. The handlers mostly change that state or navigate, and the
 * screen's layout hook takes the returned data as its input.
 */
import { useLayoutEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { useAppNavigation, useRouteParams } from '@framework/core/navigation/hooks';
import { useHook } from '@framework/core/registry';
import { selectCountryLocation } from '@framework/core/user/selectors';
import { SheetPosition } from '@framework/features/addresses/model/sheet';
import { useLocale } from '@framework/services/hooks';
import { useBottomSheet } from '@framework/ui/hooks/useBottomSheet';

import { selectIsItemsFilterVisible, selectMapClickAndCollectItems } from '../model/selectors';
import { ALL_ITEMS_TYPES_INDEX, filterClickAndCollectItems } from '../model/stores';
import type { ClickAndCollectItem } from '../model/types';
import { useStoresOwner, useStoresSelector } from './stores';
import { useStoreCamera } from './useStoreCamera';
import { openDirections, useStoreChoice } from './useStoreChoice';
import { useStoreSearch } from './useStoreSearch';

export type MapClickAndCollectData = ReturnType<typeof useMapClickAndCollectData>;

export function useMapClickAndCollectData() {
  const { t } = useLocale();
  const navigation = useAppNavigation();
  const { isStoreLocator = false, storeCode = null } = useRouteParams('mapClickAndCollect') ?? {};
  const analytics = useHook('useClickAndCollectAnalytics')();
  const { saveStore, ...choice } = useStoreChoice();
  const bottomSheetProps = useBottomSheet();
  const { snapToIndex } = bottomSheetProps;

  // Passed on to the search and the details, which would otherwise name a list by their own route.
  const owner = useStoresOwner();
  const items = useStoresSelector((state, id) =>
    selectMapClickAndCollectItems(state, id, isStoreLocator),
  );
  // The code is kept instead of the item, because a `storeCode` from the route can be known before
  // the list has loaded. Until then `selectedItem` is null, and it follows by itself when the list
  // arrives or is replaced.
  const [selectedCode, setSelectedCode] = useState(storeCode);
  const selectedItem = items.find(({ code }) => code === selectedCode) ?? null;

  const isItemsFilterVisible = useStoresSelector((state, id) =>
    selectIsItemsFilterVisible(state, id, isStoreLocator),
  );
  const [currentFilterIndex, setFilterIndex] = useState(ALL_ITEMS_TYPES_INDEX);
  // Without the tabs there would be no way out of a filter.
  const shownItems = useMemo(
    () => (isItemsFilterVisible ? filterClickAndCollectItems(items, currentFilterIndex) : items),
    [isItemsFilterVisible, items, currentFilterIndex],
  );

  const camera = useStoreCamera({ shownItems, selectedCode, selectedItem, snapToIndex });
  // `hasSelection` goes by the code, so a store given by the route counts before its item is
  // there. `hasItems` looks at the whole list and not at the filtered one.
  const search = useStoreSearch({
    hasItems: items.length > 0,
    hasSelection: !!selectedCode,
    camera,
    snapToIndex,
  });

  // In the checkout the title stays as the navigator has it.
  useLayoutEffect(() => {
    if (isStoreLocator) navigation.setOptions({ title: t('mapClickAndCollect.storeLocator') });
  }, [isStoreLocator, navigation, t]);

  return {
    ...search,
    ...choice,
    isStoreLocator,
    clickAndCollectItems: shownItems,
    selectedItem,
    currentFilterIndex,
    isItemsFilterVisible,
    bottomSheetProps,
    bottomSheetInitialIndex: storeCode ? SheetPosition.low : SheetPosition.hybrid,
    mapRef: camera.mapRef,
    mapInitialLocation: useSelector(selectCountryLocation),
    onVerticalEdgeChange: camera.onVerticalEdgeChange,
    onMarkerPress: useStaticCallback((code: string) => setSelectedCode(code)),
    resetSelectedItem: useStaticCallback(() => setSelectedCode(null)),
    onFilterTabPress: useStaticCallback((index: number) => {
      // The new filter may hide the chosen store, so the choice is dropped along with the old
      // filter.
      setFilterIndex(index);
      setSelectedCode(null);
      // The list is filtered here with the new index, since `shownItems` holds the old one until
      // the next render. The camera has to be told: with no store chosen before, `selectedCode`
      // stays null and its effect would not run.
      camera.fit(filterClickAndCollectItems(items, index));
    }),
    onSearchInputPress: useStaticCallback(() =>
      navigation.navigate('searchAddress', { context: 'clickAndCollect', owner }),
    ),
    onStoreItemPress: useStaticCallback(({ code }: ClickAndCollectItem) =>
      navigation.navigate('storeDetails', { storeCode: code, isStoreLocator, owner }),
    ),
    onSelectStorePress: useStaticCallback((item: ClickAndCollectItem) => {
      // A locator has no order to save the store in, so the same button leads to directions.
      if (isStoreLocator) openDirections(item);
      else {
        analytics.sendClickAndCollectSelectStoreEvent();
        saveStore(item);
      }
    }),
  };
}
