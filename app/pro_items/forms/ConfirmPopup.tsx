import { StyleSheet } from 'react-native';

import type { ColorName } from '@/core/theme/palette';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import type { IconProps } from '@/ui/icons/Icon';
import { Modal } from '@/ui/popups/Modal';
import { PopupContent } from '@/ui/popups/PopupContent';

type Props = {
  visible: boolean;
  textKey: TextKey;
  icon: IconProps['icon'];
  tintColor?: ColorName;
  onOkPress: () => void;
  /** Back and Escape call it too. */
  onCancelPress: () => void;
};

export const ConfirmPopup = ({ visible, onOkPress, onCancelPress, ...content }: Props) => {
  const { t, locale } = useTranslation();
  return (
    <Modal
      visible={visible}
      transparent
      animationType="fade"
      aria-label={t(content.textKey)}
      onRequestClose={onCancelPress}
    >
      <PopupContent
        {...content}
        locale={locale}
        buttons={[
          {
            titleKey: 'item_detail_conceal_confirm_text',
            type: 'filled',
            onPress: onOkPress,
            style: styles.confirm,
          },
          { titleKey: 'general_text_cancel', type: 'outlined', onPress: onCancelPress },
        ]}
      />
    </Modal>
  );
};

const styles = StyleSheet.create({
  confirm: { marginRight: 24 },
});
