import { getNetInfoStatus } from '@/core/app/netInfo';
import { shouldUpdateApp } from '@/core/app/shouldUpdateApp';
import { nextPaint } from '@/core/time/nextPaint';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale } from '@/localisation/localeSelectors';
import { splashScreen } from '@/platform/splashScreen';
import { showUpdateAppDialog } from '@/ui/popups/alertDialogs';

import { fetchMinimumVersions } from '../appData/appDataActions';
import type { AppStore } from '../createAppStore';
import { chooseFirstRoute } from './chooseFirstRoute';
import { connectToServer } from './connectToServer';
import { refreshLaunchImage } from './launchImage';
import { listenToLinks, navigateToInitialURL } from './navigateToInitialURL';

/** A server that no longer speaks to this version would only show errors. */
const askForUpdateIfNeeded = async ({ dispatch, getState }: AppStore) => {
  const { isConnected } = await getNetInfoStatus();
  if (!isConnected) return;
  const versions = await dispatch(fetchMinimumVersions());
  if (!versions.error && shouldUpdateApp(versions.payload)) {
    showUpdateAppDialog(translatorFor(getCurrentLocale(getState())));
  }
};

/**
 * A launch reads what the device has stored and never waits for the server. It has two milestones:
 *
 * 1. The session is restored: the store knows the user and the settings. `chooseFirstRoute` waits for this, and nothing
 *    renders before it.
 * 2. The content is restored, too, by `restoreContent`. Screens that show it wait for this, and so do links.
 *
 * Then `endLaunch` leads to the screen that the user came for.
 */
export const beginLaunch = () => {
  // Otherwise the native splash screen hides before ours has rendered.
  void splashScreen.keep();
  void chooseFirstRoute();
};

/** Ends the launch on the screen that the user came for. */
export const endLaunch = (store: AppStore) => {
  void splashScreen.hide();
  return navigateToInitialURL(store);
};

/** Goes on once the first route has rendered. */
export const continueLaunch = async (store: AppStore) => {
  listenToLinks(store);
  // The first request for the app's data has to find this under way.
  void connectToServer(store);
  // These requests would delay the first screen.
  void nextPaint().then(() => {
    void refreshLaunchImage();
    void askForUpdateIfNeeded(store);
  });
  // The splash screen ends the launch itself, once it has nothing more to show or to ask.
  if ((await chooseFirstRoute()) === 'main') await endLaunch(store);
};
