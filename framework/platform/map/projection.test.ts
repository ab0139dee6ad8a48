/*
 * Checks that fitted places end on the inner edges of the padding, that the conversions to and
 * from the screen undo each other, and that a span of zero still gives a usable zoom.
 */
import { fit, toPlace, toScreen } from './projection';

const size = { width: 390, height: 600 };
const north = { latitude: 29.38, longitude: 47.99 };
const south = { latitude: 29.08, longitude: 48.08 };

test('fitted places touch the padding, and a point leads back to its place', () => {
  const viewpoint = fit([north, south], size, { top: 50, bottom: 250, left: 30, right: 30 });
  const point = toScreen(south, viewpoint, size);

  expect(toScreen(north, viewpoint, size).y).toBeCloseTo(50);
  // The lower limit is 600 - 250 = 350; here the height, not the width, decides the zoom.
  expect(point.y).toBeCloseTo(350);
  expect(toPlace(point, viewpoint, size).latitude).toBeCloseTo(south.latitude, 8);
  expect(toPlace(point, viewpoint, size).longitude).toBeCloseTo(south.longitude, 8);
});

test('places that coincide give the closest zoom, not an infinite one', () => {
  expect(fit([north, north], size).zoom).toBe(19);
});
