import { useSyncExternalStore, type ReactNode } from 'react';

import type { Persistor } from './Persistor';

type Props = {
  persistor: Pick<Persistor, 'isRestored' | 'subscribe'>;
  children: ReactNode;
};

/** Shows nothing until the state of the last start is back: a screen drawn before would act for nobody. */
export const PersistenceGate = ({ persistor, children }: Props) =>
  useSyncExternalStore(persistor.subscribe, persistor.isRestored) ? children : null;
