import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';

import { useTranslation } from '@/localisation/useTranslation';

import type { CommonParams } from '../routes';

type Navigation = { dispatch(action: CommonActions.Action): void };

/** Writes the locale into the route's parameters, for `createLocalizedNavigationOptions`. */
export const useLocaleRouteParam = (navigation: Navigation, currentLocale: string) => {
  // Its identity changes when server translations arrive, and the options must follow.
  const { t } = useTranslation();
  useEffect(() => {
    navigation.dispatch(CommonActions.setParams({ currentLocale } satisfies CommonParams));
  }, [navigation, currentLocale, t]);
};
