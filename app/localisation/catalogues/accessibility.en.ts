/** Names of what shows only a picture, for those who have it read to them. */
export const accessibilityEn = {
  accessibility_back: 'Back',
  accessibility_rating: 'Rated {{rating}} out of 5',
  accessibility_rate: { one: 'Give {{count}} star', other: 'Give {{count}} stars' },
  accessibility_add_favorite: 'Add to favorites',
  accessibility_remove_favorite: 'Remove from favorites',
  accessibility_close: 'Close',
  accessibility_show_password: 'Show password',
  accessibility_hide_password: 'Hide password',
  accessibility_remove_photo: 'Remove photo',
  accessibility_cover_photo: 'Cover photo',
  accessibility_take_photo: 'Take a photo',
  accessibility_choose_photos: 'Choose photos',
  accessibility_refresh: 'Refresh',
  accessibility_clear_search: 'Clear the search',
  accessibility_photo: 'Photo {{number}} of {{count}}',
};
