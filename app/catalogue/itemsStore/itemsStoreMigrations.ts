import { isMap, isOrderedSet, Map, OrderedSet } from 'immutable';

/** What a device has of the item store, in whatever form an earlier version has left it. */
type Stored = { [slice: string]: unknown };

type StoredRecord = { category_id?: unknown };
type Categorised = { category_id: unknown[] };

const inCategoryList = (record: StoredRecord): Categorised => {
  const ids = record.category_id ?? [];
  return { ...record, category_id: Array.isArray(ids) ? ids : [ids] };
};

/** One list for all categories becomes a list for each. */
const splitByCategory = (shown: OrderedSet<number>, records: Map<number, Categorised>) => {
  let lists = Map<number, OrderedSet<number>>();
  for (const itemID of shown) {
    for (const categoryID of records.get(itemID)?.category_id ?? [])
      lists = lists.update(Number(categoryID), OrderedSet(), (ids) => ids.add(itemID));
  }
  return lists;
};

const withNumberKeys = (slice: unknown) => (isMap(slice) ? slice.mapKeys(Number) : slice);

export const itemsStoreMigrations = {
  /** An item can be in several categories, and each category has its own list. */
  2: (stored: Stored): Stored => {
    const { items, listShownItemIDs } = stored;
    if (!isMap(items)) return stored;
    const records = (items as Map<number, StoredRecord>).map(inCategoryList);
    if (!isOrderedSet(listShownItemIDs)) return { ...stored, items: records };
    const lists = splitByCategory(listShownItemIDs as OrderedSet<number>, records);
    return { ...stored, items: records, listShownItemIDs: lists };
  },
  /** Categories are known by numbers everywhere. */
  3: (stored: Stored): Stored => ({
    ...stored,
    listShownItemIDs: withNumberKeys(stored.listShownItemIDs),
    itemsByCategoryPagination: withNumberKeys(stored.itemsByCategoryPagination),
  }),
};
