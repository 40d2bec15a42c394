import { useEffect } from 'react';

import { announcePress } from '@/platform/anyPress';
import { useActionCreators } from '@/screen/useActionCreators';

/**
 * Returns the function that closes the top banner if there was time to read it. A form's message also ends with the form.
 */
export const useCloseBanner = () => {
  const { cleanCurrentMessage } = useActionCreators();
  useEffect(() => () => void cleanCurrentMessage(), [cleanCurrentMessage]);
  return () => announcePress();
};
