import { GeoJSONVT } from '@maplibre/geojson-vt';
import { fromGeojsonVt } from '@maplibre/vt-pbf';
import type { Feature, Geometry, Position } from 'geojson';

import { planCity, type Shape } from './cityPlan';
import { toLongitudeLatitude } from './plane';

/** Clients magnify the tiles of this zoom for all closer ones. */
export const MAX_ZOOM = 14;

const EXTENT = 4096;

const indexLayers = (
  layers: Record<string, Shape[]>,
  { minPoints, buffer }: { minPoints: number; buffer: number },
  toGeometry: (positions: Position[]) => Geometry,
) =>
  Object.entries(layers).map(([layer, shapes]) => {
    const features = shapes
      .filter(({ points }) => points.length >= minPoints)
      .map(({ kind, name, points }): Feature => ({
        type: 'Feature',
        properties: { ...(kind && { class: kind }), ...(name && { name }) },
        geometry: toGeometry(points.map(toLongitudeLatitude)),
      }));
    const options = { maxZoom: MAX_ZOOM, indexMaxZoom: 0, extent: EXTENT, buffer };
    return { layer, index: new GeoJSONVT({ type: 'FeatureCollection', features }, options) };
  });

const indexCity = () => {
  const { areas, lines, points } = planCity();
  return [
    ...indexLayers(areas, { minPoints: 3, buffer: 64 }, (ring) => ({
      type: 'Polygon',
      coordinates: [[...ring, ...ring.slice(0, 1)]],
    })),
    ...indexLayers(lines, { minPoints: 2, buffer: 64 }, (coordinates) => ({
      type: 'LineString',
      coordinates,
    })),
    // A name reaches far into the neighbouring tiles, which must render their part of it.
    ...indexLayers(points, { minPoints: 1, buffer: 1024 }, ([coordinates = []]) => ({
      type: 'Point',
      coordinates,
    })),
  ];
};

/** The city is planned for the first tile, so that a server that is never asked for a map starts without delay. */
let indexes: ReturnType<typeof indexCity> | undefined;

/** Returns a tile of the demo city in the Mapbox Vector Tile format. */
export const cutTile = (zoom: number, x: number, y: number) => {
  indexes ??= indexCity();
  const layers = indexes.flatMap(({ layer, index }) => {
    const tile = layer === 'building' && zoom < MAX_ZOOM ? null : index.getTile(zoom, x, y);
    return tile ? [[layer, tile]] : [];
  });
  return fromGeojsonVt(Object.fromEntries(layers), { version: 2, extent: EXTENT });
};
