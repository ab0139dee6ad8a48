import type { ReactNode, Ref } from 'react';
import type { LayoutChangeEvent, StyleProp, ViewStyle } from 'react-native';

export interface LatLng {
  latitude: number;
  longitude: number;
}

export interface Point {
  x: number;
  y: number;
}

export interface MapCamera {
  center: LatLng;
  zoom: number;
  pitch?: number;
  heading?: number;
  altitude?: number;
}

export interface EdgePadding {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface MapHandle {
  animateCamera(camera: { center: LatLng; zoom?: number }): void;
  fitToCoordinates(coordinates: LatLng[], options?: { edgePadding?: EdgePadding }): void;
  /** The place under a point measured from the map's top left corner. */
  coordinateForPoint(point: Point): Promise<LatLng>;
}

export type RegionListener = (center: LatLng, details: { isGesture?: boolean }) => void;

export interface MapViewProps {
  ref?: Ref<MapHandle>;
  initialCamera: MapCamera;
  showsUserLocation?: boolean;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  /** `MapMarker`s. */
  children?: ReactNode;
  onLayout?: (event: LayoutChangeEvent) => void;
  onMapLoaded?: () => void;
  /** A press on the map itself, not on a marker. */
  onPress?: () => void;
  onRegionChange?: RegionListener;
  /** Also called once for the initial camera. */
  onRegionChangeComplete?: RegionListener;
}

export interface MapMarkerProps {
  coordinate: LatLng;
  /** The middle of its lower edge stands on the coordinate. */
  children: ReactNode;
  zIndex?: number;
  accessibilityLabel?: string;
  testID?: string;
  onPress?: () => void;
}
