import { AppState } from 'react-native';

/** "inactive" only on iOS: something of the system's covers the app for a moment. */
export type AppStateStatus = 'active' | 'inactive' | 'background';

const toStatus = (state: string | null): AppStateStatus =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState = {
  current: (): AppStateStatus => toStatus(AppState.currentState),
  /** Returns the way to stop. */
  subscribe(listener: (status: AppStateStatus) => void): () => void {
    const subscription = AppState.addEventListener('change', (state) => listener(toStatus(state)));
    return () => subscription.remove();
  },
};
