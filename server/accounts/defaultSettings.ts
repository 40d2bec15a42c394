/*
 * Supplies the settings an account starts with. The settings route also reads it: the keys are the
 * settings it accepts, and a boolean value makes one a switch.
 */
import type { AccountSettings } from './Account';

export const defaultSettings: AccountSettings = {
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
