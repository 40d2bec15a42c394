import { Modal } from '../popups/Modal';
import type { DrawerOverlayProps } from './DrawerOverlay';

/** On the web, `Modal` traps the focus and restores it on close. */
export const DrawerOverlay = ({ label, children, onBack }: DrawerOverlayProps) => (
  <Modal aria-label={label} transparent onRequestClose={onBack}>
    {children}
  </Modal>
);
