import { perDemoDay } from '../../world/World';
import type { Item } from '../Item';
import { buildEvents } from './buildEvents';
import { buildPlaces } from './buildPlaces';

/** All places and events of the demo city as it is on one day. */
export const demoItems = perDemoDay((today): Item[] => {
  const places = buildPlaces(today);
  const events = buildEvents(today, places);
  return [
    ...places.map((place) => ({
      ...place,
      events: events.filter(({ place_id }) => place_id === place.id).map(({ id }) => ({ id })),
    })),
    ...events,
  ];
});
