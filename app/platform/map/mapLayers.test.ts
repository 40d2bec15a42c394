/*
 * Checks how style rules reach a layer, which rule wins and what is ignored, by looking at the
 * colour of small roads.
 */
import { type MapStyleRule, resolveMapStyle } from './mapLayers';

/**
 * A layer that is switched off is missing from the result, so its colour is undefined. Without a
 * valid rule it keeps its own white.
 */
const laneColor = (rules: MapStyleRule[]) =>
  resolveMapStyle(rules).layers.find(({ classes }) => classes?.includes('minor'))?.color;

const red = { featureType: 'road', elementType: 'geometry', stylers: [{ color: '#ff0000' }] };

test.each<[string, MapStyleRule[], string | undefined]>([
  ['a rule reaches the types below its own', [red], '#ff0000'],
  ['a later rule wins', [red, { stylers: [{ color: '#0000ff' }] }], '#0000ff'],
  ['a colour name is ignored', [{ featureType: 'road.local', stylers: [{ color: 'black' }] }], '#ffffff'],
  ['a rule for labels leaves the geometry alone', [{ ...red, elementType: 'labels' }], '#ffffff'],
  [
    'a layer can be switched off',
    [red, { featureType: 'road', stylers: [{ visibility: 'off' }] }],
    undefined,
  ],
])('%s', (_title, rules, color) => expect(laneColor(rules)).toBe(color));
