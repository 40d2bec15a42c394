/*
 * Opens the sign-up form for an account type, with the type's translated label as its title.
 */
import type { AccountType } from '@/core/edition/AccountType';
import { translatorFor } from '@/localisation/i18n';
import type { RouteParams } from '@/screen/routes';

type Navigation = { navigate(name: 'createAnAccount', params: RouteParams['createAnAccount']): void };

export const openCreateAccountScreen = (navigation: Navigation, accountType: AccountType, locale: string) => {
  const label = translatorFor(locale)(accountType.labelKey) ?? '';
  // Labels may hold line breaks for the tiles, but the title is one line: 'A\nB' becomes 'A B'.
  navigation.navigate('createAnAccount', { accountType, title: label.replaceAll('\n', ' ') });
};
