import { useEffect } from 'react';

import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/connectScreen';

/** Shows a form's outcome in the top banner, and removes the message when the screen closes. */
export const useBanner = () => {
  const { t } = useTranslation();
  const { showErrorMessage, showSuccessMessage, cleanCurrentMessage } = useActionCreators();

  useEffect(() => () => void cleanCurrentMessage(), [cleanCurrentMessage]);

  return {
    showError: (message: string) => void showErrorMessage(t('error_banner_text_title'), message),
    showSuccess: (title: string, message: string) => void showSuccessMessage(title, message),
    closeBanner: () => void cleanCurrentMessage(),
  };
};
