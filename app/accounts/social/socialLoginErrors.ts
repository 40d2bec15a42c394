import { ApiResponse } from '@/core/http/ApiResponse';
import { ifIsNetworkRequestFailedError } from '@/core/http/transportFailure';
import { capitalize } from '@/core/texts/textHelpers';
import type { Translate } from '@/localisation/Translate';

/** This is the body of the server's refusal. It is undefined when no response came. */
export type SocialRefusal =
  | { status?: number; code?: number; errors?: { user_email?: unknown; provider?: unknown } | null }
  | undefined;

const isConflict = (code: number) => (body: SocialRefusal) => body?.status === 409 && body.code === code;

export const isSocialAccountNotFoundError = (body: SocialRefusal) => body?.status === 404;
export const isAppAccountWithSameEmailExistsError = isConflict(4091);
export const isOtherSocialProviderAccountWithSameEmailExistsError = isConflict(4092);
const isAccountWithSameEmailDeletedError = isConflict(4093);

/** Facebook's SDK has its own message for a device that is offline. */
export const isOffline = (failure: unknown) =>
  ifIsNetworkRequestFailedError(failure) ||
  (failure instanceof Error && failure.message === 'net::ERR_INTERNET_DISCONNECTED');

export const refusalOf = (failure: unknown): SocialRefusal =>
  failure instanceof ApiResponse ? failure.json : undefined;

/** Returns undefined for an unknown identity, which continues to the sign-up without a banner. */
export const describeFailure = (failure: unknown, t: Translate) => {
  const body = refusalOf(failure);
  const provider = body?.errors?.provider;
  if (isSocialAccountNotFoundError(body)) return undefined;
  if (isAppAccountWithSameEmailExistsError(body))
    return t('login_app_account_with_same_email_exists_error_message');
  if (isOtherSocialProviderAccountWithSameEmailExistsError(body) && typeof provider === 'string') {
    return t('login_other_social_provider_account_with_same_email_exists_error_message', {
      other_social: capitalize(provider),
    });
  }
  if (isAccountWithSameEmailDeletedError(body)) return t('general_errors_unknown_error');
  return t('general_errors_unable_to_authenticate');
};
