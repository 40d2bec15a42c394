import { fieldsOf } from './serializationHelpers';

type FieldParsers = Record<string, (value: unknown) => unknown>;

type Parsed<Fields extends FieldParsers> = { [Name in keyof Fields]: ReturnType<Fields[Name]> };

/**
 * Makes the parser of a record from outside, whether the server sends it or an earlier version has stored it. Each field
 * goes through the parser of its name, which takes a value of the wrong type for a missing one. Other fields are dropped.
 *
 *     const parseCity = recordParser({ id: numberFrom, name: parseText });
 */
export const recordParser = <Fields extends FieldParsers>(fields: Fields) => {
  const parsers = Object.entries(fields);
  return (record: unknown) => {
    const values = fieldsOf(record);
    return Object.fromEntries(parsers.map(([name, parse]) => [name, parse(values[name])])) as Parsed<Fields>;
  };
};

/** For a field that holds a record, or nothing. */
export const optional =
  <Record>(parse: (record: unknown) => Record) =>
  (value: unknown) =>
    typeof value === 'object' && value !== null && !Array.isArray(value) ? parse(value) : undefined;

/**
 * For a response that is a list. Elements that are no records are dropped. A response without a list throws, because it
 * must not look as if there was nothing.
 */
export const eachOf =
  <Record>(parse: (record: unknown) => Record) =>
  (list: readonly unknown[]) =>
    list.flatMap((element) => optional(parse)(element) ?? []);

/** For a field that holds a list. Any other value counts as an empty one. */
export const listOf =
  <Record>(parse: (record: unknown) => Record) =>
  (value: unknown) =>
    Array.isArray(value) ? eachOf(parse)(value) : [];
