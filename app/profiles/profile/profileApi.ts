/*
 * Loads a user's public profile and account settings side by side and merges them into one record.
 */
import type { AccountSettings } from '@/accounts/privacy/AccountSettings';
import type { ApiClient } from '@/core/http/ApiClient';
import { accountSettingsURL, userProfileURLFor } from '@/core/http/apiURLs';
import { parsePublicUser } from '@/core/user/PublicUserRecord';
import type { UserProfileRecord } from '@/core/user/UserProfile';

/** This is a user's public profile, merged with the settings that say what a visitor may see. */
export type ProfileWithSettings = UserProfileRecord & Partial<AccountSettings>;

export const requestProfile = async (
  api: Pick<ApiClient, 'get'>,
  userID: string,
): Promise<ProfileWithSettings> => {
  // If either request fails the whole load fails, so no profile is stored without its settings.
  const [profile, accountSettings] = await Promise.all([
    api.get(userProfileURLFor(userID)),
    api.get(`${accountSettingsURL}?user_id=${encodeURIComponent(userID)}`),
  ]);
  const user = profile.json?.data;
  const record = parsePublicUser(user);
  // The reducer files the record under its own id, so a mismatch would end up as another user's
  // profile.
  if (record.id !== userID) throw new Error('The response does not hold the requested profile');
  // Later spreads win, so an `id` among the settings can't replace the user's.
  return { ...accountSettings.json?.data, ...record, pairvo_request: user.pairvo_request };
};
