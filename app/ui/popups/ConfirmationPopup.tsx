import { type Ref, useImperativeHandle, useState } from 'react';

import { fallbackLanguage, translatorFor } from '@/localisation/i18n';
import type { TranslateOptions } from '@/localisation/Translate';

import type { IconProps } from '../icons/Icon';
import { Modal } from './Modal';
import { type PopupButton, PopupContent } from './PopupContent';

export type ConfirmationPopupHandle = {
  open(): void;
  /** This also calls `onClose`, unlike `toggle`. */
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
  /** With this handler the popup stays open, and the parent closes it when its action has finished. */
  onOkPress?: () => void;
  onCancelPress?: () => void;
  onClose?: () => void;
  okLoading?: boolean;
  /** A third button is only rendered when this is given. */
  altOkText?: string;
  onAltOkPress?: () => void;
  altOkLoading?: boolean;
  verticalButtons?: boolean;
};

/** The parent opens and closes this popup through its ref. */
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
      // Back acts like the cancel button, so it is ignored too while the action is pending.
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
