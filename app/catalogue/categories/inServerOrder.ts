import { OrderedMap } from 'immutable';

/** Merges categories and link categories, keyed by id, in the server's order. */
export const inServerOrder = <Model extends { id: number; sortOrder: number }>(models: Iterable<Model>) =>
  OrderedMap(
    [...models].sort((a, b) => a.sortOrder - b.sortOrder).map((model): [number, Model] => [model.id, model]),
  );
