/*
 * Walks the legs of the tour through the React Native app under Jest, to show that its screens
 * mount with the demo data. Each leg launches the app, and `walk` goes down its stops through
 * `take`, `press` and `find`. The first test compares the route table with the stops and the
 * listed exceptions, and the last opens by route what no leg visits. System alerts are mocked, and
 * `press` answers them from the recorded call.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { RealtimeClient } from '@/core/realtime/RealtimeClient';
import { isNavigator, type RouteEntry } from '@/frame/navigation/routeEntry';
import { RootSwitch } from '@/frame/navigation/routeTable';
import { builtInCatalogues } from '@/localisation/catalogues/builtInCatalogues';
import { layOutMap } from '@/map/mapFixtures';
import type { RouteParams } from '@/screen/routes';

import { demoAccounts } from '../server/demo/accounts';
import { LIVELY_VENUE } from '../server/demo/livelyVenue';
import { launchApp, openLink, openRoute, TAB, waitForResponses } from './phone';
import { firstLaunch, HOME, legs, routesOffTheTour } from './tour/legs';
import { patternOf } from './tour/patternOf';
import { type Step, type Stop, type Target, withFurtherStops } from './tour/Stop';

// Jest computes no layout, so a list renders nothing beyond its initial rows.
jest.mock('@react-native/virtualized-lists/Lists/VirtualizedListProps', () => ({
  ...jest.requireActual('@react-native/virtualized-lists/Lists/VirtualizedListProps'),
  // A list that asks for 5 rows, or for none, gets 20, and one that asks for 30 keeps them.
  initialNumToRenderOrDefault: (rows = 0) => Math.max(rows, 20),
}));

/**
 * A navigator counts only through the screens inside it, not by its own key.
 */
const screensIn = (entries: readonly RouteEntry[]): string[] =>
  entries.flatMap(({ key, component }) => (isNavigator(component) ? screensIn(component.entries) : key));

test('every route has a stop on the tour, or a reason why it has none', () => {
  const stops = withFurtherStops([firstLaunch, ...legs.flatMap((leg) => leg.stops)]);
  const routes = [...stops.flatMap(({ route }) => route ?? []), ...Object.keys(routesOffTheTour)];
  expect(new Set(routes)).toEqual(new Set(screensIn(RootSwitch.entries)));
  // A repeated name makes the list longer than its set, so a, b, a fails against a, b.
  expect(stops.map(({ name }) => name)).toEqual([...new Set(stops.map(({ name }) => name))]);
});

const systemAlert = jest.spyOn(Alert, 'alert').mockImplementation();

const nameOf = ({ name }: Target) => name && patternOf(name, builtInCatalogues.fr);

const findAll = (target: Target) => {
  const { role, selected } = target;
  const name = nameOf(target);
  if (role === 'text') return screen.findAllByText(name ?? '');
  if (role === 'textbox' || role === 'region') return screen.findAllByLabelText(name ?? '');
  return screen.findAllByRole(role === 'tab' ? TAB : role, { name, selected });
};

/** A query that finds nothing throws, so there is always a first match. */
const find = async (target: Target) => (await findAll(target)).reduce((first) => first);

const pressMap = async (map: Target) => {
  await layOutMap();
  await fireEvent.press(await find(map), { nativeEvent: { lngLat: [4.8345, 45.7675] } });
};

/**
 * A choice of the last system alert goes before an element on screen. The record is cleared before
 * the choice runs, so an alert that the choice raises is kept for the next press, and one left
 * unanswered can't catch a later step.
 */
const press = async (target: Target) => {
  const choice = systemAlert.mock.lastCall?.[2]?.find(({ text = '' }) => nameOf(target)?.test(text));
  systemAlert.mockClear();
  if (choice) return act(async () => choice.onPress?.());
  if (target.name === 'accessibility_map') return pressMap(target);
  const element = await find(target);
  // A press on a disabled element does nothing and reports nothing, so the step would seem to have
  // worked.
  await waitFor(() => expect(element).toBeEnabled());
  await fireEvent.press(element);
};

const take = async (steps: Step[]) => {
  for (const step of steps) {
    if ('role' in step) await press(step);
    else if ('fill' in step) await fireEvent.changeText(await find(step.fill), step.text);
    else if ('link' in step) await openLink(step.link.slice(1));
    else if (step.on) await press(step.on);
  }
};

/** Most dialogs are the system's own on a phone, so the tour passes them by. */
const walk = async (stops: Stop[], from = HOME) => {
  // A dialog's further stops are left out with it.
  for (const stop of stops.filter(({ shows }) => shows.role !== 'dialog')) {
    await take(stop.open);
    await find(stop.shows);
    await waitForResponses();
    await take(stop.prepare ?? []);
    // Further stops start on this one, so each of them has to lead back to what it shows.
    await walk(stop.stops ?? [], stop.shows);
    await take(stop.close);
    await find(from);
  }
};

// The client would go on reconnecting after the server has stopped.
afterAll(() => RealtimeClient.destroyInstance());

test.each(legs)('every screen of the leg "$name" mounts with the demo data', async ({ as, stops }) => {
  await launchApp({ as });
  await walk(stops);
});

type OtherRoute = keyof typeof routesOffTheTour | 'ageConfirmationNotice';

/**
 * The mapped type demands an entry for each route off the tour, so one added there without an
 * entry here doesn't compile.
 */
const otherScreens: { [Name in OtherRoute]: { params?: RouteParams[Name]; shows: Target } } = {
  multipleEvents: { params: { itemID: LIVELY_VENUE.id }, shows: { role: 'heading', name: /^Chez Marthe/ } },
  activateAccount: {
    params: { navigateToNextScreen: jest.fn() },
    shows: { role: 'heading', name: 'activate_account_title' },
  },
  ageConfirmationNotice: { shows: { role: 'text', name: 'age_confirmation_notice_body' } },
  splash: { shows: HOME },
};

test('the screens that no leg visits mount too', async () => {
  await launchApp({ as: demoAccounts.main });
  for (const [name, { params, shows }] of Object.entries(otherScreens)) {
    await openRoute(name as OtherRoute, params);
    await find(shows);
  }
});
