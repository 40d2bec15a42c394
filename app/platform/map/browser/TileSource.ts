import { VectorTile } from '@mapbox/vector-tile';
import { PbfReader } from 'pbf';

import { lazily } from '../../lazily';

export type XY = { x: number; y: number };

/** Coordinates are fractions of the tile's width. */
export type Feature = { kind: string; name?: string; min: XY; max: XY; lines: XY[][] };

/** Returns the features of one layer. */
type TileData = (layer: string) => Feature[];

/** This is the square of a data tile that a rendered tile shows, since zooms beyond the service's last magnify it. */
export type TilePart = { data: TileData; x: number; y: number; magnification: number };

const CACHED_TILES = 32;

const request = async (url: string) => {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`The tile service responded with ${response.status}`);
  return response;
};

const decodeLayer = (layer: VectorTile['layers'][string] | undefined): Feature[] =>
  Array.from({ length: layer?.length ?? 0 }).flatMap((_, index) => {
    const feature = layer?.feature(index);
    if (!feature || feature.properties.brunnel === 'tunnel') return [];
    const { properties, extent } = feature;
    const scaled = ({ x, y }: XY) => ({ x: x / extent, y: y / extent });
    const [left = 0, top = 0, right = 0, bottom = 0] = feature.bbox();
    return {
      kind: String(properties.class),
      name: properties.name?.toString(),
      min: scaled({ x: left, y: top }),
      max: scaled({ x: right, y: bottom }),
      lines: feature.loadGeometry().map((line) => line.map(scaled)),
    };
  });

/** Real tiles hold many layers that are never rendered, so each is decoded on first use. */
const decodeTile = (bytes: ArrayBuffer): TileData => {
  const { layers } = new VectorTile(new PbfReader(bytes));
  const decoded: Record<string, Feature[]> = {};
  return (name) => (decoded[name] ??= decodeLayer(layers[name]));
};

/** Loads vector tiles and keeps the most recently used ones. A failed request is made again on the next call. */
export class TileSource {
  private readonly cache = new Map<string, () => Promise<TileData>>();
  private readonly describe: () => Promise<{ tiles: string[]; maxzoom: number }>;

  constructor(tilesURL: string) {
    this.describe = lazily(async () => (await request(`${tilesURL}planet`)).json());
  }

  async load(zoom: number, { x, y }: XY): Promise<TilePart> {
    const { tiles, maxzoom } = await this.describe();
    const magnification = 2 ** Math.max(0, zoom - maxzoom);
    const url = String(tiles[0])
      .replace('{z}', String(Math.min(zoom, maxzoom)))
      .replace('{x}', String(Math.floor(x / magnification)))
      .replace('{y}', String(Math.floor(y / magnification)));
    return { data: await this.loadData(url), x: x % magnification, y: y % magnification, magnification };
  }

  private loadData(url: string) {
    const load =
      this.cache.get(url) ?? lazily(async () => decodeTile(await (await request(url)).arrayBuffer()));
    // A map iterates in insertion order, so the least recently used entry comes first.
    this.cache.delete(url);
    this.cache.set(url, load);
    for (const stale of [...this.cache.keys()].slice(0, -CACHED_TILES)) this.cache.delete(stale);
    return load();
  }
}
