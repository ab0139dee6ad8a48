import Constants from 'expo-constants';
import { useImperativeHandle, useRef, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import KitMapView, { Marker } from 'react-native-maps';

import { isAndroid } from '../os';
import type { MapMarkerProps, MapViewProps } from './types';

const hasKey = () => Constants.expoConfig?.extra?.hasMapsKey === true;

export function MapView({
  ref,
  initialCamera,
  onPress,
  onMapLoaded,
  ...props
}: MapViewProps): ReactNode {
  const map = useRef<KitMapView>(null);
  const { center } = initialCamera;

  useImperativeHandle(
    ref,
    () => ({
      animateCamera: (camera) => map.current?.animateCamera(camera),
      fitToCoordinates: (coordinates, options) =>
        map.current?.fitToCoordinates(coordinates, options),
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
      initialCamera={{ pitch: 0, heading: 0, ...initialCamera }}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onMapLoaded={onMapLoaded}
      onPress={({ nativeEvent }) => nativeEvent.action !== 'marker-press' && onPress?.()}
      {...props}
    />
  );
}

export function MapMarker(props: MapMarkerProps): ReactNode {
  return <Marker {...props} />;
}

const styles = StyleSheet.create({ blank: { backgroundColor: '#F1EEEA' } });
