/*
 * Gathers the actions, reducers and persisted state of the fan wall's parts into one feature. Each
 * reducer's key is also the name of its slice in the state.
 */
import { featureState } from '@/core/store/featureState';
import { wholeSlice } from '@/core/store/persistence/wholeSlice';

import { commentDraftReducers, dropCommentDraft, keepCommentDraft } from './comments/commentDrafts';
import * as commentsActions from './comments/fanWallCommentsActions';
import { fanWallCommentsReducers } from './comments/fanWallCommentsReducers';
import * as drawerActions from './entries/fanWallDrawerActions';
import { acceptFanWallTermsAndConditions, fanWallTermsReducers } from './gates/fanWallTerms';
import * as postsActions from './posts/fanWallPostsActions';
import { fanWallPostsReducers } from './posts/fanWallPostsReducers';
import * as reportActions from './reports/fanWallReportActions';
import { reportDrawerReducers } from './reports/reportDrawerReducer';

/**
 * Modules imported as a whole contribute every value they export, so a helper exported there would
 * end up among the actions. With equal names, the later spread wins. Only the acceptance of the
 * terms is persisted.
 */
export const fanWall = featureState({
  actions: {
    ...postsActions,
    ...commentsActions,
    keepCommentDraft,
    dropCommentDraft,
    ...drawerActions,
    ...reportActions,
    acceptFanWallTermsAndConditions,
  },
  reducers: {
    ...fanWallPostsReducers,
    ...fanWallCommentsReducers,
    ...commentDraftReducers,
    ...fanWallTermsReducers,
    ...reportDrawerReducers,
  },
  persisted: { fanWallTermsAndConditionsAccepted: wholeSlice },
});
