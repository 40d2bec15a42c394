import { type ComponentType, useEffect, useState } from 'react';

import { nextPaint } from '@/core/time/nextPaint';

import { hasRestored, restoreFromDevice } from './restoreFromDevice';

/** Renders the screen once all stored data is in the store. Until then its navigators show, which need none of it. */
export const afterRestore = <Props extends object, Options>(
  Screen: ComponentType<Props> & { navigationOptions: Options },
) => {
  const RestoredScreen = (props: Props) => {
    const [isShown, setIsShown] = useState(hasRestored);
    useEffect(() => {
      if (!isShown)
        void nextPaint()
          .then(restoreFromDevice)
          .then(() => setIsShown(true));
    }, [isShown]);
    return isShown && <Screen {...props} />;
  };
  return Object.assign(RestoredScreen, { navigationOptions: Screen.navigationOptions });
};
