import { formErrorFromAPIError } from '@/core/http/formErrorFromAPIError';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';

import { useActionCreators } from '../useActionCreators';

const NO_CONNECTION: TextKey = 'general_errors_no_connection';

/** The reason of every banner about a form that failed. A form withdraws it once it has nothing left to save. */
export const FAILED_FORM = Symbol('failed form');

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
      t(NO_CONNECTION),
      fieldLabels,
      locale,
    );
    const reasons = [failure, FAILED_FORM, ifIsNetworkRequestFailedError(failure) && NO_CONNECTION];
    showErrorMessage(message.title, message.message, undefined, reasons);
    return errors;
  };
};
