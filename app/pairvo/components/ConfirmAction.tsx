/*
 * Opens a confirmation popup on mounting, runs the request of the button that was pressed and
 * closes the popup afterwards. `onClose` reaches the popup with the spread settings, through which
 * the parent learns that it can unmount this component.
 */
import { useEffect, useRef, useState } from 'react';

import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { ConfirmationPopup, type ConfirmationPopupHandle } from '@/ui/popups/ConfirmationPopup';

type Request = () => Promise<unknown>;

export type Confirmation = {
  textKey: TextKey;
  okText?: TextKey;
  onOkPress: Request;
  altOkText?: TextKey;
  onAltOkPress?: Request;
};

type Props = Confirmation & { username: string; onClose: () => void };

/** Asks while it is mounted, and stays open until the confirmed request has ended, however it ends. */
export const ConfirmAction = ({ onOkPress, onAltOkPress, username, ...settings }: Props) => {
  const { locale } = useTranslation();
  const popup = useRef<ConfirmationPopupHandle>(null);
  const [isSending, setIsSending] = useState(false);

  // The handle exists only after the popup has been rendered, so opening it waits for an effect.
  useEffect(() => popup.current?.open(), []);

  // Without a request the popup just closes. `isSending` isn't set back, so both buttons keep
  // loading while it does.
  const send = async (request?: Request) => {
    setIsSending(true);
    await request?.();
    popup.current?.close();
  };

  return (
    <ConfirmationPopup
      {...settings}
      ref={popup}
      icon="alert-success"
      locale={locale}
      variablesTextKey={{ username }}
      verticalButtons={settings.altOkText !== undefined}
      okLoading={isSending}
      altOkLoading={isSending}
      onOkPress={() => send(onOkPress)}
      onAltOkPress={() => send(onAltOkPress)}
    />
  );
};
