/*
 * Joins the actions and reducers of own items, saving, sections and follower notifications into
 * one feature state. It also names the state that is persisted and the loader that is shown during
 * a save.
 */
import { featureState } from '@/core/store/featureState';
import { mapInChunks } from '@/core/store/persistence/mapInChunks';

import * as followerNotificationsActions from './followerNotifications/followerNotificationsActions';
import { followerNotificationsReducers } from './followerNotifications/followerNotificationsReducers';
import * as myItemsActions from './myItems/myItemsActions';
import { myItemsReducers } from './myItems/myItemsReducers';
import * as savingActions from './saving/savingActions';
import { savingReducers } from './saving/savingReducers';
import * as sectionsActions from './sections/sectionsActions';
import { sectionsReducers } from './sections/sectionsReducers';

/**
 * The spreads share one namespace: of two exports with the same name, the later one would win.
 */
const proItemsActions = {
  ...myItemsActions,
  ...savingActions,
  ...sectionsActions,
  ...followerNotificationsActions,
};
const proItemsReducers = {
  ...myItemsReducers,
  ...savingReducers,
  ...sectionsReducers,
  ...followerNotificationsReducers,
};

export const proItems = featureState({
  actions: proItemsActions,
  reducers: proItemsReducers,
  persisted: { createdItems: mapInChunks },
  // Either request is enough for 'saving'; the loader goes back to null once neither is being
  // sent.
  loader: ({ updateItemRequest, saveItemSectionRequest }) =>
    updateItemRequest.sending || saveItemSectionRequest.sending ? 'saving' : null,
});
