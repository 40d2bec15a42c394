import { List, Map, OrderedMap, OrderedSet, Record, Set } from 'immutable';

/**
 * A value that JSON can't represent is encoded as an object with its type name under this key and its data in `of`.
 */
const KIND = '@';

// Only the kind that encoded the parts ever reads them.
// eslint-disable-next-line @typescript-eslint/no-explicit-any
type Parts = any;

type Kind = {
  name: string;
  includes(value: unknown): boolean;
  partsOf(value: Parts): Parts;
  make(parts: Parts): unknown;
};

export type RecordFactory = Record.Factory<Parts>;

const collection = (name: string, includes: Kind['includes'], make: Kind['make']): Kind => ({
  name,
  includes,
  partsOf: (value) => [...value],
  make,
});

// The ordered kinds come first, because `Map.isMap` is also true for an `OrderedMap`.
const COMMON_KINDS: Kind[] = [
  collection('OrderedMap', OrderedMap.isOrderedMap, OrderedMap),
  collection('Map', Map.isMap, Map),
  collection('OrderedSet', OrderedSet.isOrderedSet, OrderedSet),
  collection('Set', Set.isSet, Set),
  collection('List', List.isList, List),
  {
    name: 'Date',
    includes: (value) => value instanceof Date,
    partsOf: (date: Date) => date.getTime(),
    make: (time) => new Date(time),
  },
  {
    name: 'Number',
    includes: (value) => typeof value === 'number' && !Number.isFinite(value),
    partsOf: String,
    make: Number,
  },
  { name: 'Undefined', includes: (value) => value === undefined, partsOf: () => null, make: () => undefined },
  {
    name: 'Object',
    includes: (value) => isPlain(value) && KIND in value,
    partsOf: Object.entries,
    make: Object.fromEntries,
  },
];

const recordKind = (factory: RecordFactory): Kind => {
  const name = Record.getDescriptiveName(factory());
  return {
    name,
    includes: (value) => Record.isRecord(value) && Record.getDescriptiveName(value) === name,
    partsOf: (record: Record<Parts>) => record.toObject(),
    make: factory,
  };
};

const isPlain = (value: unknown): value is object => {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
};

const isJSON = (value: unknown) =>
  typeof value === 'string' ||
  typeof value === 'boolean' ||
  value === null ||
  Number.isFinite(value) ||
  Array.isArray(value) ||
  (isPlain(value) && !(KIND in value));

/** Serialises state to text and back, preserving the type of every value. */
export const createStateEncoding = (records: readonly RecordFactory[], onDamage: () => void) => {
  const kinds = [...COMMON_KINDS, ...records.map(recordKind)];
  const kindsByName = new globalThis.Map(kinds.map((kind) => [kind.name, kind]));

  /** `JSON.stringify` passes the replacer the result of `toJSON`, so the original value is read from `this`. */
  function encode(this: Parts, key: string): unknown {
    const value: unknown = this[key];
    if (isJSON(value)) return value;
    const kind = kinds.find(({ includes }) => includes(value));
    // A function can't be serialised, and a model would come back as a plain object without its getters.
    if (!kind) throw new TypeError(`No kind for the value of "${key}"`);
    return { [KIND]: kind.name, of: kind.partsOf(value) };
  }

  /**
   * Decodes in place. Walking thousands of records takes as long as parsing them, and their few encoded values are near
   * the top, so the search is breadth-first and ends once it has found `atMost` of them.
   */
  const decode = (parsed: unknown, atMost: number): unknown => {
    const root = { parsed };
    const queue: Parts[] = [root];
    const found: [parent: Parts, key: string][] = [];
    for (const parent of queue) {
      if (found.length >= atMost) break;
      for (const key of Object.keys(parent)) {
        const value = parent[key];
        if (typeof value !== 'object' || value === null) continue;
        if (KIND in value) found.push([parent, key]);
        queue.push(value);
      }
    }
    // The innermost values come first, because a collection is made from its decoded parts.
    for (const [parent, key] of found.reverse()) {
      const kind = kindsByName.get(parent[key][KIND]);
      if (!kind) throw new TypeError('Unknown kind');
      parent[key] = kind.make(parent[key].of);
    }
    return root.parsed;
  };

  return {
    /** Throws when the value contains something that can't be serialised. */
    toText: (value: unknown): string => JSON.stringify(value, encode),

    /** Returns undefined for corrupt text. */
    fromText: <Value>(text: string): Value | undefined => {
      try {
        return decode(JSON.parse(text), text.split(`"${KIND}"`).length - 1) as Value;
      } catch {
        // The error is not reported, because its message quotes the text, which may contain a token or a post.
        onDamage();
        return undefined;
      }
    },
  };
};

export type StateEncoding = ReturnType<typeof createStateEncoding>;
