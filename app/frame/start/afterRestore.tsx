import { type ComponentType, useEffect, useState } from 'react';
import { useStore } from 'react-redux';

import type { AppStore } from '../createAppStore';
import { restoreFromDevice } from './startUp';

let isRestored = false;

/** Renders the screen once all stored data is in the store. Until then its navigators show, which need none of it. */
export const afterRestore = <Props extends object, Options>(
  Screen: ComponentType<Props> & { navigationOptions: Options },
) => {
  const RestoredScreen = (props: Props) => {
    const store = useStore() as AppStore;
    const [isShown, setIsShown] = useState(isRestored);
    useEffect(() => {
      void restoreFromDevice(store).then(() => {
        isRestored = true;
        setIsShown(true);
      });
    }, [store]);
    return isShown && <Screen {...props} />;
  };
  return Object.assign(RestoredScreen, { navigationOptions: Screen.navigationOptions });
};
