import { fetchCategories } from '@/catalogue/categories/categoriesActions';
import { getCategories, getCategoryBySlug } from '@/catalogue/categories/categoriesSelectors';
import { showItemFullInformation } from '@/catalogue/items/showItemFullInformation';
import { getItemBySlug } from '@/catalogue/itemsStore/itemsSelectors';
import { itemTypeOf } from '@/core/itemKinds';
import { waitDelay } from '@/core/time/waitDelay';
import { missingItemText } from '@/item_detail/view/missingItemText';
import { translatorFor } from '@/localisation/i18n';
import { getCurrentLocale } from '@/localisation/localeSelectors';
import { PushNotificationsService } from '@/notifications/push/PushNotificationsService';
import { links } from '@/platform/links';
import { showErrorMessage } from '@/screen/infoMessageActions';
import { NavigationService } from '@/screen/NavigationService';

import type { AppStore } from '../createAppStore';
import { readDeepLink } from './deepLink';

/** Where a start ends that has no other aim. */
const navigateToDefaultScreen = ({ getState }: AppStore) => {
  const hasToSignIn = !getState().currentUser && NavigationService.leadsTo('landing');
  NavigationService.navigate(hasToSignIn ? 'landing' : 'main');
};

const openItem = async (store: AppStore, categorySlug: string, itemSlug?: string) => {
  // On its own, so that there is a way back from the item to the app, also for a browser's back button.
  // And first, so that no slow answer keeps anybody on the launch picture.
  NavigationService.navigate('main');
  await waitDelay(0);

  // Somebody who follows a link on their first start has no categories yet.
  const hasCategories = !store.getState().categories.isEmpty();
  const fetched = hasCategories ? undefined : await store.dispatch(fetchCategories());

  const leaveToDefaultScreen = () => {
    const t = translatorFor(getCurrentLocale(store.getState()));
    navigateToDefaultScreen(store);
    store.dispatch(
      showErrorMessage(t('error_banner_text_title'), t(missingItemText(fetched?.error && fetched.payload))),
    );
  };

  const state = store.getState();
  const category = getCategoryBySlug({ categories: getCategories(state) }, { categorySlug });
  const item = itemSlug && getItemBySlug(state, { itemSlug, categorySlug });
  if (!item && !(category && itemSlug)) return leaveToDefaultScreen();
  showItemFullInformation(item ? item.id : -1, NavigationService, {
    itemType: itemTypeOf(category?.isAnEventsCategory ? 'event' : 'place'),
    itemSlug,
    // The item's screen says itself why it has nothing to show.
    missingItemCb: () => navigateToDefaultScreen(store),
  });
};

/** Leads to where a link points, by what the store knows at that moment. */
const followLink = async (store: AppStore, url: string | null) => {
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

/** From the first start on, and once for the whole process. A link that comes too early waits for its end. */
export const listenToLinks = (store: AppStore) => {
  if (latestLink) return;
  latestLink = links.getInitialURL().catch(() => null);
  links.subscribe((url) => {
    if (hasEntered) void followLink(store, url);
    else latestLink = Promise.resolve(url);
  });
};

/** The end of the start: an opened notification chooses the first screen, or the link that started the app. */
export const enterApp = async (store: AppStore) => {
  const pushService = PushNotificationsService.sharedInstance;
  const link = (await latestLink) ?? null;
  hasEntered = true;
  if (!pushService?.appWasOpenedFromPushNotification) await followLink(store, link);
  // Also without one: from now on, notifications are followed as they are opened.
  pushService?.processNotificationOpened();
};
