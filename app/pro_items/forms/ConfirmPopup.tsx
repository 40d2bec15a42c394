/*
 * Asks the user to confirm or cancel an action in a popup with fixed button titles. The caller
 * owns the visibility, so both handlers have to see to it that the popup closes.
 */
import type { ColorName } from '@/core/theme/palette';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import type { IconProps } from '@/ui/icons/Icon';
import { Popup } from '@/ui/popups/Popup';

type Props = {
  visible: boolean;
  textKey: TextKey;
  icon: IconProps['icon'];
  tintColor?: ColorName;
  onOkPress: () => void;
  /** Back and Escape call it too. */
  onCancelPress: () => void;
};

/**
 * The rest, which is visible, textKey, icon and tintColor, goes to the popup unchanged.
 */
export const ConfirmPopup = ({ onOkPress, onCancelPress, ...content }: Props) => {
  const { locale } = useTranslation();
  return (
    <Popup
      {...content}
      locale={locale}
      buttons={[
        { titleKey: 'item_detail_conceal_confirm_text', type: 'filled', onPress: onOkPress },
        { titleKey: 'general_text_cancel', type: 'outlined', onPress: onCancelPress },
      ]}
      onRequestClose={onCancelPress}
    />
  );
};
