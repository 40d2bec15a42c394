import { isMap, isOrderedSet, Map, OrderedSet } from 'immutable';

/** The persisted state may have the shape of any earlier version. */
type Stored = { [slice: string]: unknown };

type StoredRecord = { category_id?: unknown };
type Categorised = { category_id: unknown[] };

const inCategoryList = (record: StoredRecord): Categorised => {
  const ids = record.category_id ?? [];
  return { ...record, category_id: Array.isArray(ids) ? ids : [ids] };
};

/** Splits the single list into one list per category. */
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
  /** Category ids become numbers everywhere. */
  3: (stored: Stored): Stored => ({
    ...stored,
    listShownItemIDs: withNumberKeys(stored.listShownItemIDs),
    itemsByCategoryPagination: withNumberKeys(stored.itemsByCategoryPagination),
  }),
};
