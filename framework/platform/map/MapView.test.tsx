/*
 * Checks on iOS that a drag marks the next settled region as the shopper's own move.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { actAs } from '@test/kits';
import { MapView } from './MapView';

const PLACE = { latitude: 29.34, longitude: 48.08 };

test("tells a shopper's drag from the app's own moves on Apple's map, which does not", async () => {
  actAs('ios');
  const gestures: unknown[] = [];
  await render(
    <MapView
      testID="map"
      initialCamera={{ center: PLACE, zoom: 10 }}
      onRegionChangeComplete={(_, { isGesture }) => gestures.push(isGesture)}
    />,
  );
  const settle = () =>
    fireEvent(screen.getByTestId('map'), 'regionChangeComplete', PLACE, { isGesture: false });

  // The map says false both times, so only the drag in between can turn the second answer to true.
  await settle();
  await fireEvent(screen.getByTestId('map'), 'panDrag');
  await settle();
  expect(gestures).toEqual([false, true]);
});
