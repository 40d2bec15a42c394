import { userHasToConfirmMajorityOfAge } from '@/core/edition/appConfig';
import { lazily } from '@/platform/lazily';
import { fontsReady } from '@/ui/fonts/fontsReady';

import { persistor, store } from '../store';
import { readLaunchImage } from './launchImage';
import { readInitialLink } from './navigateToInitialURL';

/**
 * Decides at the launch's first milestone: the store knows the user and the settings. The splash screen is for launches
 * that have something to wait for, to ask or to show.
 */
export const chooseFirstRoute = lazily(async (): Promise<'splash' | 'main'> => {
  const reads = Promise.all([readInitialLink(), readLaunchImage(), fontsReady()]);
  await persistor.sessionRestored;
  const { currentUser, minimumAgeVerified } = store.getState();
  if (!currentUser || (userHasToConfirmMajorityOfAge && !minimumAgeVerified)) return 'splash';
  const [link, launchImage] = await reads;
  return link.to === 'default' && !launchImage ? 'main' : 'splash';
});
