import { type Coords, type DoneCallback, GridLayer } from 'leaflet';

import { TILE_SIZE } from '../camera';
import type { ResolvedMapStyle } from '../mapLayers';
import { paintTile } from './paintTile';
import { TileSource } from './TileSource';

/** Leaflet counts zooms in tiles of 256 points, so its zoom is one higher than ours. */
export const LEAFLET_ZOOM_OFFSET = 1;

const FIRST_RETRY_DELAY = 2000;
const LONGEST_RETRY_DELAY = 30_000;

/** This Leaflet layer renders the vector tiles. */
export class GroundLayer extends GridLayer {
  private readonly source: TileSource;

  constructor(
    tilesURL: string,
    private readonly style: ResolvedMapStyle,
  ) {
    super({ tileSize: TILE_SIZE, updateWhenZooming: false, updateWhenIdle: false, keepBuffer: 1 });
    this.source = new TileSource(tilesURL);
  }

  protected override createTile(coords: Coords, done: DoneCallback) {
    const canvas = document.createElement('canvas');
    void this.paintWhenLoaded(canvas, coords).then(() => canvas.isConnected && done(undefined, canvas));
    return canvas;
  }

  /** A tile that fails is requested again for as long as it is on the map. */
  private async paintWhenLoaded(canvas: HTMLCanvasElement, coords: Coords, retryDelay = FIRST_RETRY_DELAY) {
    const zoom = coords.z - LEAFLET_ZOOM_OFFSET;
    const part = await this.source.load(zoom, coords).catch(() => undefined);
    if (!part) {
      await new Promise((resolve) => setTimeout(resolve, retryDelay));
      if (canvas.isConnected)
        await this.paintWhenLoaded(canvas, coords, Math.min(2 * retryDelay, LONGEST_RETRY_DELAY));
      return;
    }
    if (!canvas.isConnected) return;
    // Between two zoom levels a tile is stretched by up to 41 %, so even a plain screen needs spare pixels.
    canvas.width = canvas.height = TILE_SIZE * (devicePixelRatio > 1 ? 2 : 1.5);
    // The background would show through hairlines between stretched tiles, unless they overlap a little.
    canvas.style.width = canvas.style.height = `${TILE_SIZE + 0.75}px`;
    const context = canvas.getContext('2d');
    if (context) paintTile(context, part, zoom, this.style);
  }
}
