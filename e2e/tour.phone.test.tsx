import { isNavigator, type RouteEntry } from '@/frame/navigation/routeEntry';
import { RootSwitch } from '@/frame/navigation/routeTable';

import { firstLaunch, legs, routesOffTheTour } from './tour/legs';
import { withFurtherStops } from './tour/Stop';

const screensIn = (entries: readonly RouteEntry[]): string[] =>
  entries.flatMap(({ key, component }) => (isNavigator(component) ? screensIn(component.entries) : key));

test('every route has a stop on the tour, or a reason why it has none', () => {
  const stops = withFurtherStops([firstLaunch, ...legs.flatMap((leg) => leg.stops)]);
  const routes = [...stops.flatMap(({ route }) => route ?? []), ...Object.keys(routesOffTheTour)];
  expect(new Set(routes)).toEqual(new Set(screensIn(RootSwitch.entries)));
  expect(stops.map(({ name }) => name)).toEqual([...new Set(stops.map(({ name }) => name))]);
});
