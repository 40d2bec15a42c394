import { isDeepEqual } from './isDeepEqual';

const mergeSets = (base: ReadonlySet<unknown>, edited: ReadonlySet<unknown>, latest: ReadonlySet<unknown>) =>
  new Set([
    ...[...latest].filter((entry) => edited.has(entry) || !base.has(entry)),
    ...[...edited].filter((entry) => !base.has(entry)),
  ]);

const trimmed = (value: unknown) => (typeof value === 'string' ? value.trim() : value);

/** The server trims texts, so the space that a phone's keyboard adds at the end would count as a change for ever. */
const isSame = (a: unknown, b: unknown) => isDeepEqual(trimmed(a), trimmed(b));

const mergeField = (base: unknown, edited: unknown, latest: unknown) => {
  if (isSame(base, edited) || isSame(edited, latest)) return latest;
  return base instanceof Set && edited instanceof Set && latest instanceof Set
    ? mergeSets(base, edited, latest)
    : edited;
};

/**
 * Carries over to `latest` what somebody has changed from `base` to `edited`. Each field counts as a whole, apart from
 * a set, whose entries were each added or removed.
 */
export const mergeChanges = <Fields extends object>(base: Fields, edited: Fields, latest: Fields): Fields => {
  const [before, after, now] = [base, edited, latest] as Record<string, unknown>[];
  const merged = Object.keys({ ...latest, ...edited }).map((field) => [
    field,
    mergeField(before?.[field], after?.[field], now?.[field]),
  ]);
  return Object.fromEntries(merged.filter(([, value]) => value !== undefined)) as Fields;
};
