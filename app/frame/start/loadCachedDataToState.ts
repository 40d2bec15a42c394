import { setCategories, setLinkCategories } from '@/catalogue/categories/categoriesActions';
import { parseAllTypesCachedCategories } from '@/catalogue/categories/CategoriesApi';
import { newestFirst } from '@/catalogue/itemsStore/FavoritesApi';
import { forgetOldItems, setFavoriteItems } from '@/catalogue/itemsStore/itemsActions';
import { actionTypes } from '@/core/actionTypes/actionTypes';
import { caches, clearUserCaches, hasUserCaches } from '@/core/cache/caches';
import type { Dispatch, Thunk } from '@/core/store/actions';
import type { CurrentUserState } from '@/core/user/currentUserSelectors';
import { setNotifications } from '@/notifications/inbox/notificationsActions';
import type { VisitsState } from '@/profiles/visits/visitsSelectors';

const loadCategories = async (dispatch: Dispatch) => {
  const cached = await caches.categories.getAll();
  if (!cached) return;
  const { establishments, links } = parseAllTypesCachedCategories(cached.data);
  dispatch(setCategories(establishments));
  dispatch(setLinkCategories(links));
};

const loadFavorites = async (dispatch: Dispatch) => {
  const lists = await Promise.all([caches.favoritePlaces.getAll(), caches.favoriteEvents.getAll()]);
  const favorites = lists.flatMap((cached) => newestFirst(cached?.data ?? []));
  dispatch(setFavoriteItems(favorites.map(({ id }) => id)));
};

const loadNotifications = async (dispatch: Dispatch) => {
  const cached = await caches.notifications.getAll();
  if (cached) dispatch(setNotifications(cached.data));
};

/**
 * A session can end without a logout, such as when a restored backup lacks the token. The user's caches then outlive
 * it, and so does what the store has persisted: ratings, visits and chats.
 */
const forgetFormerUser = async (dispatch: Dispatch) => {
  if (!(await hasUserCaches())) return;
  dispatch({ type: actionTypes.RESET });
  await clearUserCaches();
};

/** Loads cached responses into the store. A read may fail, since all of this data is fetched again anyway. */
export const loadCachedDataToState =
  (): Thunk<Promise<void>, CurrentUserState & VisitsState> => async (dispatch, getState) => {
    const userLists = getState().currentUser
      ? [loadFavorites(dispatch), loadNotifications(dispatch)]
      : [forgetFormerUser(dispatch)];
    await Promise.allSettled([loadCategories(dispatch), ...userLists]);
    dispatch(
      forgetOldItems(
        getState()
          .checkIns.valueSeq()
          .map(({ venue_id }) => venue_id),
      ),
    );
  };
