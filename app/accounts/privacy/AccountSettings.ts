/** Says who may see a piece of a user's data. The server compares these strings verbatim. */
export const PRIVACY_SETTING_VALUE = {
  PUBLIC: 'public',
  PRIVATE: 'private',
  ONLY_MATCH_USER: 'Only Matched Users',
} as const;

export type PrivacySetting = (typeof PRIVACY_SETTING_VALUE)[keyof typeof PRIVACY_SETTING_VALUE];

/** Only the server knows who is matched with whom, so it applies the setting for matched users. */
export const isPublicSetting = (value: unknown) => value === 'public' || value === 'Only Matched Users';

/** The signed-in user's settings, under the server's names. */
export type AccountSettings = {
  enable_check_in_alert: boolean;
  account_display_email: boolean;
  account_display_age: boolean;
  account_display_country: boolean;
  account_display_city: boolean;
  content_privacy_visits: PrivacySetting;
  content_privacy_fanwall: PrivacySetting;
  content_privacy_photos: PrivacySetting;
  content_privacy_pairvo: PrivacySetting;
  betting_privacy_display: PrivacySetting;
  checkins_privacy_display: PrivacySetting;
  favorites_privacy_display: PrivacySetting;
};

/** These are the server's defaults for a user who has never changed a setting. */
export const initialAccountSettings: AccountSettings = {
  enable_check_in_alert: true,
  account_display_email: true,
  account_display_age: true,
  account_display_country: true,
  account_display_city: true,
  content_privacy_visits: 'public',
  content_privacy_fanwall: 'public',
  content_privacy_photos: 'public',
  content_privacy_pairvo: 'Only Matched Users',
  betting_privacy_display: 'public',
  checkins_privacy_display: 'public',
  favorites_privacy_display: 'public',
};
