type Intersection<Union> = (Union extends unknown ? (member: Union) => void : never) extends (
  member: infer All,
) => void
  ? All
  : never;

/** Merges objects and throws on a repeated key, where a spread would silently keep the last value. */
export const mergeUnique = <Member extends object>(kind: string, members: readonly Member[]) => {
  const merged: Record<string, unknown> = {};
  for (const [key, value] of members.flatMap((member) => Object.entries(member))) {
    if (Object.hasOwn(merged, key)) throw new Error(`There is more than one ${kind} named "${key}".`);
    merged[key] = value;
  }
  return merged as Intersection<Member>;
};
