import { perDemoDay } from '../../world/World';
import type { Item } from '../Item';
import { buildEvents } from './buildEvents';
import { buildPlaces } from './buildPlaces';
import { withCovers } from './withCovers';

/** Returns all demo places and events, with dates relative to the demo day. */
export const demoItems = perDemoDay((today): Item[] => {
  const places = buildPlaces(today);
  return withCovers([...places, ...buildEvents(today, places)]);
});
