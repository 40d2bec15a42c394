import { AppState } from 'react-native';

/** Only iOS reports "inactive", while system UI briefly covers the app. */
type AppStateStatus = 'active' | 'inactive' | 'background';

const toStatus = (state: string | null): AppStateStatus =>
  state === 'background' || state === 'inactive' ? state : 'active';

export const appState = {
  current: (): AppStateStatus => toStatus(AppState.currentState),
  /** Returns an unsubscribe function. */
  subscribe(listener: (status: AppStateStatus) => void): () => void {
    const subscription = AppState.addEventListener('change', (state) => listener(toStatus(state)));
    return () => subscription.remove();
  },
};
