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
  return new UserProfile(
    record.id,
    record.first_name,
    record.last_name,
    record.email,
    record.avatar,
    birthDate && getAge(birthDate),
    record.city?.country?.name,
    record.city?.name,
  );
});

export const getCurrentUserID = (state: CurrentUserState) => getRecord(state)?.id ?? null;

export const getCurrentUserAccessToken = (state: CurrentUserState) =>
  getRecord(state)?.authentication?.access_token ?? null;
