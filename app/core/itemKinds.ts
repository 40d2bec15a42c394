/**
 * A place and an event go by four names each: in our records, in addresses and routes, in the usage counts, and in
 * the class names that the server puts beside other records.
 */
const names = {
  place: { itemType: 'places', analyticsType: 'PLACE', typeTag: 'DataManagement\\Models\\Place' },
  event: { itemType: 'events', analyticsType: 'EVENT', typeTag: 'DataManagement\\Models\\Event' },
} as const;

/** As our records say it. */
export type ItemKind = keyof typeof names;

const kindNamed = (vocabulary: keyof (typeof names)[ItemKind], name: unknown) =>
  (['place', 'event'] as const).find((kind) => names[kind][vocabulary] === name);

export const itemTypeOf = (kind: ItemKind) => names[kind].itemType;
export const analyticsTypeOf = (kind: ItemKind) => names[kind].analyticsType;

/** Notifications, posts and visits may belong to something else. */
export const kindOfItemType = (itemType: unknown) => kindNamed('itemType', itemType);
export const kindOfTypeTag = (typeTag: unknown) => kindNamed('typeTag', typeTag);
