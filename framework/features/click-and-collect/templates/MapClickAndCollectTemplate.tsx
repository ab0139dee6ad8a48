/*
 * Lays out the store map page: a search button, optional filter tabs, and a map with a bottom
 * sheet over it. The data and most handlers come in as props, while useMapClickAndCollect takes
 * the same props and returns the layout side: snap points, shift and the current view mode. The
 * map and the sheet get the same items and selected store, so a choice made in one shows in the
 * other.
 */
import { memo, type ReactNode } from 'react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { useMolecule, useOrganism, useTemplateStyles } from '@framework/core/registry';
import { CurrentLocationButton } from '@framework/features/addresses/shared/CurrentLocationButton';
import { cameraAbove } from '@framework/features/addresses/shared/mapCamera';
import { useLocale } from '@framework/services/hooks';
import { SearchBarButton } from '@framework/ui/molecules/fields/SearchBarButton';

import { useMapClickAndCollect } from '../hooks/useMapClickAndCollect';
import type { MapClickAndCollectData } from '../hooks/useMapClickAndCollectData';
import { StoreMap } from './StoreMap';

/**
 * These are translation keys, and their order matters: the position is the index passed to
 * onFilterTabPress, so 'stores' is 1.
 */
const TABS = ['all', 'stores', 'collectionPoint'];

export const MapClickAndCollectTemplate = memo(function MapClickAndCollectTemplate(
  props: MapClickAndCollectData,
): ReactNode {
  const { t } = useLocale();
  const TabCarousel = useMolecule('TabCarousel');
  const MapClickAndCollectBottomSheet = useOrganism('MapClickAndCollectBottomSheet');
  const styles = useTemplateStyles('mapСlickAndCollectStyleCreator');
  const layout = useMapClickAndCollect(props);
  const { mapRef, clickAndCollectItems: items, selectedItem } = props;
  const { bottomSheetRef } = props.bottomSheetProps;

  // The layout is measured on the map area, so its size leaves out the search button and the tabs.
  // Map and location button share the animated view and move together, while the sheet stays
  // outside it. The sheet spreads props first, so the values named after the spread win.
  return (
    <View style={styles.container}>
      <SearchBarButton title={t('mapView.searchPlaceholder')} onPress={props.onSearchInputPress} />
      {props.isItemsFilterVisible && (
        <TabCarousel
          items={TABS.map((tab) => t(`mapClickAndCollect.${tab}`))}
          selectedTabIndex={props.currentFilterIndex}
          onTabIndexChange={props.onFilterTabPress}
        />
      )}
      <View style={styles.mapArea} onLayout={layout.onLayout}>
        <Animated.View style={[styles.map, layout.shiftStyle]}>
          <StoreMap
            ref={mapRef}
            style={styles.map}
            initialCamera={cameraAbove(props.mapInitialLocation)}
            showsUserLocation={!!props.userCurrentLocation}
            items={items}
            selectedItem={selectedItem}
            onMarkerPress={({ code }) => props.onMarkerPress(code)}
          />
          <CurrentLocationButton shift={layout.shift} onPress={props.getUserCurrentLocation} />
        </Animated.View>
        <MapClickAndCollectBottomSheet
          {...props}
          ref={bottomSheetRef}
          testID="mapClickAndCollectBottomSheet"
          index={props.bottomSheetInitialIndex}
          snapPoints={layout.snapPoints}
          middleHeight={layout.middleHeight}
          animatedPosition={layout.animatedPosition}
          isMapViewMode={layout.isMapViewMode}
          items={items}
          selected={selectedItem}
          onChange={layout.onBottomMenuPositionChange}
          onRaised={layout.onSheetRaised}
          onLinkPress={layout.onLinkPress}
          onItemPress={props.onStoreItemPress}
          onSelectPress={props.onSelectStorePress}
        />
      </View>
    </View>
  );
});
