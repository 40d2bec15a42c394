/** A table in which each name of an action type stands for itself, so that a misspelt one doesn't compile. */
export const createTypes = <const Name extends string>(names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Type in Name]: Type };
