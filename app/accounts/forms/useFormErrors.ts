import { useState } from 'react';

import { localizedFieldNamesFromFieldsArray } from '@/core/http/formErrorFromAPIError';
import type { TextKey } from '@/localisation/Translate';
import { useActionCreators } from '@/screen/useActionCreators';
import { useRefusalBanner } from '@/screen/useRefusalBanner';
import type { FieldErrors } from '@/ui/forms/FieldErrors';
import type { FormGroupInput } from '@/ui/forms/FormGroupInput';

import { useCloseBanner } from './useCloseBanner';

/** Holds the messages under a form's fields, which come and go together with the banner's summary. */
export const useFormErrors = (inputs: readonly FormGroupInput[]) => {
  const { showError } = useActionCreators();
  const showRefusal = useRefusalBanner();
  const closeBanner = useCloseBanner();
  const [errors, setErrors] = useState<FieldErrors>({});

  return {
    errors,
    showErrors(found: FieldErrors, summaryKey: TextKey) {
      setErrors(found);
      showError(summaryKey);
    },
    showFailure(failure: unknown, fallbackKey: TextKey) {
      const labels = localizedFieldNamesFromFieldsArray(
        inputs.map(({ name, label = name }) => ({ name, label })),
      );
      setErrors(showRefusal(failure, fallbackKey, labels));
    },
    clearErrors() {
      setErrors({});
      closeBanner();
    },
  };
};
