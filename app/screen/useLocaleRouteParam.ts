import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';

import { useTranslation } from '@/localisation/useTranslation';

import type { CommonParams } from './routes';

type Navigation = { dispatch(action: CommonActions.Action): void };

/** For the options of `createLocalizedNavigationOptions`. */
export const useLocaleRouteParam = (navigation: Navigation, currentLocale: string) => {
  // Another function once the server's texts have come: the options need them too.
  const { t } = useTranslation();
  useEffect(() => {
    navigation.dispatch(CommonActions.setParams({ currentLocale } satisfies CommonParams));
  }, [navigation, currentLocale, t]);
};
