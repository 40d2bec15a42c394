import type { Account } from '../accounts/Account';
import { slice, type World } from '../world/World';
import { demoDrafts } from './demo/demoDrafts';
import { demoItems } from './demo/demoItems';
import type { Item } from './Item';

/** It holds the complete record of each item that was created or changed, and null for each deleted one. */
const changedItems = slice<Record<string, Item | null>>('items', () => ({}));

export const allItems = (world: World): Item[] => {
  const seeded = [...demoItems(world), ...demoDrafts(world)];
  const changes = Object.entries(changedItems(world));
  if (changes.length === 0) return seeded;
  const items = new Map<number, Item | null>(seeded.map((item) => [item.id, item]));
  for (const [id, item] of changes) items.set(Number(id), item);
  return [...items.values()].filter((item) => item !== null);
};

/** The ids of the demo items lie below this one. */
const FIRST_CREATED_ID = 1_000_000;

/** The id of a deleted item is never reused, since favourites and posts may still refer to it. */
export const nextItemID = (world: World) =>
  Math.max(FIRST_CREATED_ID - 1, ...Object.keys(changedItems(world)).map(Number)) + 1;

export const findItem = (world: World, type: string, id: string | number): Item | undefined =>
  allItems(world).find((item) => item.item_type === type && String(item.id) === String(id));

/** An unpublished item is visible only to its owner. */
export const isVisibleTo = (item: Item, viewer: Account | undefined): boolean =>
  item.status === 'published' || (viewer !== undefined && item.owner_id === viewer.id);

export const changeItem = (world: World, item: Item, changes: Partial<Item>) => {
  changedItems(world)[item.id] = { ...item, ...changes, updated_at: world.now().toISOString() };
};

export const removeItem = (world: World, item: Item) => {
  changedItems(world)[item.id] = null;
};
