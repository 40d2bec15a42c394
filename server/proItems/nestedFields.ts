import type { Body } from '../http/readBody';

const isFields = (value: unknown): value is Body =>
  typeof value === 'object' && value !== null && !(value instanceof File);

/**
 * Turns form fields such as "address[city_id]" into nested objects. They have no prototype, so a field named
 * "__proto__" is harmless.
 */
export const nestedFields = (form: Body): Body => {
  const root: Body = Object.create(null);
  for (const [name, value] of Object.entries(form)) {
    const path = name.match(/[^[\]]+/g) ?? [];
    let parent = root;
    path.forEach((key, depth) => {
      const known = parent[key];
      if (depth === path.length - 1) parent[key] = value;
      else parent = parent[key] = isFields(known) && !Array.isArray(known) ? known : Object.create(null);
    });
  }
  return root;
};

export const fieldsOf = (value: unknown): Body => (isFields(value) ? value : {});

/** Reads a JSON array, indexed form fields, or a single value. */
export const listOf = (value: unknown): unknown[] => {
  if (isFields(value)) return Object.values(value);
  return value === undefined || value === null || value === '' ? [] : [value];
};

/** Returns NaN for a missing or blank value, which `Number` would read as 0. */
export const numberOf = (value: unknown) =>
  typeof value === 'number' || (typeof value === 'string' && value.trim()) ? Number(value) : NaN;
