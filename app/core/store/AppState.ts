/**
 * The whole state of the store, which the frame declares from the reducers. Lower layers name what they read by their own
 * reducers, and use this only to check that the store has it.
 */
// Module augmentation works only with an interface.
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface AppState {}

/** Nothing is assignable to this when the store lacks a slice of `State`, or a field that it names. */
export type InStore<State> = AppState extends State ? unknown : never;
