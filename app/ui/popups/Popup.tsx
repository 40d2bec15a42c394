import type { ComponentProps } from 'react';

import { translatorFor } from '@/localisation/i18n';

import { Modal } from './Modal';
import { PopupContent } from './PopupContent';

type Props = ComponentProps<typeof PopupContent> & {
  locale: string;
  textKey: string;
  visible?: boolean;
  /** Back and Escape call this. */
  onRequestClose: () => void;
};

/** Shows a message and its buttons above the screen. The message is also the dialog's accessible name. */
export const Popup = ({ visible, onRequestClose, ...content }: Props) => (
  <Modal
    visible={visible}
    transparent
    animationType="fade"
    aria-label={translatorFor(content.locale)(content.textKey, content.variablesTextKey)}
    onRequestClose={onRequestClose}
  >
    <PopupContent {...content} />
  </Modal>
);
