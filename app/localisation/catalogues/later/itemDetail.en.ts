/**
 * Holds the English texts for a venue or event page and what surrounds it: favorites, followers,
 * rating, directions and check-in. The object has no annotation, so its inferred type becomes the
 * model for the French catalogue, and a key added, renamed or removed here must be changed there
 * too. Values are inferred as plain strings; marking the object "as const" would narrow them to
 * their English wording and reject the translations. The rating text is a one/other pair: a count
 * of 1 uses "1 star", a count of 4 uses "4 stars", and both forms need {{item_name}} as well as
 * {{count}}. Check-in and check-out have separate failure messages, so the caller must know which
 * of the two failed.
 */
export const itemDetailEn = {
  favorites_empty_title: 'Sorry...',
  favorites_empty_description: 'You don’t have any Favorites yet!',
  favorites_unauthenticated_message: 'Please log in or create an account to have access to favorites.',
  favorites_unauthenticated_button_label: 'Login',
  favorites_no_internet_connection_warning: 'Connect to the internet to update your favorites',

  itinerary_button_itinerary_text: 'Directions',
  itinerary_button_go_text: 'Go',
  itinerary_button_at_text: 'at',
  favorite_button_text: 'Favorite',

  item_payment_unavailable: 'You can’t pay here with the app yet.',
  followers_empty_text: 'No followers yet',
  followers_modal_title: 'Followers',
  followers_modal_total_count: 'Total followers: {{count}}',

  detailed_view_tab_about_us: 'About',
  upcoming_coming_events: 'Upcoming dates',
  detailed_view_tab_rating: 'Rating',
  rate_this_item: 'Been to {{item_name}}?\nRate your experience',
  item_rated_with_x_points: {
    one: "You've rated {{item_name}} with {{count}} star.\nThanks!",
    other: "You've rated {{item_name}} with {{count}} stars.\nThanks!",
  },
  rate_failed: 'We couldn’t save your rating. Please try again.',
  detailed_view_tab_events: 'Events',
  detailed_view_tab_place: 'Place',
  event_place_box_title: 'Where it takes place',
  event_place_box_visit_button_label: 'Visit',
  detailed_view_tab_pronostics: 'Predictions',
  detailed_view_tab_pairvoes: 'Pairvo',

  place_directions_no_route_found_text: 'No route found to destination',
  place_directions_at_text: 'at',
  place_directions_by_car_text: 'by car',
  place_directions_open_in_app_button_title: 'Open voice directions',
  place_directions_open_in_app_dialog_title: 'Open in Maps',
  place_directions_open_in_app_dialog_subtitle: 'What app would you like to use?',
  place_directions_yango_button_label: 'Ride with Yango',
  place_directions_yango_button_unavailable: 'Unavailable',

  check_in_unauthenticated_popup_message: 'Please log in to check in to this venue.',
  check_in_button_text: 'Check In',
  check_out_button_text: 'Check Out',
  check_in_failed: 'We couldn’t check you in. Please try again.',
  check_out_failed: 'We couldn’t check you out. Please try again.',
  check_in_dialog_title:
    'Do you want to check in to this venue? This will let other users know you are here.',
  cant_check_in_dialog_title:
    'You can’t check in yet. You will be able to check in once you get closer to the venue.',
  check_in_location_services_error_dialog_title: 'Unable to check in to this venue',
  check_in_location_services_error_dialog_body:
    'You need to allow location access in order to check in at this venue.',
};
