import { useEffect, useSyncExternalStore } from 'react';
import { Provider } from 'react-redux';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';

import { initNetInfo } from '@/core/app/netInfo';
import { ActionCreatorsContext } from '@/screen/connectScreen';
import { useFonts } from '@/ui/fonts/useFonts';

import { bindActionCreators } from './actionCreators';
import { App } from './App';
import { persistor, store } from './store';

const actionCreators = bindActionCreators(store.dispatch);

/** Nothing is drawn before the state of the last start is back, and before texts can be drawn as they will stay. */
export const Root = () => {
  const isRestored = useSyncExternalStore(persistor.subscribe, persistor.isRestored);
  const areFontsReady = useFonts();
  useEffect(() => void initNetInfo(), []);
  return (
    <Provider store={store}>
      <ActionCreatorsContext value={actionCreators}>
        <SafeAreaProvider initialMetrics={initialWindowMetrics}>
          {isRestored && areFontsReady && <App />}
        </SafeAreaProvider>
      </ActionCreatorsContext>
    </Provider>
  );
};
