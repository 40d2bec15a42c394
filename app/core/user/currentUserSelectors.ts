/*
 * Derives the models of the signed-in user from the one stored record. `User` depends on the
 * record alone, while the public profile also depends on the age, which changes with the date.
 * Both are null while nobody is signed in.
 */
import { createSelector } from 'reselect';

import { getAge } from '../dates/age';
import type { StateOf } from '../store/featureState';
import type { currentUserReducers } from './currentUserReducers';
import { parseBirthdateIfDefined, User } from './User';
import { UserProfile } from './UserProfile';

export type CurrentUserState = Pick<StateOf<typeof currentUserReducers>, 'currentUser'>;

const getRecord = (state: CurrentUserState) => state.currentUser;

export const getCurrentUser = createSelector(getRecord, (record) => record && User.fromJSON(record));

/** It is an input of its own, because a birthday comes without a new record. */
const getCurrentUserAge = (state: CurrentUserState) => {
  // Without a birth date the age is null. Otherwise it is a plain number, so the profile is
  // rebuilt only when the number or the record changes.
  const birthDate = parseBirthdateIfDefined(getRecord(state)?.birth_date);
  return birthDate && getAge(birthDate);
};

/** Selects the signed-in user's public profile. */
export const getCurrentUserProfile = createSelector(
  [getRecord, getCurrentUserAge],
  (record, age) =>
    record &&
    UserProfile.fromJSON({
      ...record,
      age,
      country: record.city?.country?.name,
      city: record.city?.name,
    }),
);

/**
 * The fallback turns undefined into null, so callers have one value to check for.
 */
export const getCurrentUserID = (state: CurrentUserState) => getRecord(state)?.id ?? null;

export const getCurrentUserAccessToken = (state: CurrentUserState) =>
  getRecord(state)?.authentication?.access_token ?? null;
