import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { Modal } from '@/ui/popups/Modal';
import { type PopupButton, PopupContent } from '@/ui/popups/PopupContent';

type Props = {
  icon: 'check-in-success' | 'check-in-error';
  textKey: TextKey;
  /** Without buttons of its own, the popup has an OK button that closes it. */
  buttons?: PopupButton[];
  onClose: () => void;
};

export const CheckInPopup = ({ onClose, buttons, ...content }: Props) => {
  const { t, locale } = useTranslation();
  return (
    <Modal transparent animationType="fade" aria-label={t(content.textKey)} onRequestClose={onClose}>
      <PopupContent
        {...content}
        locale={locale}
        buttons={buttons ?? [{ titleKey: 'general_text_okay', type: 'filled', onPress: onClose }]}
      />
    </Modal>
  );
};
