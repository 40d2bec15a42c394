/*
 * Builds the favourites and activity that the demo starts with, from the catalogue and the clock
 * of the given world. Choices come from generators with fixed seeds, and times count back from
 * `world.now()`, so the ages stay the same whatever the date. The functions return new records and
 * leave the world as it is.
 */
import type { CheckIn } from '../catalogue/checkIns';
import type { Favourite } from '../catalogue/favourites';
import type { Item } from '../catalogue/Item';
import type { World } from '../World';
import { demoAccounts } from './accounts';
import { accountID, personID } from './people';
import { Random } from './Random';

const HOUR = 3_600_000;

/** Everybody knows this one: its list of followers has more than one page. */
const BELOVED = 'chez-marthe-et-gustin';

const PEOPLE = 36;
const newcomer = accountID(demoAccounts.newcomer);
const main = accountID(demoAccounts.main);

/**
 * IDs are strings, here '1' to '36' without the newcomer's '4', whose lists must stay empty.
 */
const activePeople = Array.from({ length: PEOPLE }, (_, index) => String(index + 1)).filter(
  (id) => id !== newcomer,
);

const hoursAgo = (world: World, hours: number) =>
  new Date(world.now().getTime() - hours * HOUR).toISOString();

/**
 * The beloved place is tested first, as its 0.85 must win over the 0.3 of a featured item.
 */
const popularity = ({ slug, featured }: Item) => (slug === BELOVED ? 0.85 : featured ? 0.3 : 0.08);

/** What each person likes; the main account has a good mix. */
export const seedFavourites = (world: World): Record<string, Favourite[]> =>
  Object.fromEntries(
    activePeople.map((id) => {
      // Each person has a generator of their own, so leaving one out does not change what the
      // others like.
      const random = new Random(`favourites ${id}`);
      const liked = world.catalogue.filter(
        (item) => (item.slug === BELOVED && id === main) || random.chance(popularity(item)),
      );
      // Some minutes apart, so that no two have the same time.
      return [
        id,
        liked.map(({ id: item_id }, index) => ({
          item_id,
          created_at: hoursAgo(world, (liked.length - index) * 31.1),
        })),
      ];
    }),
  );

export const seedRatings = (world: World): Record<string, Record<string, number>> => {
  const random = new Random('ratings');
  const rated = random.some(
    world.catalogue.filter((item) => item.rating.count > 0),
    24,
  );
  return Object.fromEntries(rated.map((item) => [item.id, { [main]: random.whole(3, 5) }]));
};

/** Past visits, and one person who is at the beloved place right now. */
export const seedCheckIns = (world: World): CheckIn[] => {
  const random = new Random('visits');
  const places = world.catalogue.filter(({ item_type }) => item_type === 'places');
  const past = Array.from({ length: 60 }, (_, index) => {
    // The visits run from 1055.3 hours ago (61 × 17.3) to 34.6 hours ago (2 × 17.3), so all are
    // older than the current one.
    const time = hoursAgo(world, (61 - index) * 17.3);
    const user_id = index % 3 === 0 ? main : random.pick(activePeople);
    return { user_id, venue_id: random.pick(places).id, active: false, created_at: time, updated_at: time };
  });
  const beloved = places.filter(({ slug }) => slug === BELOVED);
  const now = beloved.map(({ id }) => {
    const time = hoursAgo(world, 0.5);
    return { user_id: personID('Aya'), venue_id: id, active: true, created_at: time, updated_at: time };
  });
  // Numbering comes after joining, so IDs rise with time and the current visit comes last.
  return [...past, ...now].map((visit, index) => ({ id: index + 1, venue_type: 'places', ...visit }));
};
