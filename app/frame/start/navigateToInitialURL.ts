import { fetchCategories } from '@/catalogue/categories/categoriesActions';
import { getCategories, getCategoryBySlug } from '@/catalogue/categories/categoriesSelectors';
import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import { getItemBySlug } from '@/catalogue/itemsStore/itemsSelectors';
import { itemTypeOf } from '@/core/itemKinds';
import { waitDelay } from '@/core/time/waitDelay';
import { PushNotificationsService } from '@/notifications/push/PushNotificationsService';
import { lazily } from '@/platform/lazily';
import { links } from '@/platform/links';
import { showFailure } from '@/screen/banners/infoMessageActions';
import { laterChunk } from '@/screen/laterComponent';
import { NavigationService } from '@/screen/navigation/NavigationService';

import type { AppStore } from '../createAppStore';
import { readDeepLink } from './deepLink';
import { restoreContent } from './restoreContent';

/** A launch without a link or a notification ends here. */
const navigateToDefaultScreen = ({ getState }: AppStore) =>
  NavigationService.navigate(getState().currentUser ? 'main' : 'landing');

const openItem = async (store: AppStore, categorySlug: string, itemSlug?: string) => {
  // The main screen opens in a step of its own, so that Back leads from the item to the app.
  // It opens first, so that a slow response does not keep the user on the splash screen.
  NavigationService.navigate('main');
  await waitDelay(0);

  // On the first launch no categories are cached yet.
  const hasCategories = !store.getState().categories.isEmpty();
  const fetched = hasCategories ? undefined : await store.dispatch(fetchCategories());

  const leaveToDefaultScreen = () => {
    navigateToDefaultScreen(store);
    store.dispatch(showFailure(fetched?.error && fetched.payload, 'item_not_available'));
  };

  const state = store.getState();
  const category = getCategoryBySlug({ categories: getCategories(state) }, { categorySlug });
  const item = itemSlug && getItemBySlug(state, { itemSlug, categorySlug });
  if (!item && !(category && itemSlug)) return leaveToDefaultScreen();
  showItemFullInformation(item ? item.id : -1, NavigationService, {
    itemType: itemTypeOf(category?.isAnEventsCategory ? 'event' : 'place'),
    itemSlug,
    // The screen sets this only once it has loaded, and a reload before that must not lose the link.
    address: `/category/${categorySlug}/item/${encodeURIComponent(itemSlug)}`,
    // The item screen shows the error message itself.
    missingItemCb: () => navigateToDefaultScreen(store),
  });
};

/** Navigates to a link's target, using the store's current state. */
const handleOpenURL = async (store: AppStore, url: string | null) => {
  const link = readDeepLink(url);
  if (link.to === 'newPassword') {
    NavigationService.navigate('setNewPassword', { token: link.token, email: link.email });
  } else if (link.to === 'item') {
    await openItem(store, link.categorySlug, link.itemSlug);
  } else {
    navigateToDefaultScreen(store);
  }
};

let hasEntered = false;
let latestLink: Promise<string | null> | undefined;

const readInitialURL = lazily(() => links.getInitialURL().catch(() => null));

/** Tells where the link that launched the app leads. */
export const readInitialLink = async () => readDeepLink(await readInitialURL());

/** Subscribes once per process. A link that arrives during the launch waits for `navigateToInitialURL`. */
export const listenToLinks = (store: AppStore) => {
  if (latestLink) return;
  latestLink = readInitialURL();
  // A link leads to a later screen, whose code would otherwise be requested only once the screen opens.
  void latestLink.then((url) => {
    if (readDeepLink(url).to !== 'default') void laterChunk.load();
  });
  links.subscribe((url) => {
    if (hasEntered) void handleOpenURL(store, url);
    else latestLink = Promise.resolve(url);
  });
};

/**
 * Ends the launch. An opened notification chooses the first screen; otherwise the launch link does. Back can lead to the
 * splash screen again, and then neither may choose: the user has just left the screen that it opened.
 */
export const navigateToInitialURL = async (store: AppStore) => {
  if (hasEntered) {
    navigateToDefaultScreen(store);
    return;
  }
  const pushService = PushNotificationsService.sharedInstance;
  const isDefaultLink = readDeepLink((await latestLink) ?? null).to === 'default';
  // What a link or a notification leads to may be stored on the device.
  if (pushService?.appWasOpenedFromPushNotification || !isDefaultLink) await restoreContent();
  // Another link may have arrived during the restore.
  const link = (await latestLink) ?? null;
  hasEntered = true;
  if (!pushService?.appWasOpenedFromPushNotification) await handleOpenURL(store, link);
  // This call is needed without a notification too: it lets later ones navigate as soon as they are opened.
  pushService?.processNotificationOpened();
};
