import { useMemo } from 'react';

import type { ActionResult } from '@/core/store/actions';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { useActionCreators } from '@/screen/useActionCreators';

import type { FailureText } from './failureTexts';

/** Reports the outcome of the wall's requests in the top banner. */
export const useBanners = () => {
  const { t } = useTranslation();
  const { showFailure: showBanner, showSuccessMessage } = useActionCreators();

  return useMemo(() => {
    const showFailure = ({ error, stale, payload }: ActionResult, textOf: FailureText) => {
      if (!error || stale) return;
      const key = textOf(payload);
      // One that says what failed also stays when the network returns, since its screen may be closed by then.
      showBanner(payload, key, key === 'general_errors_unknown_error' ? undefined : key);
    };

    /** Resolves to true when the request succeeds. */
    const attempt = async (
      request: () => Promise<ActionResult>,
      textOf: FailureText,
      successKey?: TextKey,
    ) => {
      const result = await request();
      showFailure(result, textOf);
      const hasSucceeded = !result.error && !result.stale;
      if (hasSucceeded && successKey) {
        showSuccessMessage(t('fan_wall_delete_post_success_banner_title'), t(successKey));
      }
      return hasSucceeded;
    };

    return { showFailure, attempt };
  }, [t, showBanner, showSuccessMessage]);
};
