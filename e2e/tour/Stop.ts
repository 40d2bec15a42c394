import type { TextKey } from '@/localisation/Translate';
import type { RouteName } from '@/screen/routes';

/** A text of the app is named by its key, so that it fits both languages. Demo data are named by a pattern. */
export type Name = TextKey | RegExp | { either: TextKey[] };

type Role =
  'button' | 'checkbox' | 'dialog' | 'heading' | 'radio' | 'region' | 'searchbox' | 'tab' | 'textbox';

/** The first element of that role and name that is not covered by another screen. */
export type Target = { role: Role | 'text'; name?: Name; selected?: true };

/** A bare target is pressed. */
export type Step = Target | { fill: Target; text: string } | { key: string; on?: Target } | { link: string };

/** One screen, tab page, wizard step, drawer or dialog. */
export type Stop = {
  /** It is unique, and fit to be a file name. */
  name: string;
  /** Tab pages and overlays have no route of their own. */
  route?: RouteName;
  /** These steps start on the stop that lists this one. */
  open: Step[];
  /** This is on screen while the stop is open, whether or not its data have loaded. */
  shows: Target;
  /** These steps lead back to where `open` started. */
  close: Step[];
  /** A device shows this stop once, and its `close` is what gets the user past it. */
  isGate?: true;
  /** These steps come before the further stops are opened. */
  prepare?: Step[];
  stops?: Stop[];
};

/** A leg starts and ends on the home tab, and needs no other leg before it. */
export type Leg = {
  name: string;
  /** This is the e-mail address of a demo account. Without it the user is a guest. */
  as?: string;
  stops: Stop[];
};

export const withFurtherStops = (stops: Stop[]): Stop[] =>
  stops.flatMap((stop) => [stop, ...withFurtherStops(stop.stops ?? [])]);
