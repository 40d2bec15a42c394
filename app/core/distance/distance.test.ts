import { formatKilometersDistance } from './formatKilometersDistance';
import { getDistanceBetweenCoordinatesInMeters } from './getDistanceBetweenCoordinatesInMeters';

test('computes the great-circle distance', () => {
  const lyon = { latitude: 45.764, longitude: 4.8357 };
  expect(getDistanceBetweenCoordinatesInMeters(lyon, lyon)).toBe(0);
  expect(getDistanceBetweenCoordinatesInMeters(lyon, { ...lyon, latitude: 46.764 })).toBe(111194.93);
  expect(getDistanceBetweenCoordinatesInMeters(lyon, { latitude: 48.8566, longitude: 2.3522 })).toBeCloseTo(
    391_500,
    -3,
  );
  expect(getDistanceBetweenCoordinatesInMeters(lyon, undefined)).toBeUndefined();
});

test('switches to kilometres at 1000 metres', () => {
  const distances = [undefined, 250.4, 999.6, 1000, 1499, 1500];
  expect(distances.map((meters) => formatKilometersDistance(meters, 'fr'))).toEqual(
    '0m 250m 1000m 1km 1km 2km'.split(' '),
  );
});
