import { isRequestNotFound } from '@/core/store/missingRecords';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { useRefusalBanner } from '@/screen/banners/useRefusalBanner';
import { useActionCreators } from '@/screen/useActionCreators';

/** Reports the result of a professional's request in the top banner. */
export const useResultBanners = () => {
  const { t } = useTranslation();
  const { showSuccessMessage } = useActionCreators();
  const showRefusal = useRefusalBanner();
  return {
    showSuccess: (messageKey: TextKey) =>
      showSuccessMessage(t('new_item_create_place_success_banner_text_title'), t(messageKey)),
    /** Without reasons from the server, it shows the text of `fallbackKey`, or that the item was deleted elsewhere. */
    showFailure: (failure: unknown, fallbackKey: TextKey) =>
      showRefusal(failure, isRequestNotFound(failure) ? 'item_not_available' : fallbackKey),
  };
};
