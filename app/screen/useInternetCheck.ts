/*
 * Follows the network status and wraps press handlers so that their action runs only with a
 * connection. One subscription writes each status to a ref, which handlers read at the moment of
 * the press, and to state, which renders the component again. Without a connection the handler
 * dispatches an error message instead.
 */
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';

import { hasInternet as hasInternetNow } from '@/core/app/netInfo';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale, type LocaleState } from '@/localisation/localeSelectors';
import { networkStatus } from '@/platform/networkStatus';

import { showErrorMessage } from './infoMessageActions';

export type InternetCheck = {
  hasInternet: boolean;
  /** Creates a press handler that runs the action, or shows the no-connection message. */
  callActionCheckingInternet: (action?: () => unknown) => () => void;
};

export const useInternetCheck = (): InternetCheck => {
  const store = useStore<LocaleState>();
  // Until the first status arrives this counts as no connection, so a press shows the message.
  const [hasInternet, setHasInternet] = useState(false);
  // A handler may outlive the render that created it.
  const latest = useRef(false);

  useEffect(
    () =>
      networkStatus.subscribe((status) => {
        latest.current = hasInternetNow(status);
        setHasInternet(latest.current);
      }),
    [],
  );

  const callActionCheckingInternet = (action?: () => unknown) => () => {
    if (latest.current) {
      action?.();
      return;
    }
    // The locale is read at the press, so the message follows a language change made since the
    // render.
    const t = translatorFor(getCurrentLocale(store.getState()));
    store.dispatch(showErrorMessage(t('error_banner_text_title'), t('general_errors_no_connection')));
  };

  return { hasInternet, callActionCheckingInternet };
};
