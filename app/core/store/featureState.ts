import type { CreateSliceStorage } from './persistence/SliceStorage';
import type { StorageConfig } from './persistence/StateStorage';

/** The `never` parameters admit any reducer, whatever action type it declares. */
type Reducers = Record<string, (state: never, action: never) => unknown>;

/** The state that some reducers keep. Selectors and thunks name what they read with it. */
export type StateOf<Slices extends Reducers> = { [Key in keyof Slices]: ReturnType<Slices[Key]> };

/** Why the full-screen loader shows, which decides its text. */
type LoaderReason = 'loading' | 'saving';

type StorageWithin<Key, State> = Omit<StorageConfig, 'within' | 'slices'> & {
  within: Key;
  slices: { [Slice in keyof State & string]?: CreateSliceStorage<State[Slice]> };
};

type FeatureState<Actions extends object, Slices extends Reducers> = {
  /** Screens get these bound to the store, from `useActionCreators`. */
  actions: Actions;
  /** Their names are the keys of the state. */
  reducers: Slices;
  /** These slices persist under the storage key "root". */
  persisted?: NoInfer<{ [Key in keyof Slices]?: CreateSliceStorage<ReturnType<Slices[Key]>> }>;
  /** A large collection gets a storage key of its own, so that a failed write of it can't cost the session. */
  storage?: NoInfer<{ [Key in keyof Slices]: StorageWithin<Key, ReturnType<Slices[Key]>> }[keyof Slices]>;
  /** It runs after every action, so it must be cheap. */
  loader?: (state: NoInfer<StateOf<Slices>>) => LoaderReason | null;
};

/** Declares what a feature adds to the store. The frame lists the result once, in `features.ts`. */
export const featureState = <Actions extends object, Slices extends Reducers>(
  feature: FeatureState<Actions, Slices>,
) => feature;
