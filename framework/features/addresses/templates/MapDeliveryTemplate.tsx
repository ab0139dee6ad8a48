/*
 * Shows a map under a bottom sheet that holds the address form, and changes what the sheet does
 * with its height. At the lowest position the shopper adjusts the pin and the main button confirms
 * the location; from the middle position up, the button submits the form. The sheet reports its
 * index to `position`, while its `animatedPosition` drives the shift that moves the map, the pin
 * and the location button together.
 */
import { memo, useMemo, useState, type ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useOrganism, useTemplateStyles } from '@framework/core/registry';
import { MapView } from '@framework/platform/map/MapView';
import { useLocale } from '@framework/services/hooks';
import { SearchBarButton } from '@framework/ui/molecules/fields/SearchBarButton';

import type { FormMapData } from '../hooks/mapDelivery/useFormMapData';
import type { MapData } from '../hooks/mapDelivery/useMapData';
import { usePinMovement } from '../hooks/mapDelivery/usePinMovement';
import { SheetPosition } from '../model/sheet';
import { CurrentLocationButton } from '../shared/CurrentLocationButton';
import { cameraAbove } from '../shared/mapCamera';
import { useMapUnderSheet } from '../shared/useMapUnderSheet';
import { MapPin } from './MapPin';

/**
 * Added to the bottom inset, so an inset of 34 gives a lowest snap point of 254.
 */
const PIN_SHEET_HEIGHT = 220;
/**
 * Shared by the middle snap point and the map shift, so the map stops moving just where the sheet
 * rests.
 */
const HYBRID_VIEW_SNAP_POINT_PERCENTAGE = 70;

type MapDeliveryTemplateProps = MapData & Omit<FormMapData, 'formState'>;

/**
 * `isHalfHidden` is true at every position but the full one, so the fields can be tapped only with
 * the sheet fully open.
 */
function SheetForm({
  isHalfHidden,
  onOpen,
  ...props
}: MapDeliveryTemplateProps & { isHalfHidden: boolean; onOpen: () => void }): ReactNode {
  const { t } = useLocale();
  const AddressForm = useOrganism('AddressForm');

  return (
    <View>
      <AddressForm
        fieldsData={props.addressFormFields}
        loading={props.formAddressesRequestLoading}
        error={props.formAddressesRequestError}
        onTryAgainPress={props.getFormAddressesData}
        onSelectFieldPress={props.onSelectFieldPress}
        onFieldFocus={props.onFieldFocus}
      />
      {/* A tap on the half-hidden form opens the sheet instead of reaching a field. */}
      {isHalfHidden && (
        <Pressable
          role="button"
          aria-label={t('mapView.editManually')}
          style={StyleSheet.absoluteFill}
          onPress={onOpen}
        />
      )}
    </View>
  );
}

export const MapDeliveryTemplate = memo(function MapDeliveryTemplate(
  props: MapDeliveryTemplateProps,
): ReactNode {
  const { t } = useLocale();
  const MapDeliveryBottomSheet = useOrganism('MapDeliveryBottomSheet');
  const styles = useTemplateStyles('mapDeliveryStyleCreator');
  const { mapRef, bottomSheetProps } = props;
  const { bottomSheetRef, snapToIndex } = bottomSheetProps;

  const { bottom } = useSafeAreaInsets();
  // The order has to match the `SheetPosition` values, since those are passed to `snapToIndex` and
  // compared with the reported index. The array is memoised so that it changes only with the
  // inset.
  const snapPoints = useMemo(
    () => [bottom + PIN_SHEET_HEIGHT, `${HYBRID_VIEW_SNAP_POINT_PERCENTAGE}%`, '100%'],
    [bottom],
  );
  const [position, setPosition] = useState<number>(SheetPosition.hybrid);
  // Decides the main button's action and disabled state, and where the link leads: up to the form
  // in this mode, down to the pin otherwise.
  const isAdjustPinMode = position < SheetPosition.hybrid;
  const showPin = () => snapToIndex(SheetPosition.low);
  const showForm = () => snapToIndex(SheetPosition.full);

  // In an area 600 high the least visible height is 600 × 0.3 = 180. With the sheet's top at 180
  // the shift is (180 − 600) / 2 = −210, which moves the map's middle from 300 to 90, the middle
  // of the visible part. Raising the sheet further leaves the shift at −210.
  const layout = useMapUnderSheet(HYBRID_VIEW_SNAP_POINT_PERCENTAGE);
  const pin = usePinMovement(props, layout.size);

  // The sheet gets all the props first and the named ones after, so the latter replace values of
  // the same name: `isLocationAddressSearching` is thus also true while the pin is being dragged,
  // whatever the incoming flag says.
  return (
    <View style={styles.container}>
      <SearchBarButton title={t('mapView.searchPlaceholder')} onPress={props.onSearchInputPress} />
      <View style={styles.mapArea} onLayout={layout.onLayout}>
        <Animated.View style={[styles.map, layout.shiftStyle]}>
          <MapView
            ref={mapRef}
            testID="deliveryMap"
            style={styles.map}
            initialCamera={cameraAbove(props.mapInitialLocation)}
            showsUserLocation={!!props.userCurrentLocation}
            onMapLoaded={props.onMapLayout}
            onRegionChange={pin.onRegionChange}
            onRegionChangeComplete={pin.onRegionChangeComplete}
          />
          <MapPin
            isAddressValid={props.isAddressValid}
            isAddressKnown={props.isAddressKnown}
            isMovedByGesture={pin.isMovedByGesture}
          />
          <CurrentLocationButton
            shift={layout.shift}
            scale={pin.locationButtonScale}
            onPress={props.getUserCurrentLocation}
          />
        </Animated.View>
        <MapDeliveryBottomSheet
          {...props}
          ref={bottomSheetRef}
          testID="mapDeliveryBottomSheet"
          snapPoints={snapPoints}
          animatedPosition={layout.animatedPosition}
          addressText={props.fullAddressString}
          isAdjustPinMode={isAdjustPinMode}
          isLocationAddressSearching={pin.isDragging || props.isLocationAddressSearching}
          isUserLocationShared={!!props.userCurrentLocation}
          isBottomButtonDisabled={
            isAdjustPinMode ? props.isConfirmButtonDisabled : props.isSaveButtonDisabled
          }
          onBottomButtonPress={
            isAdjustPinMode ? props.confirmAddressLocation : props.submitAddressForm
          }
          onChange={setPosition}
          onLinkPress={isAdjustPinMode ? showForm : showPin}
          onCurrentLocationPress={props.getUserCurrentLocation}
          onPinPointLocationPress={showPin}
        >
          <SheetForm {...props} isHalfHidden={position !== SheetPosition.full} onOpen={showForm} />
        </MapDeliveryBottomSheet>
      </View>
    </View>
  );
});
