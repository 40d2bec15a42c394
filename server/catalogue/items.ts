import type { Account } from '../accounts/Account';
import { slice, type World } from '../world/World';
import { demoItems } from './demo/demoItems';
import type { Item } from './Item';

/** It holds the complete record of each item that changed since the demo city was built. */
const changedItems = slice<Record<string, Item>>('items', () => ({}));

export const allItems = (world: World): Item[] => {
  const changed = changedItems(world);
  const items = demoItems(world);
  return Object.keys(changed).length === 0 ? items : items.map((item) => changed[item.id] ?? item);
};

export const findItem = (world: World, type: string, id: string | number): Item | undefined =>
  allItems(world).find((item) => item.item_type === type && String(item.id) === String(id));

/** An unpublished item is visible only to its owner. */
export const isVisibleTo = (item: Item, viewer: Account | undefined): boolean =>
  item.status === 'published' || (viewer !== undefined && item.owner_id === viewer.id);

export const changeItem = (world: World, item: Item, changes: Partial<Item>) => {
  changedItems(world)[item.id] = { ...item, ...changes, updated_at: world.now().toISOString() };
};
