export type Privacy = 'public' | 'private' | 'Only Matched Users';

export type AccountSettings = {
  enable_check_in_alert: boolean;
  account_display_email: boolean;
  account_display_age: boolean;
  account_display_country: boolean;
  account_display_city: boolean;
  content_privacy_visits: Privacy;
  content_privacy_fanwall: Privacy;
  content_privacy_photos: Privacy;
  content_privacy_pairvo: Privacy;
  betting_privacy_display: Privacy;
  checkins_privacy_display: Privacy;
  favorites_privacy_display: Privacy;
};

/** An account with neither a password nor a social identity appears in lists but can't sign in. */
export type Account = {
  id: string;
  first_name: string;
  last_name: string;
  username: string | null;
  email: string;
  phone: string | null;
  birth_date: string | null;
  /** This is an image path, as `imageURL` takes it. */
  avatar: string | null;
  city_id: number | null;
  group: 'individuals' | 'professionals';
  commercial_campaigns_subscribtion: boolean;
  password: string | null;
  social?: { provider: 'facebook' | 'apple'; id: string };
  /** The account was created with an e-mail address, and the code that was mailed to it hasn't been entered yet. */
  awaitsActivation?: true;
  settings: AccountSettings;
  created_at: string;
  updated_at: string;
  deleted_at: string | null;
};
