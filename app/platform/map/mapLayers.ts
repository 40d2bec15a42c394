/** A map style is a list of these rules, in the styling format of Google Maps. Later rules win. */
export type MapStyleRule = {
  featureType?: string;
  elementType?: string;
  /** Only `color` and `visibility` have an effect. */
  stylers: Record<string, string | number>[];
};

type Drawing =
  | { type: 'area'; outlineColor?: string }
  /** `width` applies at `LINE_WIDTH_ZOOM`, and `extraWidth` is added at every zoom. */
  | { type: 'line'; width: number; extraWidth?: number }
  | { type: 'label'; fontSize: number; maxZoom?: number; followsLine?: boolean; isUpperCase?: boolean };

/** `source` and `classes` select features of the OpenMapTiles schema. */
export type MapLayer = Drawing & { source: string; classes?: string[]; color: string; minZoom?: number };

/** `styledAs` is the feature type and the element type by which style rules address the layer. */
type Styleable = { color: string; styledAs?: [featureType: string, elementType: string] };

const LINE_WIDTH_ZOOM = 14;
/** Lines grow by this factor with each zoom level. */
export const LINE_GROWTH = 1.6;
/** Real data leave much of a town without a land use, so from this zoom on the ground has the town's colour. */
export const TOWN_ZOOM = 13;
export const LABEL_HALO_COLOR = 'rgba(255, 255, 255, 0.85)';

export const lineWidthAt = (
  zoom: number,
  { width, extraWidth = 0 }: { width: number; extraWidth?: number },
) => width * LINE_GROWTH ** (zoom - LINE_WIDTH_ZOOM) + extraWidth;

const FILL = 'geometry.fill';
const TEXT = 'labels.text.fill';

const countryside: Styleable = { color: '#e8eddf', styledAs: ['landscape.natural', FILL] };
const town: Styleable = { color: '#f1efe9', styledAs: ['landscape.man_made', FILL] };
const water: Styleable = { color: '#b3d6ee', styledAs: ['water', FILL] };

const area = (
  source: string,
  classes: string[],
  featureType: string,
  color: string,
): MapLayer & Styleable => ({
  type: 'area',
  source,
  classes,
  color,
  styledAs: [featureType, FILL],
});

const road = (
  classes: string[],
  featureType: string,
  width: number,
): MapLayer & Styleable & { type: 'line' } => ({
  type: 'line',
  source: 'transportation',
  classes,
  width,
  color: '#ffffff',
  styledAs: [featureType, FILL],
});

const highway = road(['motorway', 'trunk'], 'road.highway', 6.5);

/** The layers are listed from bottom to top, in their colours without any style. */
const LAYERS: (MapLayer & Styleable)[] = [
  { type: 'area', source: 'landuse', ...town },
  area('landuse', ['hospital'], 'poi.medical', '#f4e3e3'),
  area('landcover', ['grass', 'wood'], 'poi.park', '#cfe5c2'),
  area('aeroway', ['aerodrome'], 'transit.station.airport', '#e3e1ea'),
  { type: 'line', source: 'waterway', classes: ['river', 'canal'], width: 2, extraWidth: 1, ...water },
  { type: 'area', source: 'water', ...water },
  // Houses only shade the ground, so that they suit any style.
  {
    type: 'area',
    source: 'building',
    color: 'rgba(150, 120, 50, 0.09)',
    outlineColor: 'rgba(150, 120, 50, 0.12)',
    minZoom: 14,
  },
  { ...road(['minor', 'service'], 'road.local', 2.2), minZoom: 11 },
  road(['secondary', 'tertiary'], 'road.arterial', 4.2),
  road(['primary'], 'road.arterial', 6.5),
  { ...highway, extraWidth: 1.5, color: '#d5d5d5', styledAs: ['road.highway', 'geometry.stroke'] },
  highway,
  {
    type: 'label',
    source: 'waterway',
    classes: ['river'],
    fontSize: 12,
    followsLine: true,
    minZoom: 11,
    color: '#3b7fa3',
    styledAs: ['water', TEXT],
  },
  {
    type: 'label',
    source: 'place',
    classes: ['city', 'town'],
    fontSize: 16,
    maxZoom: 11,
    color: '#3f3b30',
    styledAs: ['administrative.locality', TEXT],
  },
  {
    type: 'label',
    source: 'place',
    classes: ['suburb', 'quarter', 'village'],
    fontSize: 11,
    isUpperCase: true,
    minZoom: 11,
    color: '#6d6652',
    styledAs: ['administrative.neighborhood', TEXT],
  },
];

/** A selector such as "road" also addresses "road.highway". */
const addresses = (selector = 'all', type: string) =>
  selector === 'all' || `${type}.`.startsWith(`${selector}.`);

/** The format knows no colour names, and ignores a rule that uses one. */
const isValidColor = (color: unknown): color is string => /^#[\da-f]{6}$/i.test(String(color));

const applyRules = (rules: readonly MapStyleRule[], { color, styledAs }: Styleable) => {
  const stylers = rules
    .filter(
      (rule) =>
        styledAs && addresses(rule.featureType, styledAs[0]) && addresses(rule.elementType, styledAs[1]),
    )
    .flatMap((rule) => rule.stylers)
    .reverse();
  return {
    color: stylers.map((styler) => styler.color).find(isValidColor) ?? color,
    isVisible: stylers.find((styler) => styler.visibility)?.visibility !== 'off',
  };
};

/** Translates a style into what the browser and the phones both render. */
export const resolveMapStyle = (rules: readonly MapStyleRule[]) => ({
  countrysideColor: applyRules(rules, countryside).color,
  townColor: applyRules(rules, town).color,
  layers: LAYERS.flatMap((layer): MapLayer[] => {
    const { color, isVisible } = applyRules(rules, layer);
    return isVisible ? [{ ...layer, color }] : [];
  }),
});

export type ResolvedMapStyle = ReturnType<typeof resolveMapStyle>;
