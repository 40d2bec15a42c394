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
  (textOf: FailureText): FailureText =>
  (failure) =>
    isVenueNotFavoriteError(failure)
      ? 'fan_wall_post_venue_not_favorite_error_banner_message'
      : textOf(failure);

export const postLikeFailureText = orNotFavorite(postFailureText);

export const commentLikeFailureText = orNotFavorite(commentFailureText);

export const newCommentFailureText = orNotFavorite((failure) =>
  isPostNotFoundError(failure) ? postFailureText(failure) : 'fan_wall_comment_not_sent_message',
);

export const editedCommentFailureText = orNotFavorite((failure) =>
  isPostNotFoundError(failure) ? commentFailureText(failure) : 'fan_wall_comment_not_saved_message',
);
