import type { Name } from './Stop';

/** Matches the start of an accessible name, because a name may go on with a count or a field's value. */
export const patternOf = (name: Name, catalogue: object): RegExp => {
  if (name instanceof RegExp) return name;
  const sources = (typeof name === 'string' ? [name] : name.either).map((key) =>
    String(key.split('.').reduce((entries, segment) => Reflect.get(entries, segment), catalogue))
      .replace(/[.*+?^$()|[\]\\]/g, '\\$&')
      .replace(/\s+/g, '\\s+')
      .replace(/\{\{\w+\}\}/g, '.+'),
  );
  return new RegExp(`^(${sources.join('|')})(?![a-zà-ÿ])`, 'i');
};
