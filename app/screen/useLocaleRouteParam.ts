import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';

import type { CommonParams } from './routes';

type Navigation = { dispatch(action: CommonActions.Action): void };

/** For the options of `createLocalizedNavigationOptions`. */
export const useLocaleRouteParam = (navigation: Navigation, currentLocale: string) => {
  useEffect(() => {
    navigation.dispatch(CommonActions.setParams({ currentLocale } satisfies CommonParams));
  }, [navigation, currentLocale]);
};
