import { useState } from 'react';
import { type ModalProps, Modal as NativeModal } from 'react-native';

import { useHardwareBack } from '@/platform/useHardwareBack';

import { useAreModalsHeld } from './modalHolds';

type Props = Omit<ModalProps, 'onRequestClose'> & { onRequestClose: () => void };

/** Use this instead of React Native's modal, which hears Android's back button but not a browser's. */
export const Modal = ({ visible = true, onRequestClose, ...props }: Props) => {
  // A closing drawer still takes presses and moves the focus when it goes, so a modal waits for it before opening.
  const isHeld = useAreModalsHeld();
  const [wasShown, setWasShown] = useState(false);
  const isShown = visible && (wasShown || !isHeld);
  if (isShown !== wasShown) setWasShown(isShown);

  useHardwareBack(visible, onRequestClose);
  return <NativeModal {...props} visible={isShown} onRequestClose={onRequestClose} />;
};
