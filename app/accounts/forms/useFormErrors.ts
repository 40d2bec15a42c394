import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';

import { ApiErrorFormatter } from '@/core/http/ApiErrorFormatter';
import { localizedFieldNamesFromFieldsArray } from '@/core/http/formErrorFromAPIError';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import type { TextKey } from '@/localisation/Translate';
import { useTranslation } from '@/localisation/useTranslation';
import { useRefusalBanner } from '@/screen/banners/useRefusalBanner';
import { useActionCreators } from '@/screen/useActionCreators';
import type { FieldErrors } from '@/ui/forms/FieldErrors';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';

/** Holds the messages under a form's fields, which the banner sums up. */
export const useFormErrors = (inputs: readonly FormGroupInput[]) => {
  const { t, locale } = useTranslation();
  const navigation = useNavigation();
  const { showError, showErrorMessage } = useActionCreators();
  const showRefusal = useRefusalBanner();
  const [errors, setErrors] = useState<FieldErrors>({});
  const labels = localizedFieldNamesFromFieldsArray(
    inputs.map(({ name, label = name }) => ({ name, label })),
  );

  return {
    errors,
    /** Without a summary, the banner names the fields. */
    showErrors(found: FieldErrors, summaryKey?: TextKey) {
      setErrors(found);
      if (summaryKey) return showError(summaryKey);
      const { errorsDescription } = new ApiErrorFormatter({ errors: found }, labels, locale);
      showErrorMessage(t('error_banner_text_title'), errorsDescription);
    },
    showFailure(failure: unknown, fallbackKey: TextKey) {
      // Whoever has left the form learns from the banner alone what failed, so it doesn't go when the network returns.
      if (ifIsNetworkRequestFailedError(failure) && !navigation.isFocused())
        return showError(fallbackKey, failure);
      setErrors(showRefusal(failure, fallbackKey, labels));
    },
    clearErrors: () => setErrors({}),
  };
};
