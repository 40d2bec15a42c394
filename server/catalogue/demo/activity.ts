import { accountID, personID } from '../../accounts/demo/people';
import { demoAccounts } from '../../demo/accounts';
import { LIVELY_VENUE } from '../../demo/livelyVenue';
import { Random } from '../../demo/Random';
import { HOUR } from '../../world/durations';
import type { World } from '../../world/World';
import type { CheckIn } from '../CheckIn';
import type { Favorite } from '../Favorite';
import type { Item } from '../Item';
import { demoItems } from './demoItems';

/** This place has enough followers for more than one page. */
const POPULAR_PLACE = LIVELY_VENUE.slug;

const PEOPLE = 36;
const newcomer = accountID(demoAccounts.newcomer);
const main = accountID(demoAccounts.main);

const activePeople = Array.from({ length: PEOPLE }, (_, index) => String(index + 1)).filter(
  (id) => id !== newcomer,
);

const hoursAgo = (world: World, hours: number) => world.ago(hours * HOUR);

const popularity = ({ slug, featured }: Item) => (slug === POPULAR_PLACE ? 0.85 : featured ? 0.3 : 0.08);

/** The main account gets favourites from many categories. */
export const seedFavorites = (world: World): Record<string, Favorite[]> =>
  Object.fromEntries(
    activePeople.map((id) => {
      const random = new Random(`favourites ${id}`);
      const liked = demoItems(world).filter(
        (item) => (item.slug === POPULAR_PLACE && id === main) || random.chance(popularity(item)),
      );
      // The timestamps are minutes apart, so that their order is unambiguous.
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
  const rated = random.sample(
    demoItems(world).filter((item) => item.rating.count > 0),
    24,
  );
  return Object.fromEntries(rated.map((item) => [item.id, { [main]: random.integer(3, 5) }]));
};

/** Seeds past check-ins, and an active one at the popular place. */
export const seedCheckIns = (world: World): CheckIn[] => {
  const random = new Random('visits');
  const places = demoItems(world).filter(({ item_type }) => item_type === 'places');
  const [friend, privateUser] = [demoAccounts.friend, demoAccounts.private].map(accountID);
  // The main account has more than one page of visits, and the private one has some to hide.
  const regulars = [main, undefined, privateUser, main, undefined, friend];
  const past = Array.from({ length: 60 }, (_, index) => {
    const time = hoursAgo(world, (61 - index) * 17.3);
    const user_id = regulars[index % 6] ?? random.pick(activePeople);
    return { user_id, venue_id: random.pick(places).id, active: false, created_at: time, updated_at: time };
  });
  const popular = places.filter(({ slug }) => slug === POPULAR_PLACE);
  const now = popular.map(({ id }) => {
    const time = hoursAgo(world, 0.5);
    return { user_id: personID('Aya'), venue_id: id, active: true, created_at: time, updated_at: time };
  });
  return [...past, ...now].map((visit, index) => ({ id: index + 1, venue_type: 'places', ...visit }));
};
