import { translatorFor } from '@/localisation/i18n';
import { showLoginDialog } from '@/ui/popups/alertDialogs';

type Navigator = { navigate(name: 'landing'): void };

/** Runs the action for a signed-in user. Anybody else is told why they need an account, and may go and sign in. */
export const requireLogin = (
  isLoggedIn: boolean,
  messageKey: string,
  action: () => unknown,
  navigator: Navigator,
  locale: string | null,
) => {
  if (isLoggedIn) action();
  else
    void showLoginDialog(translatorFor(locale), messageKey).then(
      (wantsLogin) => wantsLogin && navigator.navigate('landing'),
    );
};
