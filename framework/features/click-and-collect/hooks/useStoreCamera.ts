/*
 * Moves the map's camera on behalf of the click-and-collect map. A short timer has to pass after
 * mounting before the camera is placed for the first time, and from then on a change of the chosen
 * code places it again. The search and the filter call the returned functions directly for moves
 * that don't come from a choice. The free edge above and below is measured by the layout and kept
 * in a ref, ready for the next fit.
 */
import { useEffect, useRef, useState } from 'react';

import { useStaticCallback } from '@framework/core/hooks/useStaticCallback';
import { SheetPosition } from '@framework/features/addresses/model/sheet';
import type { MapLocation } from '@framework/features/addresses/model/types';
import type { MapHandle } from '@framework/platform/map/types';
import { useTimeout } from '@framework/ui/hooks/useTimeout';

import { toPoint } from '../model/stores';
import type { ClickAndCollectItem } from '../model/types';

const MAP_READY_MS = 400;
const STREET_ZOOM = 13;
const SIDE_EDGE = 30;

interface Scene {
  shownItems: ClickAndCollectItem[];
  selectedCode: string | null;
  selectedItem: ClickAndCollectItem | null;
  snapToIndex: (index: number) => void;
}

/** Looks at the selected location, or at all that are shown. A new list leaves the camera alone. */
export function useStoreCamera({ shownItems, selectedCode, selectedItem, snapToIndex }: Scene) {
  const mapRef = useRef<MapHandle>(null);
  // A ref, as a new edge should not redraw the screen or move the map. With a map 800 high, of
  // which at least 300 stays visible, the layout reports 50 + (800 - 300) / 2 = 300.
  const verticalEdge = useRef(0);
  const [isMapReady, setIsMapReady] = useState(false);
  const timeout = useTimeout();
  useEffect(() => timeout.start(() => setIsMapReady(true), MAP_READY_MS), [timeout]);

  const zoomTo = (place: MapLocation) =>
    mapRef.current?.animateCamera({ center: toPoint(place), zoom: STREET_ZOOM });

  // No places leave the camera where it is, and a single one gets the street zoom, as one point
  // has no extent to fit. Two or more are fitted between the edges.
  function fit(places: MapLocation[]) {
    const [first, second] = places;
    const edge = verticalEdge.current;
    if (second)
      mapRef.current?.fitToCoordinates(places.map(toPoint), {
        edgePadding: { top: edge, bottom: edge, left: SIDE_EDGE, right: SIDE_EDGE },
      });
    else if (first) zoomTo(first);
  }

  const placeCamera = useStaticCallback((code: string | null) => {
    if (!code) fit(shownItems);
    else if (selectedItem) {
      // A chosen code without an item in the list moves neither the map nor the sheet.
      zoomTo(selectedItem);
      snapToIndex(SheetPosition.low);
    }
  });
  const hasItems = shownItems.length > 0;
  // Depends on whether there are items, not on the items themselves. Going from 0 to 12 stores
  // places the camera, and going from 12 to 9 does not.
  useEffect(() => {
    if (isMapReady && hasItems) placeCamera(selectedCode);
  }, [isMapReady, hasItems, selectedCode, placeCamera]);

  return {
    mapRef,
    fit,
    zoomTo,
    // Without a `zoom`, the customer's own zoom level is kept.
    moveTo: (center: MapLocation) => mapRef.current?.animateCamera({ center }),
    onVerticalEdgeChange: useStaticCallback((edge: number) => {
      verticalEdge.current = edge;
    }),
  };
}
