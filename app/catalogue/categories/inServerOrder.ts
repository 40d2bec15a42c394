import { OrderedMap } from 'immutable';

/** Categories and links to web pages by their ids, in the order in which the server lists them all. */
export const inServerOrder = <Model extends { id: number; sortOrder: number }>(models: Iterable<Model>) =>
  OrderedMap(
    [...models].sort((a, b) => a.sortOrder - b.sortOrder).map((model): [number, Model] => [model.id, model]),
  );
