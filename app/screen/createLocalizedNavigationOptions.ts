import type { StackNavigationOptions, StackNavigationProp } from '@react-navigation/stack';

import { translatorFor } from '@/localisation/i18n';
import type { Translate } from '@/localisation/Translate';

import type { CommonParams, RouteParams } from './routes';

type OptionsArguments = {
  navigation: StackNavigationProp<RouteParams>;
  route: { params?: CommonParams };
};

/**
 * Options with texts of the user's language. They are computed outside of the screen, which therefore writes the
 * language into the parameters of its route: a changed parameter makes the navigator ask again.
 */
export const createLocalizedNavigationOptions =
  (getOptions: (options: OptionsArguments, t: Translate) => StackNavigationOptions) =>
  (options: OptionsArguments): StackNavigationOptions =>
    getOptions(options, translatorFor(options.route.params?.currentLocale));
