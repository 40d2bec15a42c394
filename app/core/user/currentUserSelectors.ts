import { createSelector } from 'reselect';

import { getAge } from '../dates/age';
import type { StateOf } from '../store/featureState';
import type { currentUserReducers } from './currentUserReducers';
import { parseBirthdateIfDefined, User } from './User';
import { UserProfile } from './UserProfile';

export type CurrentUserState = Pick<StateOf<typeof currentUserReducers>, 'currentUser'>;

const getRecord = (state: CurrentUserState) => state.currentUser;

export const getCurrentUser = createSelector(getRecord, (record) => record && User.fromJSON(record));

/** Selects the signed-in user's public profile. */
export const getCurrentUserProfile = createSelector(getRecord, (record) => {
  if (!record) return null;
  const birthDate = parseBirthdateIfDefined(record.birth_date);
  return UserProfile.fromJSON({
    ...record,
    age: birthDate && getAge(birthDate),
    country: record.city?.country?.name,
    city: record.city?.name,
  });
});

export const getCurrentUserID = (state: CurrentUserState) => getRecord(state)?.id ?? null;

export const getCurrentUserAccessToken = (state: CurrentUserState) =>
  getRecord(state)?.authentication?.access_token ?? null;
