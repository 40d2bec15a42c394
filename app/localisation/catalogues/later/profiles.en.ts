/**
 * Holds the English texts for user profiles and for the notification list. The empty messages for
 * visits, photos, fan wall and predictions come in pairs: the user_profile_ key speaks about
 * somebody else, the current_user_profile_ key addresses the reader, so the caller has to choose
 * by whose profile is open. {{age}} is filled in by the caller: 30 gives "30 years old". A fetch
 * error and a profile that no longer exists have different messages and should not be merged. The
 * inferred type of this object is what the French catalogue is checked against.
 */
export const profilesEn = {
  user_profile_title: 'Profile',

  user_profile_visits_tab: 'Visits',
  user_profile_fan_wall_tab: 'FanWall',
  user_profile_pairvo_tab: 'Pairvo',
  user_profile_photos_tab: 'Photos',
  user_profile_pronostics_tab: 'Predictions',

  user_profile_gallery_screen_title: 'Gallery',
  user_profile_age: '{{age}} years old',
  user_profile_private_content: 'The content in here is private.',

  user_profile_visits_content_empty: 'The user hasn’t checked in to any venues yet.',
  current_user_profile_visits_content_empty: 'You haven’t checked in to any venues yet.',
  user_profile_photos_content_empty: 'The user has no photos yet.',
  current_user_profile_photos_content_empty: 'You have no photos yet.',
  user_profile_fanwall_content_empty: 'The user has no posts yet.',
  current_user_profile_fanwall_content_empty: 'You have no posts yet.',
  user_profile_pronostics_content_empty: 'The user has no bets yet.',
  current_user_profile_pronostics_content_empty: 'You have no bets yet.',

  user_profile_error_banner_title: 'Error',
  user_profile_error_banner_message: 'There was an error fetching the profile data.',
  user_profile_not_found_message: 'This profile no longer exists.',
  user_profile_fanwall_see_images: 'Open to see posts images',
  my_profile_unauthenticated_message: 'Please log in or create an account to have access to your profile.',
  my_profile_unauthenticated_button_label: 'Login',

  notifications_delete_label: 'Delete this notification',
  notifications_empty_title: 'Sorry...',
  notifications_empty_description: 'You don’t have any notifications!',
  notifications_no_internet_connection_warning: 'Connect to the internet to update your notifications',
};
