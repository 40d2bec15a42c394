import { setCategories, setLinkCategories } from '@/catalogue/categories/categoriesActions';
import { parseAllTypesCachedCategories } from '@/catalogue/categories/CategoriesApi';
import { setFavoriteItems } from '@/catalogue/itemsStore/itemsActions';
import { caches, clearUserCaches } from '@/core/cache/caches';
import type { Dispatch, Thunk } from '@/core/store/actions';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import { setNotifications } from '@/notifications/inbox/notificationsActions';

const loadCategories = async (dispatch: Dispatch) => {
  const cached = await caches.categories.getAll();
  if (!cached) return;
  const { establishments, links } = parseAllTypesCachedCategories(cached.data);
  dispatch(setCategories(establishments));
  dispatch(setLinkCategories(links));
};

const loadFavorites = async (dispatch: Dispatch) => {
  const lists = await Promise.all([caches.favoritePlaces.getAll(), caches.favoriteEvents.getAll()]);
  dispatch(setFavoriteItems(lists.flatMap((cached) => cached?.data.map(({ id }) => id) ?? [])));
};

const loadNotifications = async (dispatch: Dispatch) => {
  const cached = await caches.notifications.getAll();
  if (cached) dispatch(setNotifications(cached.data));
};

/** Loads cached responses into the store. A read may fail, since all of this data is fetched again anyway. */
export const loadCachedDataToState =
  (): Thunk<Promise<unknown>, CurrentUserState> => (dispatch, getState) => {
    // A session can end without a logout, such as when a restored backup lacks the token.
    const userLists = getState().currentUser
      ? [loadFavorites(dispatch), loadNotifications(dispatch)]
      : [clearUserCaches()];
    return Promise.allSettled([loadCategories(dispatch), ...userLists]);
  };
