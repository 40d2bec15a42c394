import { useEffect } from 'react';

import type { CommonParams } from './routes';

/** For the options of `createLocalizedNavigationOptions`. */
export const useLocaleRouteParam = (
  navigation: { setParams(params: CommonParams): void },
  currentLocale: string,
) => {
  useEffect(() => navigation.setParams({ currentLocale }), [navigation, currentLocale]);
};
