import { type RouteProp, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback, useState } from 'react';

import { defaultLogger } from '@/core/logging/logger';
import { useTranslation } from '@/localisation/useTranslation';
import { AnimationsCoordinator } from '@/ui/animation/AnimationsCoordinator';

import { useLocaleRouteParam } from './headers/useLocaleRouteParam';
import type { RouteName, RouteParams } from './routes';

/** `navigate` returns to an open route; `replace` replaces the current one. */
type Method = 'navigate' | 'replace' | 'push';

/**
 * Gives a screen its common behaviour: animated elements enter on focus and exit before it navigates away, and the
 * header follows the user's language.
 */
export const useBaseScreen = <Name extends RouteName>() => {
  const navigation = useNavigation<StackNavigationProp<RouteParams, Name>>();
  const route = useRoute<RouteProp<RouteParams, Name>>();
  const { t, locale } = useTranslation();
  const [animationsCoordinator] = useState(() => new AnimationsCoordinator());

  useLocaleRouteParam(navigation, locale);

  const animateIn = useCallback(() => {
    defaultLogger.log(`${route.name} screen :: Animate in`);
    return animationsCoordinator.animateIn();
  }, [route.name, animationsCoordinator]);

  const animateOut = () => {
    defaultLogger.log(`${route.name} screen :: Animate out`);
    return animationsCoordinator.animateOut();
  };

  useFocusEffect(useCallback(() => void animateIn(), [animateIn]));

  return {
    navigation,
    navigationParams: route.params as RouteParams[Name],
    t,
    currentLocale: locale,
    animationsCoordinator,
    /** Returns the ref callback for an animated element. */
    addAnimatedComponent: animationsCoordinator.addComponent,
    animateIn,
    animateOut,
    async goBack() {
      await animateOut();
      navigation.pop();
      // A screen with unsaved changes may refuse to be removed, and must not stay blank then.
      if (navigation.isFocused()) await animateIn();
    },
    async navigateTo<Target extends RouteName>(
      name: Target,
      params?: RouteParams[Target],
      method: Method = 'navigate',
    ) {
      await animateOut();
      // The compiler can't tell that these are the parameters of just that route.
      (navigation[method] as (name: RouteName, params?: object) => void)(name, params);
    },
  };
};
