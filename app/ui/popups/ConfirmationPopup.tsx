import { type Ref, useImperativeHandle, useState } from 'react';

import { fallbackLanguage } from '@/localisation/i18n';
import type { TranslateOptions } from '@/localisation/Translate';

import type { IconProps } from '../icons/Icon';
import { Popup } from './Popup';
import { type PopupButton } from './PopupContent';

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

  const buttons: PopupButton[] = [
    {
      titleKey: okText,
      type: 'filled',
      onPress: onOkPress ?? close,
      disabled: okLoading,
      loading: okLoading,
    },
    {
      titleKey: cancelText,
      type: 'outlined',
      onPress: cancel,
      disabled: okLoading,
    },
  ];
  if (altOkText) {
    buttons.push({
      titleKey: altOkText,
      type: 'filled',
      onPress: () => onAltOkPress?.(),
      disabled: altOkLoading,
      loading: altOkLoading,
    });
  }

  return (
    <Popup
      visible={isVisible}
      // Back acts like the cancel button, so it is ignored too while the action is pending.
      onRequestClose={() => !okLoading && cancel()}
      locale={locale}
      textKey={textKey}
      variablesTextKey={variablesTextKey}
      icon={icon}
      buttons={buttons}
      buttonsStyle={verticalButtons && { flexDirection: 'column' }}
    />
  );
};
