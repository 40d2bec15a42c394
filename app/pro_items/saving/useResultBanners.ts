import { formErrorFromAPIError } from '@/core/http/formErrorFromAPIError';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/connectScreen';

/** Reports the result of a professional's request in the top banner. */
export const useResultBanners = () => {
  const { t, locale } = useTranslation();
  const { showErrorMessage, showSuccessMessage } = useActionCreators();
  return {
    showSuccess: (messageKey: TextKey) =>
      showSuccessMessage(t('new_item_create_place_success_banner_text_title'), t(messageKey)),

    /** The text of `fallbackKey` shows when the server gives no reason. */
    showFailure: (failure: unknown, fallbackKey: TextKey) => {
      const { message } = formErrorFromAPIError(
        failure,
        t('error_banner_text_title'),
        t(fallbackKey),
        t('general_errors_no_connection'),
        {},
        locale,
      );
      showErrorMessage(message.title, message.message);
    },
  };
};
