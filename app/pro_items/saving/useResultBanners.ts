import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';
import { useRefusalBanner } from '@/screen/useRefusalBanner';

/** Reports the result of a professional's request in the top banner. */
export const useResultBanners = () => {
  const { t } = useTranslation();
  const { showSuccessMessage } = useActionCreators();
  return {
    showSuccess: (messageKey: TextKey) =>
      showSuccessMessage(t('new_item_create_place_success_banner_text_title'), t(messageKey)),
    showFailure: useRefusalBanner(),
  };
};
