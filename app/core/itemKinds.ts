/**
 * A place and an event go by four names each: in our records, in addresses and routes, in the usage counts, and in
 * the class names that the server puts beside other records.
 */
const names = {
  place: { itemType: 'places', analyticsType: 'PLACE', typeTag: 'DataManagement\\Models\\Place' },
  event: { itemType: 'events', analyticsType: 'EVENT', typeTag: 'DataManagement\\Models\\Event' },
} as const;

type Names = typeof names;

/** As our records say it. */
export type ItemKind = keyof Names;
/** As addresses, route parameters and the server's items say it. */
export type ItemType = Names[ItemKind]['itemType'];

export const itemTypeOf = <Kind extends ItemKind>(kind: Kind): Names[Kind]['itemType'] =>
  names[kind].itemType;

export const analyticsTypeOf = <Kind extends ItemKind>(kind: Kind): Names[Kind]['analyticsType'] =>
  names[kind].analyticsType;

export const isAPlace = (itemType: string | null | undefined) => itemType === names.place.itemType;

/** An item that doesn't say what it is counts as an event. */
export const kindOfItemType = (itemType: string | null | undefined): ItemKind =>
  isAPlace(itemType) ? 'place' : 'event';

/** Nothing for the other things that posts and visits may belong to. */
export const kindOfTypeTag = (typeTag: string | null | undefined): ItemKind | undefined => {
  if (typeTag === names.place.typeTag) return 'place';
  return typeTag === names.event.typeTag ? 'event' : undefined;
};
