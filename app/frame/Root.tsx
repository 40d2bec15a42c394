import { useEffect, useSyncExternalStore } from 'react';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { initNetInfo } from '@/core/app/netInfo';
import { ActionCreatorsContext } from '@/screen/connectScreen';
import { ErrorBoundary } from '@/ui/loading/ErrorBoundary';
import { FailureMessage } from '@/ui/loading/FailureMessage';
import { themeAlerts } from '@/ui/popups/themeAlerts';

import { bindActionCreators } from './actionCreators';
import { App } from './App';
import { restoreFromDevice } from './start/startUp';
import { persistor, store } from './store';

const actionCreators = bindActionCreators(store.dispatch);

// The first screen waits for this, so it starts at import time.
void restoreFromDevice(store);

// It is created at import time so that the screens initialise while the persisted state is read.
const app = (
  <ErrorBoundary name="App" renderFallback={(retry) => <FailureMessage failure="render" onRetry={retry} />}>
    <App />
  </ErrorBoundary>
);

/** Nothing renders until the user and the settings have been restored. */
export const Root = () => {
  const isReady = useSyncExternalStore(persistor.subscribe, persistor.isReadyToRender);
  useEffect(() => void initNetInfo(), []);
  useEffect(themeAlerts, []);
  return (
    <Provider store={store}>
      <ActionCreatorsContext value={actionCreators}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>{isReady && app}</SafeAreaProvider>
      </ActionCreatorsContext>
    </Provider>
  );
};
