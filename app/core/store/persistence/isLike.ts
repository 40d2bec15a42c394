import { Record } from 'immutable';

export const isPlain = (value: object) => Object.getPrototypeOf(value) === Object.prototype;

export const isOfKind = (value: unknown, example: unknown) =>
  typeof example === 'object' && example !== null
    ? value instanceof Object && (isPlain(example) ? isPlain(value) : value instanceof example.constructor)
    : typeof value === typeof example;

/**
 * Whether a value has every part of the example, and each of its type. The first entry of an array stands for all of
 * them, and a part that is null or undefined for anything.
 */
export const isLike = (value: unknown, example: unknown): boolean => {
  if (example === null || example === undefined) return true;
  if (!isOfKind(value, example)) return false;
  if (Array.isArray(example)) return (value as unknown[]).every((entry) => isLike(entry, example[0]));
  const parts = Record.isRecord(example) ? example.toObject() : isPlain(example) ? example : {};
  return Object.entries(parts).every(([name, part]) =>
    isLike((value as { [name: string]: unknown })[name], part),
  );
};
