import Constants from 'expo-constants';
import { useImperativeHandle, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import KitMapView, { Marker } from 'react-native-maps';

import { isAndroid } from '../os';
import type { MapMarkerProps, MapViewProps, RegionListener } from './types';

const hasKey = () => Constants.expoConfig?.extra?.hasMapsKey === true;

/** Apple's map knows no zoom. From this height, in metres, it shows about as much. */
const withAltitude = <Camera extends { zoom?: number }>(camera: Camera) =>
  hasKey() || !camera.zoom ? camera : { ...camera, altitude: 1.6e8 / 2 ** camera.zoom };

export function MapView({
  ref,
  initialCamera,
  onPress,
  onMapLoaded,
  onRegionChange,
  onRegionChangeComplete,
  ...props
}: MapViewProps): ReactNode {
  const map = useRef<KitMapView>(null);
  const { center } = initialCamera;
  // Google's map tells the shopper's moves from the app's. With Apple's, the last one to touch it counts.
  const isShoppersMove = useRef(false);
  const withGesture =
    (listener?: RegionListener): RegionListener =>
    (region, details) =>
      listener?.(region, hasKey() ? details : { isGesture: isShoppersMove.current });

  useImperativeHandle(
    ref,
    () => ({
      animateCamera(camera) {
        isShoppersMove.current = false;
        map.current?.animateCamera(withAltitude(camera));
      },
      fitToCoordinates(coordinates, options) {
        isShoppersMove.current = false;
        map.current?.fitToCoordinates(coordinates, options);
      },
      coordinateForPoint: async (point) => map.current?.coordinateForPoint(point) ?? center,
    }),
    [center],
  );

  // Without a key Google's map stops the app. iOS has a map of its own to fall back on.
  if (isAndroid && !hasKey()) {
    return (
      <View style={[styles.blank, props.style]} onLayout={props.onLayout} testID={props.testID} />
    );
  }

  return (
    <KitMapView
      ref={map}
      provider={hasKey() ? 'google' : undefined}
      initialCamera={{ pitch: 0, heading: 0, ...withAltitude(initialCamera) }}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onMapLoaded={onMapLoaded}
      onPanDrag={hasKey() ? undefined : () => void (isShoppersMove.current = true)}
      onRegionChange={withGesture(onRegionChange)}
      onRegionChangeComplete={withGesture(onRegionChangeComplete)}
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
      {...props}
    />
  );
}

export function MapMarker(props: MapMarkerProps): ReactNode {
  return <Marker {...props} />;
}

const styles = StyleSheet.create({ blank: { backgroundColor: '#F1EEEA' } });
