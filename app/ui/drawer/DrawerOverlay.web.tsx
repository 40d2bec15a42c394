import { Modal } from '../popups/Modal';
import type { DrawerOverlayProps } from './DrawerOverlay';

/** On the web, `Modal` traps the focus and restores it on close. */
export const DrawerOverlay = ({ children, onBack }: DrawerOverlayProps) => (
  <Modal transparent onRequestClose={onBack}>
    {children}
  </Modal>
);
