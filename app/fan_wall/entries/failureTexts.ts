/*
 * Turns the payload of a failed request into the translation key for its banner. A wrapper tests
 * for a forbidden response first and hands other failures to an inner chooser, which tells a
 * missing record from the rest. The choosers keep no state and show nothing themselves: useBanners
 * calls them and displays the key.
 */
import { isForbidden } from '@/core/http/ApiResponse';
import { isPostNotFoundError } from '@/core/store/missingRecords';
import type { TextKey } from '@/localisation/Translate';

/** Chooses the text of the error banner for a failed request. */
export type FailureText = (failure: unknown) => TextKey;

export const postFailureText: FailureText = (failure) =>
  isPostNotFoundError(failure)
    ? 'fan_wall_post_not_found_error_banner_message'
    : 'general_errors_unknown_error';

export const commentFailureText: FailureText = (failure) =>
  isPostNotFoundError(failure)
    ? 'fan_wall_comment_not_found_error_banner_message'
    : 'general_errors_unknown_error';

const isVenueNotFavoriteError = isForbidden;

/** Writing and liking need the venue among the favourites. */
const orNotFavorite =
  (notFavorite: TextKey, textOf: FailureText): FailureText =>
  (failure) =>
    isVenueNotFavoriteError(failure) ? notFavorite : textOf(failure);

const LIKE_REFUSED = 'fan_wall_post_venue_not_favorite_error_banner_message';

export const postLikeFailureText = orNotFavorite(LIKE_REFUSED, postFailureText);

export const commentLikeFailureText = orNotFavorite(LIKE_REFUSED, commentFailureText);

/**
 * Here a missing record means the post that was to take the comment, so the post's text is used.
 */
export const newCommentFailureText = orNotFavorite('fan_wall_comment_refused_message', (failure) =>
  isPostNotFoundError(failure) ? postFailureText(failure) : 'fan_wall_comment_not_sent_message',
);

/**
 * An edit reports a missing record as the comment itself.
 */
export const editedCommentFailureText = orNotFavorite('fan_wall_comment_change_refused_message', (failure) =>
  isPostNotFoundError(failure) ? commentFailureText(failure) : 'fan_wall_comment_not_saved_message',
);
