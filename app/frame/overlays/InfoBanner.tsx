import { useState } from 'react';

import { useReconnect } from '@/core/react/useReconnect';
import type { StateOf } from '@/core/store/featureState';
import { useStore } from '@/core/store/useStore';
import { cleanCurrentMessage, withdrawError } from '@/screen/banners/infoMessageActions';
import type { InfoMessage } from '@/screen/banners/infoMessageReducer';
import type { screen } from '@/screen/state';
import { TopBanner } from '@/ui/popups/TopBanner';

type Props = { message: InfoMessage };

type Banner = { entrance: number; leaving?: InfoMessage };

/** Shows the store's message in the top banner, and removes it from the store when the user closes the banner. */
export const InfoBanner = ({ message }: Props) => {
  const store = useStore<StateOf<typeof screen.reducers>>();
  const [{ entrance, leaving }, setBanner] = useState<Banner>({ entrance: 0 });
  // A message that arrives during the exit animation hasn't been read yet, so it gets a banner of its own.
  if (leaving && leaving !== message) setBanner({ entrance: entrance + 1 });
  useReconnect(() => store.dispatch(withdrawError('general_errors_no_connection')), true);

  const onClose = () => {
    if (store.getState().infoMessage !== message) return;
    store.dispatch(cleanCurrentMessage());
    message.onClose?.();
  };

  return (
    <TopBanner
      key={entrance}
      type={message.type}
      text={message.message}
      onExitStart={() => setBanner({ entrance, leaving: message })}
      onClose={onClose}
    />
  );
};
