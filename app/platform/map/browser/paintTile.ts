/*
 * Draws one square of a vector tile onto a canvas, working in points whatever the canvas's pixel
 * size. It fills the ground first and then follows the style's layers in order, so later layers
 * cover earlier ones. Each layer's features are picked by class and handed to the painter for
 * areas, lines or labels. The painters share one mapping from tile fractions to canvas points, and
 * the labels also share a list of the places already taken.
 */
import { TILE_SIZE } from '../camera';
import { LABEL_HALO_COLOR, lineWidthAt, type MapLayer, type ResolvedMapStyle, TOWN_ZOOM } from '../mapLayers';
import type { Feature, TilePart, XY } from './TileSource';

type Context = CanvasRenderingContext2D;
type Layer<Type> = MapLayer & { type: Type };

/** The app loads this font before its first screen. */
const LABEL_FONT = 'Raleway-Bold, sans-serif';
const LABEL_HEIGHT = 18;
/** A wide road just outside the tile still reaches into it. */
const OVERDRAW = 40;

/** Paints one tile on a plain canvas, which needs neither WebGL nor a worker. */
export const paintTile = (context: Context, part: TilePart, zoom: number, style: ResolvedMapStyle) => {
  // At magnification 4 the data tile is 2048 points wide. In the part with x = 1, a feature at x =
  // 0.3 lands at 614.4 - 512 = 102.4.
  const dataSize = TILE_SIZE * part.magnification;
  const toCanvas = ({ x, y }: XY): XY => ({
    x: x * dataSize - part.x * TILE_SIZE,
    y: y * dataSize - part.y * TILE_SIZE,
  });

  const isInView = (feature: Feature) => {
    const [min, max] = [toCanvas(feature.min), toCanvas(feature.max)];
    return Math.max(min.x, min.y) < TILE_SIZE + OVERDRAW && Math.min(max.x, max.y) > -OVERDRAW;
  };

  const trace = ({ lines }: Feature) => {
    for (const line of lines)
      line
        .map(toCanvas)
        .forEach(({ x, y }, index) => (index === 0 ? context.moveTo(x, y) : context.lineTo(x, y)));
  };

  const paintAreas = (layer: Layer<'area'>, features: Feature[]) => {
    context.fillStyle = layer.color;
    context.strokeStyle = layer.outlineColor ?? layer.color;
    context.lineWidth = 0.7;
    for (const feature of features.filter(isInView)) {
      context.beginPath();
      trace(feature);
      context.fill();
      if (layer.outlineColor) context.stroke();
    }
  };

  const paintLines = (layer: Layer<'line'>, features: Feature[]) => {
    context.strokeStyle = layer.color;
    context.lineWidth = lineWidthAt(zoom, layer);
    for (const feature of features.filter(isInView)) {
      context.beginPath();
      trace(feature);
      context.stroke();
    }
  };

  // The list lasts for one call and spans all label layers, so a label of an earlier layer keeps
  // its place and a later one that overlaps it is dropped.
  const placed: (XY & { halfWidth: number })[] = [];

  const paintLabel = (layer: Layer<'label'>, { name, lines: [line = []] }: Feature) => {
    // Takes the two points around the middle of the line: of five points, those at index 1 and 2.
    // A place has a single point, which then serves as both ends.
    const [from, to = from] = line.slice(Math.max(0, Math.floor(line.length / 2) - 1));
    if (!name || !from || !to) return;
    const text = layer.isUpperCase ? name.toUpperCase() : name;
    const halfWidth = context.measureText(text).width / 2;
    const middle = { x: (from.x + to.x) / 2, y: (from.y + to.y) / 2 };
    const { x, y } = toCanvas(middle);

    // In a data tile 512 points wide, a middle at x = 0.05 is 25.6 points from the edge, so a name
    // with a half width of 30 is left out.
    if (layer.followsLine) {
      // The next data tile holds another piece of the line, and would not finish the word.
      if (Math.min(middle.x, middle.y, 1 - middle.x, 1 - middle.y) * dataSize < halfWidth) return;
    } else {
      const collides = placed.some(
        (other) =>
          Math.abs(x - other.x) < halfWidth + other.halfWidth && Math.abs(y - other.y) < LABEL_HEIGHT,
      );
      if (collides) return;
      placed.push({ x, y, halfWidth });
    }

    context.save();
    context.translate(x, y);
    // The arctangent stays within a quarter turn, so text is never upside down. A single point
    // gives 0 / 0, and the NaN becomes no rotation.
    context.rotate(Math.atan((to.y - from.y) / (to.x - from.x)) || 0);
    // The halo goes first, because the stroke would otherwise cover the edges of the letters.
    context.strokeText(text, 0, 0);
    context.fillText(text, 0, 0);
    context.restore();
  };

  const paintLabels = (layer: Layer<'label'>, features: Feature[]) => {
    // The upper limit is exclusive and the lower one inclusive, so of two layers that meet at zoom
    // 11 just one is painted there.
    if (zoom >= (layer.maxZoom ?? Infinity)) return;
    context.font = `${layer.fontSize}px ${LABEL_FONT}`;
    context.fillStyle = layer.color;
    context.strokeStyle = LABEL_HALO_COLOR;
    context.lineWidth = 2.5;
    for (const feature of features) paintLabel(layer, feature);
  };

  // A canvas of 1024 pixels gets a scale of 2. The context must arrive unscaled, since this
  // multiplies any scale it already has.
  context.scale(context.canvas.width / TILE_SIZE, context.canvas.height / TILE_SIZE);
  context.lineCap = context.lineJoin = 'round';
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.fillStyle = zoom < TOWN_ZOOM ? style.countrysideColor : style.townColor;
  context.fillRect(0, 0, TILE_SIZE, TILE_SIZE);

  for (const layer of style.layers) {
    if (zoom < (layer.minZoom ?? 0)) continue;
    const features = part.data(layer.source).filter(({ kind }) => layer.classes?.includes(kind) ?? true);
    if (layer.type === 'area') paintAreas(layer, features);
    else if (layer.type === 'line') paintLines(layer, features);
    else paintLabels(layer, features);
  }
};
