/** Maps each action type to itself, so that a misspelt type doesn't compile. */
export const createTypes = <const Name extends string>(names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { readonly [Type in Name]: Type };
