import { type Ref, useImperativeHandle, useState } from 'react';
import { Modal } from 'react-native';

import { fallbackLanguage, translatorFor } from '@/localisation/i18n';
import type { TranslateOptions } from '@/localisation/Translate';

import type { IconProps } from '../icons/Icon';
import { type PopupButton, PopupContent } from './PopupContent';

export type ConfirmationPopupHandle = {
  open(): void;
  /** Also calls `onClose`. */
  close(): void;
  toggle(): void;
};

type Props = {
  ref?: Ref<ConfirmationPopupHandle>;
  textKey: string;
  icon: IconProps['icon'];
  locale?: string;
  variablesTextKey?: TranslateOptions;
  okText?: string;
  cancelText?: string;
  /** With it, the popup stays open: its owner closes it when what it started has ended. */
  onOkPress?: () => void;
  onCancelPress?: () => void;
  onClose?: () => void;
  okLoading?: boolean;
  /** A third button, which is there only when this is given. */
  altOkText?: string;
  onAltOkPress?: () => void;
  altOkLoading?: boolean;
  verticalButtons?: boolean;
};

/** Asks before something is done. Opened and closed through its reference. */
export const ConfirmationPopup = ({
  ref,
  textKey,
  icon,
  locale = fallbackLanguage,
  variablesTextKey,
  okText = 'general_text_confirm',
  cancelText = 'general_text_cancel',
  onOkPress,
  onCancelPress,
  onClose,
  okLoading = false,
  altOkText,
  onAltOkPress,
  altOkLoading = false,
  verticalButtons = false,
}: Props) => {
  const [isVisible, setIsVisible] = useState(false);

  const close = () => {
    setIsVisible(false);
    onClose?.();
  };
  const cancel = () => {
    close();
    onCancelPress?.();
  };

  useImperativeHandle(ref, () => ({
    open: () => setIsVisible(true),
    close,
    toggle: () => setIsVisible((wasVisible) => !wasVisible),
  }));

  const margins = (left: number, right: number) =>
    verticalButtons ? { marginVertical: 6 } : { marginLeft: left, marginRight: right };

  const buttons: PopupButton[] = [
    {
      titleKey: okText,
      type: 'filled',
      onPress: onOkPress ?? close,
      disabled: okLoading,
      loading: okLoading,
      style: margins(0, 12),
    },
    {
      titleKey: cancelText,
      type: 'outlined',
      onPress: cancel,
      disabled: okLoading,
      style: margins(12, altOkText ? 12 : 0),
    },
  ];
  if (altOkText) {
    buttons.push({
      titleKey: altOkText,
      type: 'filled',
      onPress: () => onAltOkPress?.(),
      disabled: altOkLoading,
      loading: altOkLoading,
      style: margins(12, 0),
    });
  }

  return (
    <Modal
      visible={isVisible}
      transparent
      animationType="fade"
      aria-label={translatorFor(locale)(textKey, variablesTextKey)}
      // Going back is the same answer as the button, and can as little be given while something is under way.
      onRequestClose={() => !okLoading && cancel()}
    >
      <PopupContent
        locale={locale}
        textKey={textKey}
        variablesTextKey={variablesTextKey}
        icon={icon}
        buttons={buttons}
        buttonsStyle={verticalButtons && { flexDirection: 'column' }}
      />
    </Modal>
  );
};
