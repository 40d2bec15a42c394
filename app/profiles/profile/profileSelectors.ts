/*
 * Turns a stored profile record into what the screens show: a profile object without the hidden
 * details, and a flag for each page that tells whether a visitor may open it. Both results are
 * memoized on the record, so they are rebuilt when the record is replaced.
 */
import { createSelector } from 'reselect';

import { isPublicSetting } from '@/accounts/privacy/AccountSettings';
import type { StateOf } from '@/core/store/featureState';
import { UserProfile } from '@/core/user/UserProfile';

import type { profileReducers } from './profileReducers';

export type ProfileState = StateOf<typeof profileReducers>;

type OfUser = { userID: string };

export const getProfileRecord = (state: ProfileState, { userID }: OfUser) => state.userProfiles.get(userID);

/**
 * Just an explicit false hides a value. A setting that is null or missing leaves it visible.
 */
const unlessHidden = <Value>(value: Value, isDisplayed?: boolean) => (isDisplayed === false ? null : value);

/** The hidden fields are dropped here too, in case a server sends them regardless of the user's settings. */
export const getUserProfileDataSelector = createSelector(
  getProfileRecord,
  (record) =>
    record &&
    UserProfile.fromJSON({
      ...record,
      email: unlessHidden(record.email, record.account_display_email),
      age: unlessHidden(record.age, record.account_display_age),
      country: unlessHidden(record.country, record.account_display_country),
      city: unlessHidden(record.city, record.account_display_city),
    }),
);

/**
 * A match-only setting may count as public here, in which case the page is mounted and explains an
 * empty list itself.
 */
export const getUserContentPrivacySelector = createSelector(
  getProfileRecord,
  (record) =>
    record && {
      visitsContentIsPublic: isPublicSetting(record.content_privacy_visits),
      fanwallContentIsPublic: isPublicSetting(record.content_privacy_fanwall),
      photosContentIsPublic: isPublicSetting(record.content_privacy_photos),
      pronosticsContentIsPublic: isPublicSetting(record.betting_privacy_display),
      pairvoContentOnlyMatchedUsers: isPublicSetting(record.content_privacy_pairvo),
    },
);

/**
 * A flag added to the selector above becomes available to the list of pages through this type.
 */
export type PrivacyFlag = keyof NonNullable<ReturnType<typeof getUserContentPrivacySelector>>;
