/*
 * Serves a page that plays the part of Facebook's login dialog. It offers three people to sign in
 * as, and each link returns to the app with a token and the caller's `state`. The redirect target
 * is checked before the page is built, so a refused one gets a 400 and no links.
 */
import { html } from 'hono/html';
import { randomUUID } from 'node:crypto';

import { type Context, router } from '../http/Context';
import { HttpError } from '../http/HttpError';

/**
 * The last three texts in each language describe the situation that the link beside them leads to.
 */
const texts = {
  fr: {
    title: 'Simulation de Facebook',
    notice:
      'Cette page du serveur local remplace Facebook. Elle ne contacte personne et ne demande aucun mot de passe.',
    known: 'a déjà un compte Ulvara',
    stranger: 'découvre Ulvara',
    taken: 'a déjà un compte avec la même adresse e-mail',
  },
  en: {
    title: 'Stand-in for Facebook',
    notice:
      'This page of the local server takes the place of Facebook. It contacts nobody and asks for no password.',
    known: 'already has an Ulvara account',
    stranger: 'is new to Ulvara',
    taken: 'already has an account with the same e-mail address',
  },
};

/** The dialog leads only back to the app: on a phone by its scheme, in a browser on this host. */
const redirectOf = (c: Context) => {
  // `URL.parse` gives null for text that is no URL, where `new URL` would throw, so a missing
  // target ends in the same 400.
  const target = URL.parse(c.req.query('redirect_uri') ?? '');
  // `hostname` leaves out the port, so a web app on port 8081 of this host is accepted. The scheme
  // is tested too, because a "javascript:" URL can also name a host.
  const isWebApp =
    /^https?:$/.test(target?.protocol ?? '') && target?.hostname === new URL(c.req.url).hostname;
  if (!target || !(isWebApp || target.protocol === 'ulvara:'))
    throw new HttpError(400, { description: 'This redirect_uri is not the app’s.' });
  return target.href;
};

/** Stands in for Facebook's login dialog while the app has no Facebook app id. */
export const facebookDialog = router().get('/facebook/dialog/oauth', (c) => {
  // Anything but "en" falls back to French.
  const language = c.req.query('locale') === 'en' ? 'en' : 'fr';
  const { title, notice, known, stranger, taken } = texts[language];
  const redirect = redirectOf(c);
  const choice = (token: string, name: string, situation: string) => {
    // `state` is handed back unchanged, which lets the app match the answer to its own request.
    const answer = new URLSearchParams({ access_token: token, state: c.req.query('state') ?? '' });
    // The answer follows a "#", and browsers don't send that part of an address to a server.
    return html`<a href="${redirect}#${answer.toString()}"><b>${name}</b> ${situation}</a>`;
  };

  // prettier-ignore
  return c.html(html`<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; color: #222; max-width: 26em; margin: 0 auto; padding: 24px }
  a { display: block; margin-top: 12px; padding: 14px 18px; border: 1px solid #ccc; border-radius: 12px; color: #555; text-decoration: none }
  a:hover { border-color: #006b35 }
  b { display: block; color: #006b35; font-size: 18px }
</style>
<h1>${title}</h1>
<p>${notice}</p>
${choice('known', 'Inès Roussel', known)}
${choice(randomUUID(), 'Louise Charmet', stranger)}
${choice('email-taken', 'Camille Verdier', taken)}
</html>`);
});
