import { useEffect } from 'react';

import { useActionCreators } from '../useActionCreators';
import { FAILED_FORM } from './useRefusalBanner';

/**
 * Takes the banner of a failed save away once the form has nothing left to save. A save seems to have failed when its
 * response was lost, until the record is read again and has the changes.
 */
export const useWithdrawnRefusal = (hasChanges: boolean) => {
  const { withdrawError } = useActionCreators();
  useEffect(() => {
    if (!hasChanges) withdrawError(FAILED_FORM);
  }, [hasChanges, withdrawError]);
};
