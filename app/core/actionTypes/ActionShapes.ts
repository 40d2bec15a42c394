/** A plain action carries a payload or nothing. */
export type Plain<Payload = undefined> = { payload: Payload };

/** An asynchronous action carries its meta in every phase, and the value of its promise in the success phase. */
export type Async<Payload = unknown, Meta = undefined> = { payload: Payload; meta: Meta };

/**
 * Says what the actions of each type carry. Every module of action creators adds the types that it dispatches, with
 * `declare module '@/core/actionTypes/ActionShapes'`, and the reducers of all features follow.
 */
// It is empty because only a feature knows what its actions carry.
// eslint-disable-next-line @typescript-eslint/no-empty-object-type
export interface ActionShapes {}

export type ActionType = keyof ActionShapes;
