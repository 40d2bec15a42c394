/*
 * Posts a sign-in body to the URL that the caller chooses and returns the `data` of the answer, so
 * different ways of signing in can share it.
 */
import { isProductionFirebaseEvent } from '@/core/edition/appConfig';
import type { ApiClient } from '@/core/http/ApiClient';
import type { AuthenticationToken } from '@/core/http/AuthenticationToken';
import type { OpenForm } from '@/core/http/OpenForm';
import { usageAnalytics } from '@/platform/usageAnalytics';

type SignInEvent = 'LOGIN' | 'SOCIAL_LOGIN' | 'SOCIAL_REGISTER' | 'CREATE_ACCOUNT';

/** Trades credentials for a token, and logs the analytics event once the server has accepted them. */
export const requestToken = async (
  api: Pick<ApiClient, 'post'>,
  url: string,
  body: object,
  event: SignInEvent,
  form?: OpenForm,
): Promise<AuthenticationToken> => {
  const { json } = await api.post(url, body, undefined, form);
  // This check comes before the logging, so an answer without a token is not counted as a sign-in.
  if (!json?.data?.access_token) throw new Error('The response holds no token');
  // The event is not awaited, so analytics does not hold up the sign-in.
  void usageAnalytics.logEvent(event, { is_production: isProductionFirebaseEvent });
  return json.data;
};
