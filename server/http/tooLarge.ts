/*
 * Builds the refusal of an oversized body in the language of the request; the caller throws it.
 */
import type { Context } from 'hono';

import { HttpError } from './HttpError';
import { translate } from './translate';

export const tooLarge = (c: Context) => {
  const message = translate(c, 'Votre envoi est trop volumineux.', 'This is too large to send.');
  return new HttpError(413, { description: message, message });
};
