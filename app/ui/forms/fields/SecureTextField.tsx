/*
 * Wraps the base text field and adds one piece of state, whether the password is readable.
 */
import { useState } from 'react';

import { useTranslation } from '@/localisation/useTranslation';

import { BaseTextField, type BaseTextFieldProps } from './BaseTextField';

/** The eye button of this password field toggles the masking. */
export const SecureTextField = (props: BaseTextFieldProps) => {
  const { t } = useTranslation();
  const [visible, setVisible] = useState(false);
  // The props are spread first, so a caller can't override the masking or the eye button, which
  // must stay in step.
  return (
    <BaseTextField
      {...props}
      secure={!visible}
      trailingIcon={visible ? 'eye-barred' : 'eye'}
      trailingIconLabel={t(visible ? 'accessibility_hide_password' : 'accessibility_show_password')}
      onPressTrailingIcon={() => setVisible(!visible)}
    />
  );
};
