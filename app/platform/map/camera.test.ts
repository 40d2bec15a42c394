/*
 * Checks the conversions between regions and cameras by sending values there and back, and by
 * working out where fitted points land on the screen.
 */
import { cameraAround, cameraForRegion, regionOfCamera } from './camera';

const size = { width: 390, height: 600 };
const lyon = { latitude: 45.764, longitude: 4.8357 };

test('a region is shown whole, and a reported region restores its camera', () => {
  // The height decides the zoom here, so more longitude is visible than was asked for.
  const camera = cameraForRegion({ ...lyon, latitudeDelta: 0.1, longitudeDelta: 0.0421 }, size);
  const shown = regionOfCamera(camera, size);
  expect(shown.latitudeDelta).toBeCloseTo(0.1, 6);
  expect(shown.longitudeDelta).toBeGreaterThan(0.0421);
  expect(cameraForRegion(shown, size).zoom).toBeCloseTo(camera.zoom, 6);
  expect(cameraForRegion(lyon, size, 12).zoom).toBe(12);
});

test('a fit keeps its margins free, and stops at street level for a single point', () => {
  const points = [lyon, { latitude: 45.765, longitude: 4.8647 }];
  const region = regionOfCamera(cameraAround(points, size, { top: 0, bottom: 0, left: 100, right: 0 }), size);
  const xOf = (longitude: number) =>
    (0.5 + (longitude - region.longitude) / region.longitudeDelta) * size.width;
  // The left margin of 100 leaves 290 points, which the two longitudes fill exactly.
  expect(points.map(({ longitude }) => Math.round(xOf(longitude)))).toEqual([100, 390]);

  const smallSize = { width: 320, height: 140 };
  const smallMap = cameraAround(points, smallSize, { top: 111, bottom: 30, left: 70, right: 70 });
  // The side margins of 140 are under 60 % of 320 and stay whole, which leaves 180 points for the
  // 0.029 degrees.
  expect(regionOfCamera(smallMap, smallSize).longitudeDelta).toBeCloseTo((0.029 * 320) / 180, 6);

  const { center, zoom } = cameraAround([lyon], size);
  expect(zoom).toBe(16);
  expect(center.latitude).toBeCloseTo(lyon.latitude, 9);
});
