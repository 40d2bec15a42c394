import { type ComponentType, useEffect, useState } from 'react';

import { nextPaint } from '@/core/time/nextPaint';

import { isContentRestored, restoreContent } from './restoreContent';

/** Renders the screen once the content is restored. Until then its navigators show, which need none of it. */
export const withContent = <Props extends object, Options>(
  Screen: ComponentType<Props> & { navigationOptions: Options },
) => {
  const ScreenWithContent = (props: Props) => {
    const [isShown, setIsShown] = useState(isContentRestored);
    useEffect(() => {
      if (!isShown)
        void nextPaint()
          .then(restoreContent)
          .then(() => setIsShown(true));
    }, [isShown]);
    return isShown && <Screen {...props} />;
  };
  return Object.assign(ScreenWithContent, { navigationOptions: Screen.navigationOptions });
};
