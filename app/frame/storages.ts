/*
 * Lists what the app persists: a storage named `root`, which merges the persisted slices of the
 * features, followed by the storages that features declare themselves.
 */
import { PaginationData } from '@/core/store/pagination';
import type { StorageConfig } from '@/core/store/persistence/StateStorage';

import { features } from './features';

const rootStorage: StorageConfig = {
  name: 'root',
  slices: Object.assign({}, ...features.map(({ persisted }) => persisted)),
  records: [PaginationData],
};

export const storages: readonly StorageConfig[] = [
  rootStorage,
  ...features.flatMap(({ storage }) => storage ?? []),
];
