import { Modal } from 'react-native';

import type { DrawerOverlayProps } from './DrawerOverlay';

/** In a browser the modal keeps the focus inside, and gives it back. */
export const DrawerOverlay = ({ children, onBack }: DrawerOverlayProps) => (
  <Modal transparent onRequestClose={onBack}>
    {children}
  </Modal>
);
