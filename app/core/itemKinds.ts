/**
 * Places and events each have four names: one in our records, one in URLs and routes, one in analytics, and the
 * class name that the server uses in polymorphic relations.
 */
const names = {
  place: { itemType: 'places', analyticsType: 'PLACE', typeTag: 'DataManagement\\Models\\Place' },
  event: { itemType: 'events', analyticsType: 'EVENT', typeTag: 'DataManagement\\Models\\Event' },
} as const;

/** Our records use these names. */
export type ItemKind = keyof typeof names;

const kindNamed = (vocabulary: keyof (typeof names)[ItemKind], name: unknown) =>
  (['place', 'event'] as const).find((kind) => names[kind][vocabulary] === name);

export const itemTypeOf = (kind: ItemKind) => names[kind].itemType;
export const analyticsTypeOf = (kind: ItemKind) => names[kind].analyticsType;

/** These return undefined for other types, since notifications, posts and visits may refer to something else. */
export const kindOfItemType = (itemType: unknown) => kindNamed('itemType', itemType);
export const kindOfTypeTag = (typeTag: unknown) => kindNamed('typeTag', typeTag);
