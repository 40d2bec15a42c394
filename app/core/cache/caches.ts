import { Cache } from './Cache';

/** The lists that the app shows before the network answers. Each has the one cache for its key. */
export const caches = {
  /** Of the signed-in user. */
  notifications: new Cache('notifications'),
  /** Of the device, while nobody is signed in. */
  deviceNotifications: new Cache('device-notifications'),
  favoritePlaces: new Cache('favorite-places'),
  favoriteEvents: new Cache('favorite-events'),
  categories: new Cache('categories'),
};

/** At the end of a sign-in, or the next person sees the former one's lists. */
export const clearUserCaches = () =>
  Promise.all([caches.notifications.clear(), caches.favoritePlaces.clear(), caches.favoriteEvents.clear()]);
