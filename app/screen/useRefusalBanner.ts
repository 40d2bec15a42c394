import { formErrorFromAPIError } from '@/core/http/formErrorFromAPIError';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';

import { useActionCreators } from './useActionCreators';

/**
 * The returned function shows the server's reasons for refusing a form, or the text of `fallbackKey` when it gives
 * none. It returns the reasons by field name.
 */
export const useRefusalBanner = () => {
  const { t, locale } = useTranslation();
  const { showErrorMessage } = useActionCreators();

  return (failure: unknown, fallbackKey: TextKey, fieldLabels: Record<string, string> = {}) => {
    const { message, errors } = formErrorFromAPIError(
      failure,
      t('error_banner_text_title'),
      t(fallbackKey),
      t('general_errors_no_connection'),
      fieldLabels,
      locale,
    );
    showErrorMessage(message.title, message.message);
    return errors;
  };
};
