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
const isDeletedAccountError = isConflict(4093);

/** Returns undefined for a refusal that needs no banner. */
export const describeRefusal = (body: SocialRefusal, t: Translate) => {
  if (isAppAccountWithSameEmailExistsError(body))
    return t('login_app_account_with_same_email_exists_error_message');
  if (isOtherSocialProviderAccountWithSameEmailExistsError(body)) {
    const provider = body?.errors?.provider;
    return typeof provider === 'string'
      ? t('login_other_social_provider_account_with_same_email_exists_error_message', {
          other_social: capitalize(provider),
        })
      : t('general_errors_unable_to_authenticate');
  }
  return isDeletedAccountError(body) ? t('general_errors_unknown_error') : undefined;
};
