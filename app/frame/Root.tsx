import { useEffect } from 'react';
import { Dimensions } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { initNetInfo } from '@/core/app/netInfo';
import { ActionCreatorsContext } from '@/screen/useActionCreators';
import { ErrorBoundary } from '@/ui/loading/ErrorBoundary';
import { FailureMessage } from '@/ui/loading/FailureMessage';
import { themeAlerts } from '@/ui/popups/themeAlerts';

import { bindActionCreators } from './actionCreators';
import { App } from './App';
import { store } from './store';

const actionCreators = bindActionCreators(store.dispatch);

// It is created at import time so that the screens initialise while the persisted state is read.
const app = (
  <ErrorBoundary name="App" renderFallback={(retry) => <FailureMessage failure="unknown" onRetry={retry} />}>
    <App />
  </ErrorBoundary>
);

const { width, height } = Dimensions.get('window');

/**
 * A browser, and at times a phone, knows its insets only after a first render. With a guess, that render already shows
 * the app.
 */
const initialMetrics = initialWindowMetrics ?? {
  frame: { x: 0, y: 0, width, height },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};

export const Root = () => {
  useEffect(() => void initNetInfo(), []);
  useEffect(themeAlerts, []);
  return (
    <Provider store={store}>
      <ActionCreatorsContext value={actionCreators}>
        <SafeAreaProvider initialMetrics={initialMetrics}>{app}</SafeAreaProvider>
      </ActionCreatorsContext>
    </Provider>
  );
};
