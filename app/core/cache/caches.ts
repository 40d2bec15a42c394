import { Cache } from './Cache';
import { keptInMemory } from './keptInMemory';

const categories: Cache = new Cache('categories', keptInMemory('categories'));

/** The app shows these lists before the server responds. Each storage key must have only one `Cache` instance. */
export const caches = {
  /** These belong to the signed-in user. */
  notifications: new Cache('notifications'),
  /** These belong to the device and are shown while nobody is signed in. */
  deviceNotifications: new Cache('device-notifications'),
  favoritePlaces: new Cache('favorite-places'),
  favoriteEvents: new Cache('favorite-events'),
  categories,
};

const userCaches = [caches.notifications, caches.favoritePlaces, caches.favoriteEvents];

export const hasUserCaches = async () =>
  (await Promise.all(userCaches.map((cache) => cache.getAll()))).some((entry) => !!entry);

/** This must run when a session ends, or the next user would see the previous user's lists. */
export const clearUserCaches = () => Promise.all(userCaches.map((cache) => cache.clear()));
