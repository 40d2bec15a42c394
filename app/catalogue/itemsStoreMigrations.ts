import { isMap, isOrderedSet, Map, OrderedSet } from 'immutable';

/** What a device has of the item store, in whatever form an earlier version has left it. */
type Stored = { [slice: string]: unknown };

type StoredRecord = { category_id?: unknown };

const inCategoryList = (record: StoredRecord): StoredRecord =>
  record.category_id == null || Array.isArray(record.category_id)
    ? record
    : { ...record, category_id: [record.category_id] };

/** One list for all categories becomes a list for each. */
const splitByCategory = (shown: OrderedSet<number>, records: Map<number, StoredRecord>) =>
  shown.reduce((lists, itemID) => {
    const categoryIDs = records.get(itemID)?.category_id;
    if (!Array.isArray(categoryIDs)) return lists;
    return categoryIDs.reduce(
      (all: typeof lists, id) => all.update(Number(id), OrderedSet(), (ids) => ids.add(itemID)),
      lists,
    );
  }, Map<number, OrderedSet<number>>());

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
