import { type ModalProps, Modal as NativeModal } from 'react-native';

import { useHardwareBack } from '@/platform/useHardwareBack';

type Props = Omit<ModalProps, 'onRequestClose'> & { onRequestClose: () => void };

/** Use this instead of React Native's modal, which hears Android's back button but not a browser's. */
export const Modal = ({ visible = true, onRequestClose, ...props }: Props) => {
  useHardwareBack(visible, onRequestClose);
  return <NativeModal {...props} visible={visible} onRequestClose={onRequestClose} />;
};
