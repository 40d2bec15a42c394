import { useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';
import type { StateOf } from '@/core/store/featureState';
import { useStore } from '@/core/store/useStore';
import { cleanCurrentMessage, withdrawError } from '@/screen/infoMessageActions';
import type { InfoMessage } from '@/screen/infoMessageReducer';
import type { screen } from '@/screen/state';
import { TopBanner } from '@/ui/popups/TopBanner';

type Props = { message: InfoMessage };

/** Shows the store's message in the top banner, and removes it from the store when the user closes the banner. */
export const InfoBanner = ({ message }: Props) => {
  const store = useStore<StateOf<typeof screen.reducers>>();
  const [entrance, setEntrance] = useState(0);
  useReconnect(() => store.dispatch(withdrawError('general_errors_no_connection')), true);

  const onClose = () => {
    if (store.getState().infoMessage === message) {
      store.dispatch(cleanCurrentMessage());
      message.onClose?.();
    } else {
      // A message that arrived during the exit animation hasn't been read yet, so the banner fades in again.
      setEntrance((count) => count + 1);
    }
  };

  return <TopBanner key={entrance} type={message.type} text={message.message} onClose={onClose} />;
};
