import type { LayerSpecification, StyleSpecification } from '@maplibre/maplibre-react-native';

import { MAX_ZOOM, MIN_ZOOM } from './camera';
import {
  LABEL_HALO_COLOR,
  LINE_GROWTH,
  lineWidthAt,
  type MapLayer,
  type ResolvedMapStyle,
  TOWN_ZOOM,
} from './mapLayers';

const drawingOf = (layer: MapLayer) => {
  switch (layer.type) {
    case 'area':
      return {
        type: 'fill',
        paint: { 'fill-color': layer.color, 'fill-outline-color': layer.outlineColor ?? layer.color },
      };
    case 'line': {
      const stops = [MIN_ZOOM, MAX_ZOOM].flatMap((zoom) => [zoom, lineWidthAt(zoom, layer)]);
      return {
        type: 'line',
        layout: { 'line-cap': 'round', 'line-join': 'round' },
        paint: {
          'line-color': layer.color,
          'line-width': ['interpolate', ['exponential', LINE_GROWTH], ['zoom'], ...stops],
        },
      };
    }
    case 'label':
      return {
        type: 'symbol',
        ...(layer.maxZoom && { maxzoom: layer.maxZoom }),
        layout: {
          'text-field': ['get', 'name'],
          // The tile service has no glyphs for a list of several fonts.
          'text-font': ['Noto Sans Regular'],
          'text-size': layer.fontSize,
          'text-transform': layer.isUpperCase ? 'uppercase' : 'none',
          'symbol-placement': layer.followsLine ? 'line' : 'point',
        },
        paint: { 'text-color': layer.color, 'text-halo-color': LABEL_HALO_COLOR, 'text-halo-width': 1 },
      };
  }
};

/** Builds the style document of the phones' map engine. */
export const toNativeStyle = (tilesURL: string, style: ResolvedMapStyle): StyleSpecification => ({
  version: 8,
  glyphs: `${tilesURL}fonts/{fontstack}/{range}.pbf`,
  sources: { tiles: { type: 'vector', url: `${tilesURL}planet` } },
  layers: [
    {
      id: 'ground',
      type: 'background',
      paint: { 'background-color': ['step', ['zoom'], style.countrysideColor, TOWN_ZOOM, style.townColor] },
    },
    ...style.layers.map(
      (layer, index) =>
        ({
          id: `${layer.source}-${index}`,
          source: 'tiles',
          'source-layer': layer.source,
          minzoom: layer.minZoom ?? 0,
          filter: [
            'all',
            ['!=', ['get', 'brunnel'], 'tunnel'],
            layer.classes ? ['match', ['get', 'class'], layer.classes, true, false] : true,
          ],
          ...drawingOf(layer),
        }) as LayerSpecification,
    ),
  ],
});
