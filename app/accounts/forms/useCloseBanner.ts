import { useEffect } from 'react';

import { useActionCreators } from '@/screen/useActionCreators';

/** Returns the function that closes the top banner. It also runs on unmount, so a form's message ends with the form. */
export const useCloseBanner = () => {
  const { cleanCurrentMessage } = useActionCreators();
  useEffect(() => () => void cleanCurrentMessage(), [cleanCurrentMessage]);
  return () => void cleanCurrentMessage();
};
