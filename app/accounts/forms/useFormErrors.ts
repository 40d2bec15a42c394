import { useState } from 'react';

import { formErrorFromAPIError, localizedFieldNamesFromFieldsArray } from '@/core/http/formErrorFromAPIError';
import { useTranslation } from '@/localisation/useTranslation';
import type { FieldErrors } from '@/ui/forms/FieldErrors';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';

import { useBanner } from './useBanner';

/** Holds the messages under a form's fields, which come and go together with the banner's summary. */
export const useFormErrors = (inputs: readonly FormGroupInput[]) => {
  const { t, locale } = useTranslation();
  const { showError, showSuccess, closeBanner } = useBanner();
  const [errors, setErrors] = useState<FieldErrors>({});

  const showErrors = (found: FieldErrors, summary: string) => {
    setErrors(found);
    showError(summary);
  };

  return {
    errors,
    showErrors,
    showSuccess,
    /** `defaultMessage` is shown when the server gives no reason. */
    showFailure(failure: unknown, defaultMessage: string) {
      const formError = formErrorFromAPIError(
        failure,
        t('error_banner_text_title'),
        defaultMessage,
        t('general_errors_no_connection'),
        localizedFieldNamesFromFieldsArray(inputs.map(({ name, label = name }) => ({ name, label }))),
        locale,
      );
      showErrors(formError.errors, formError.message.message);
    },
    clearErrors() {
      setErrors({});
      closeBanner();
    },
  };
};
