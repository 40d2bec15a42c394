/*
 * Builds the walls that a world starts with: the posts, and the last number used as an id. For
 * each published venue `plansFor` picks the plans, either written by hand or drawn by `planWall`,
 * and `buildPost` turns each plan into a stored post with its images and comments. Posts, comments
 * and images take their ids from the one counter `lastID`, which is handed over at the end so that
 * `nextID` carries on from there.
 */
import { accountID, personID, seedAccounts } from '../../accounts/demo/people';
import { seedFavorites } from '../../catalogue/demo/activity';
import { demoItems } from '../../catalogue/demo/demoItems';
import type { Item } from '../../catalogue/Item';
import { demoAccounts } from '../../demo/accounts';
import { LIVELY_VENUE } from '../../demo/livelyVenue';
import { Random } from '../../demo/Random';
import { HOUR } from '../../world/durations';
import type { World } from '../../world/World';
import type { Entry, Post, Walls } from '../Post';
import { livelyWall } from './livelyWall';
import type { PostPlan } from './PostPlan';
import { wallTexts } from './wallTexts';

/** Plans a few posts by the venue's followers, with photos of what its own images show. */
const planWall = (venue: Item, followers: string[]): PostPlan[] => {
  // Every draw below comes from this one generator, so an added or moved draw changes those that
  // follow it for the venue.
  const random = new Random(`wall ${venue.id}`);
  // The scene is the first folder of an image path: 'table/post-12.png' gives 'table'. The set
  // drops repeats.
  const scenes = [...new Set(venue.imagePaths.flatMap((path) => path.split('/', 1)))];
  // A venue with two followers gets at most two posts, and one without followers gets none.
  const texts = random.sample(wallTexts[venue.item_type], Math.min(followers.length, random.integer(3, 5)));
  const authors = random.sample(followers, texts.length);
  return texts.map(([text, reply], index) => {
    const by = authors[index] ?? '';
    // Followers are first names here, so a namesake of the author is left out too.
    const others = followers.filter((name) => name !== by);
    const isQuestion = text.endsWith('?');
    // The index spaces the posts out: for index 1, a draw of 0.5 gives 8 + 1.5 * 70 = 113 hours. A
    // question gets no photo, and gets its reply whenever there is somebody else to give it.
    return {
      by,
      hoursAgo: 8 + (index + random.next()) * 70,
      text,
      scenes: isQuestion ? [] : random.sample(scenes, random.integer(1, 3)),
      likes: random.integer(0, followers.length),
      comments: others.length > 0 && (isQuestion || random.chance(0.5)) ? [[random.pick(others), reply]] : [],
    };
  });
};

/** Featured venues and the main account's favourites get a wall. The walls of all other venues are empty. */
export const seedWalls = (world: World): Walls => {
  // The clock is read once, so all dates are relative to the same instant.
  const now = world.now().getTime();
  const accounts = seedAccounts(world);
  const favorites = seedFavorites(world);
  const people = Object.keys(favorites);
  let lastID = 0;

  const buildEntry = (by: string, body: string, time: number, likes: number): Entry => {
    const id = String(++lastID);
    const created_at = new Date(time).toISOString();
    const author_id = personID(by);
    const others = people.filter((person) => person !== author_id);
    return {
      id,
      author_id,
      body,
      likes: new Random(`likes ${id}`).sample(others, likes),
      created_at,
      updated_at: created_at,
    };
  };

  const buildPost = (venue: Item, plan: PostPlan): Post => {
    const { by, hoursAgo, text = '', scenes = [], likes = 0, comments = [], hasUpdates = false } = plan;
    const time = now - hoursAgo * HOUR;
    const entry = buildEntry(by, text, time, likes);
    // Comments are spread evenly between the post and now, but at most an hour apart. Two comments
    // on a post from 24 minutes ago come 8 and 16 minutes after it. The `+ 1` keeps the last one
    // in the past.
    const replyInterval = Math.min((now - time) / (comments.length + 1), HOUR);
    // `id` is evaluated before `path`, so an image's file name carries the same number as its id.
    return {
      ...entry,
      ...(plan.isEdited && { updated_at: new Date(time + HOUR).toISOString() }),
      venue_id: venue.id,
      images: scenes.map((scene) => ({ id: ++lastID, path: `${scene}/post-${lastID}.png` })),
      comments: comments.map(([name, reply], index) => ({
        ...buildEntry(name, reply, time + (index + 1) * replyInterval, reply.length % 4),
        isUnseen: hasUpdates,
      })),
      unseenLikes: hasUpdates ? entry.likes.slice(-1) : [],
    };
  };

  const plansFor = (venue: Item) => {
    if (venue.id === LIVELY_VENUE.id) return livelyWall;
    const followers = people.filter((id) => favorites[id]?.some(({ item_id }) => item_id === venue.id));
    if (!venue.featured && !followers.includes(accountID(demoAccounts.main))) return [];
    // People without an account are dropped, since an empty array adds nothing in `flatMap`.
    return planWall(
      venue,
      followers.flatMap((id) => accounts[id]?.first_name ?? []),
    );
  };

  const posts = demoItems(world)
    .filter(({ status }) => status === 'published')
    .flatMap((venue) => plansFor(venue).map((plan) => buildPost(venue, plan)));
  return { posts, lastID };
};
