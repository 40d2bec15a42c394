import { slice, type World } from '../world/World';
import { seedWalls } from './demo/seedWalls';
import type { Entry, Post, Walls } from './Post';

export const walls = slice<Walls>('walls', seedWalls);

export const nextID = (world: World) => ++walls(world).lastID;

/** No two entries of a list may share a date, or the date cursor would skip one of them. */
export const createEntry = (world: World, authorID: string, body: string, siblings: Entry[]): Entry => {
  const time = siblings.reduce(
    (earliest, { created_at }) => Math.max(earliest, Date.parse(created_at) + 1),
    world.now().getTime(),
  );
  const created_at = new Date(time).toISOString();
  return {
    id: String(nextID(world)),
    author_id: authorID,
    body,
    likes: [],
    created_at,
    updated_at: created_at,
  };
};

/** The app shows an entry as edited when its two dates differ. */
export const editEntry = (world: World, entry: Entry, body: string) => {
  const time = Math.max(world.now().getTime(), Date.parse(entry.created_at) + 1);
  Object.assign(entry, { body, updated_at: new Date(time).toISOString() });
};

export const withOrWithout = (userIDs: string[], userID: string, isIncluded: boolean) => [
  ...userIDs.filter((id) => id !== userID),
  ...(isIncluded ? [userID] : []),
];

export const postsBy = (world: World, userID: string): Post[] =>
  walls(world).posts.filter(({ author_id }) => author_id === userID);

/** Returns the image paths of a user's posts, newest post first. */
export const postedPhotos = (world: World, userID: string) =>
  postsBy(world, userID)
    .sort((a, b) => b.created_at.localeCompare(a.created_at))
    .flatMap(({ images }) => images.map(({ path }) => path));
