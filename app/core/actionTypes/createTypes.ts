import type { ActionShapes, ActionType } from './ActionShapes';

/** Each name keeps its declaration in `ActionShapes`, so an editor leads from a use of the type to what it carries. */
type Types = { readonly [Type in keyof ActionShapes]: Type };

/** Maps each action type to itself, so that a misspelt or undeclared type doesn't compile. */
export const createTypes = <const Name extends ActionType>(names: readonly Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as Pick<Types, Name>;
