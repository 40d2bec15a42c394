import { useEffect, useSyncExternalStore } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { initNetInfo } from '@/core/app/netInfo';
import { ActionCreatorsContext } from '@/screen/connectScreen';
import { ErrorBoundary } from '@/ui/loading/ErrorBoundary';
import { FailureMessage } from '@/ui/loading/FailureMessage';

import { bindActionCreators } from './actionCreators';
import { App } from './App';
import { restoreFromDevice } from './start/startUp';
import { persistor, store } from './store';

const actionCreators = bindActionCreators(store.dispatch);

// The first screen waits for it: better begin before there is one.
void restoreFromDevice(store);

// Made here, not when it is first drawn: the screens get ready while the device reads the state.
const app = (
  <ErrorBoundary name="App" renderFallback={(retry) => <FailureMessage failure="render" onRetry={retry} />}>
    <App />
  </ErrorBoundary>
);

/** Nothing is drawn before the state of the last start is back. */
export const Root = () => {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored);
  useEffect(() => void initNetInfo(), []);
  return (
    <Provider store={store}>
      <ActionCreatorsContext value={actionCreators}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>{isRestored && app}</SafeAreaProvider>
      </ActionCreatorsContext>
    </Provider>
  );
};
