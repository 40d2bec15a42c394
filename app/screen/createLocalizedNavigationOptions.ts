import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';

import { translatorFor } from '@/localisation/i18n';
import type { Translate } from '@/localisation/Translate';

import type { CommonParams, RouteName, RouteParams } from './routes';

type OptionsArguments<Name extends RouteName> = {
  navigation: StackNavigationProp<RouteParams, Name>;
  route: { params?: Partial<RouteParams[Name]> & CommonParams };
};

/**
 * Options with texts of the user's language. They are computed outside of the screen, which therefore writes the
 * language into the parameters of its route: a changed parameter makes the navigator ask again.
 */
export const createLocalizedNavigationOptions =
  <Name extends RouteName>(
    getOptions: (options: OptionsArguments<Name>, t: Translate) => StackNavigationOptions,
  ) =>
  (options: OptionsArguments<Name>): StackNavigationOptions =>
    getOptions(options, translatorFor(options.route.params?.currentLocale));
