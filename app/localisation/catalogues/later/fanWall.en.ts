/**
 * Holds the English fan wall texts: posts, comments, likes, reports and the dialogs and banners
 * around them. The catalogue test finds this file by its folder and its `.en.ts` ending, and fails
 * if a key here is missing from the merged catalogue or occurs in a second file. Placeholders must
 * match the French ones, except in `fan_wall_no_posts_message`, where only English names the
 * venue. `{0}` in the terms sentence marks the place of the link, whose words are the entry ending
 * in `_link`. Quantities need both forms: a count of 1 gives "1 like", and 5 gives "5 likes".
 */
export const fanWallEn = {
  detailed_view_tab_fan_wall: 'Fan Wall',
  fan_wall_unauthenticated_message: 'Please log in or create an account in order to access Fan Wall',
  fan_wall_add_to_favorites_message: 'Add {{venue_name}} to your favorites in order to access Fan Wall ',
  fan_wall_accept_terms_conditions_template: 'I accept the {0} of using Fan wall',
  fan_wall_accept_terms_conditions_link: 'Terms & Conditions',
  fan_wall_accept_terms_conditions_notice:
    'In order to use the Fan wall you need to accept the terms and conditions',
  fan_wall_add_to_favorites_button: 'Add to favorites',

  fan_wall_write_post_header_label: 'Write a post...',
  fan_wall_no_posts_message: "There's no content here yet. Be first to share something about {{venue_name}}",
  fan_wall_new_post_button_label: 'New post',

  fan_wall_create_new_post_screen_title: 'Create Post',
  fan_wall_edit_post_screen_title: 'Edit Post',
  fan_wall_create_new_post_screen_post_button: 'Post',
  fan_wall_create_new_post_screen_content_text_placeholder: 'Write something here...',
  fan_wall_create_new_post_screen_add_media_label: '+ Add Media',
  fan_wall_create_new_post_screen_close_confirmation_dialog_title: 'New post',
  fan_wall_create_new_post_screen_close_confirmation_dialog_body:
    'Are you sure you want to cancel the creation of this post?\nYou will lose all changes.',

  fan_wall_post_not_sent_message: 'Your post could not be sent. Please try again.',
  fan_wall_accessibility_open_post: 'Open the post: {{name}}',
  fan_wall_accessibility_options: 'Options: {{name}}',
  fan_wall_edit_post_label: 'Edit my post',
  fan_wall_delete_post_label: 'Delete my post',
  fan_wall_delete_post_confirmation_dialog_title: 'Delete Post',
  fan_wall_delete_post_confirmation_dialog_body:
    'Are you sure you want to delete this post?\nThis action cannot be undone',
  fan_wall_delete_post_success_banner_title: 'Success',
  fan_wall_delete_post_success_banner_message: 'Your post was removed',
  fan_wall_post_not_found_error_banner_title: 'Error',
  fan_wall_post_not_found_error_banner_message: "This post doesn't exist anymore",
  fan_wall_post_venue_not_favorite_error_banner_message: 'This venue is not in your Favorites',

  fan_wall_edit_comment_label: 'Edit my comment',
  fan_wall_delete_comment_label: 'Delete my comment',
  fan_wall_delete_comment_confirmation_dialog_title: 'Delete Comment',
  fan_wall_delete_comment_confirmation_dialog_body:
    'Are you sure you want to delete this comment?\nThis action cannot be undone',
  fan_wall_delete_comment_success_banner_title: 'Success',
  fan_wall_delete_comment_success_banner_message: 'Your comment was removed',

  fan_wall_content_edited_label: '(edited)',
  fan_wall_edit_post_cancel_confirmation_dialog_title: 'Edit post',
  fan_wall_edit_post_cancel_confirmation_dialog_body:
    'Are you sure you want to stop editing this post?\nYou will lose all changes.',
  fan_wall_edit_comment_cancel_confirmation_dialog_title: 'Edit comment',
  fan_wall_edit_comment_cancel_confirmation_dialog_body:
    'Are you sure you want to stop editing this comment?\nYou will lose all changes.',
  fan_wall_comment_not_found_error_banner_title: 'Error',
  fan_wall_comment_not_found_error_banner_message: "This comment doesn't exist anymore",
  fan_wall_comment_not_sent_message: 'Your comment was not sent. It is kept below the post.',
  fan_wall_comment_not_saved_message: 'The change to your comment was not saved.',
  fan_wall_comment_refused_message: 'Your comment was not sent, because this venue is not in your Favorites.',
  fan_wall_comment_change_refused_message:
    'Your comment was not changed, because this venue is not in your Favorites.',

  fan_wall_write_comment_placeholder: 'Write a comment...',
  fan_wall_post_show_more_label: 'Show more',
  fan_wall_like_button_label: 'Like',
  fan_wall_likes_quantity: { one: '{{count}} like', other: '{{count}} likes' },
  fan_wall_post_view_comments: { one: 'View 1 Comment', other: 'View {{count}} Comments' },
  fan_wall_post_comments_quantity: { one: '{{count}} Comment', other: '{{count}} Comments' },
  fan_wall_no_comments_message: 'There are no comments here yet',

  fan_wall_report_common_placeholder: 'Tell us about your experience...',
  fan_wall_report_common_success_banner_title: 'Success',
  fan_wall_report_common_success_banner_body:
    'We received your report. We will be reviewing this and taking actions soon!',

  fan_wall_report_post_label: 'Report this post',
  fan_wall_report_post_title: 'Report Post',
  fan_wall_report_post_description: 'Why are you reporting this post?',
  fan_wall_report_post_close_cancel_dialog_title: 'Report Post',
  fan_wall_report_post_close_cancel_dialog_body:
    'Are you sure you want to cancel the report of this post?\nYou will lose all changes.',

  fan_wall_report_comment_label: 'Report this comment',
  fan_wall_report_comment_title: 'Report Comment',
  fan_wall_report_comment_description: 'Why are you reporting this comment?',
  fan_wall_report_comment_close_cancel_dialog_title: 'Report Comment',
  fan_wall_report_comment_close_cancel_dialog_body:
    'Are you sure you want to cancel the report of this comment?\nYou will lose all changes.',

  fan_wall_report_user_label: 'Block this user',
  fan_wall_report_user_title: 'Block User',
  fan_wall_report_user_description: 'Why are you reporting this user?',
  fan_wall_report_user_close_cancel_dialog_title: 'Block User',
  fan_wall_report_user_close_cancel_dialog_body:
    'Are you sure you want to cancel the report of this user?\nYou will lose all changes.',
};
