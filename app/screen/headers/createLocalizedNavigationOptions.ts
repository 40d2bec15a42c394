import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';

import { translatorFor } from '@/localisation/i18n';
import type { Translate } from '@/localisation/Translate';

import type { CommonParams, RouteName, RouteParams } from '../routes';

type OptionsArguments<Name extends RouteName> = {
  navigation: StackNavigationProp<RouteParams, Name>;
  route: { params?: Partial<RouteParams[Name]> & CommonParams };
};

/**
 * Creates translated navigation options. They are computed outside the screen, so the screen writes the locale into
 * its route's parameters: a changed parameter makes the navigator recompute them.
 */
export const createLocalizedNavigationOptions =
  <Name extends RouteName>(
    getOptions: (options: OptionsArguments<Name>, t: Translate) => StackNavigationOptions,
  ) =>
  (options: OptionsArguments<Name>): StackNavigationOptions =>
    getOptions(options, translatorFor(options.route.params?.currentLocale));
