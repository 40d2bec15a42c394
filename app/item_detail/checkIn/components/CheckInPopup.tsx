import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { Popup } from '@/ui/popups/Popup';
import { type PopupButton } from '@/ui/popups/PopupContent';

type Props = {
  icon: 'check-in-success' | 'check-in-error';
  textKey: TextKey;
  /** Without buttons of its own, the popup has an OK button that closes it. */
  buttons?: PopupButton[];
  onClose: () => void;
};

export const CheckInPopup = ({ onClose, buttons, ...content }: Props) => {
  const { locale } = useTranslation();
  return (
    <Popup
      {...content}
      locale={locale}
      buttons={buttons ?? [{ titleKey: 'general_text_okay', type: 'filled', onPress: onClose }]}
      onRequestClose={onClose}
    />
  );
};
