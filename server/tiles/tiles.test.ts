import { VectorTile } from '@mapbox/vector-tile';
import { gunzipSync } from 'node:zlib';
import { PbfReader } from 'pbf';

import { DEMO_POSITION } from '@/platform/demoPosition';

import { demoItems } from '../catalogue/demo/demoItems';
import { createApp } from '../createApp';
import { metresBetween } from '../demo/geography/distance';
import { corners } from '../demo/geography/streets';
import { LIVELY_VENUE } from '../demo/livelyVenue';
import { World } from '../world/World';
import { namedStreets, waters } from './cityPlan';
import { coveredBy, interpolate, segmentsOf, toPlane } from './plane';

jest.mock('expo-constants', () => ({}));

const world = new World();

test('no place and no street corner lies in water, and only bridges cross it', () => {
  const isWet = coveredBy(waters);
  expect(demoItems(world).filter(({ address }) => isWet(toPlane(address)))).toEqual([]);
  expect(corners.map(toPlane).filter(isWet)).toEqual([]);

  const crossings = namedStreets().filter(({ points }) =>
    segmentsOf(points).some(([from, to]) =>
      [0.25, 0.5, 0.75].some((share) => isWet(interpolate(from, to, share))),
    ),
  );
  expect(crossings).not.toEqual([]);
  expect(crossings.map(({ name }) => name).filter((name) => !/^(Pont|Passerelle) /.test(name ?? ''))).toEqual(
    [],
  );
});

test('a visitor from afar stands close enough to the lively venue to check in', () => {
  const { latitude: lat, longitude: lng } = DEMO_POSITION.coords;
  const near = demoItems(world).filter(({ address }) => metresBetween(address, { lat, lng }) < 50);
  expect(near).toContainEqual(expect.objectContaining(LIVELY_VENUE));
});

test('the tile of the city centre has streets, houses and names, and a tile outside the world is refused', async () => {
  const app = createApp(world);
  const response = await app.request('/tiles/planet/14/8412/5843');
  const { layers } = new VectorTile(new PbfReader(gunzipSync(await response.arrayBuffer())));
  expect(Object.keys(layers)).toEqual(
    expect.arrayContaining(['transportation', 'building', 'water', 'place']),
  );

  expect((await app.request('/tiles/planet/15/0/0')).status).toBe(404);
  expect((await app.request('/tiles/planet/2/4/0')).status).toBe(404);
});
