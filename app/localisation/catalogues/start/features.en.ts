/** Code of the start bundle names these, while the other texts of its features come with their screens. */
export const featuresEn = {
  favorites_title: 'Favorites',
  share_button_text: 'Share',
  share_link_copied: 'The link has been copied.',
  share_failed: 'This item couldn’t be shared.',
  favorite_failed: 'Your favorites couldn’t be changed. Please try again.',
  item_detail_people_followers: { one: '{{count}} follower', other: '{{count}} followers' },
  no_upcoming_event: 'No upcoming event',
  check_out_no_longer_info_dialog_title:
    'You’ll be automatically checked out of the venue as you are no longer there.',
  check_out_location_off_info_dialog_title:
    'You’ll be automatically checked out of the venue as your location services are off.',
  landing_title: 'Welcome to Ulvara',
  landing_login_button_label: 'Login',
  landing_facebook_button_label: 'Continue with Facebook',
  landing_create_account_button_label: 'Create an account',
  landing_text_or: 'or',
  landing_text_skip: 'Skip',
  login_app_account_with_same_email_exists_error_message:
    'There is already an account with your email, enter password to login with that account.',
  login_other_social_provider_account_with_same_email_exists_error_message:
    'Sorry, you already have a {{other_social}} account with the same email, please continue with {{other_social}}.',
  preferences_title: 'Preferences',
  preferences_menu_about_text: 'About',
  preferences_menu_news_text: 'News',
  terms_and_conditions_title: 'Terms and Conditions',
  edit_account_saving_changes_text: 'Saving changes...',
  account_text_delete_account: 'Delete Account',
  delete_account_popup_confirmation:
    'Are you sure you want to delete your account?\nThis action cannot be undone.',
  my_items_last_updated: 'Last updated: {{date}}',
  current_user_profile_title: 'My Profile',
  notifications_title: 'Notifications',
};
