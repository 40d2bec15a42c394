import { CommonActions } from '@react-navigation/native';
import { useEffect } from 'react';

import type { CommonParams } from './routes';

type Navigation = { dispatch(action: CommonActions.Action): void };

/** Shows a link in the browser's address bar while the screen is on top, so that it can be shared from there. */
export const useAddressRouteParam = (navigation: Navigation, link: string | undefined) => {
  useEffect(() => {
    if (!link) return;
    // The History API rejects URLs of another origin.
    const { pathname, search } = new URL(link);
    navigation.dispatch(CommonActions.setParams({ address: pathname + search } satisfies CommonParams));
  }, [navigation, link]);
};
