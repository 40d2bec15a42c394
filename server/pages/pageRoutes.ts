/*
 * Serves four short pages by name, each in French and English, as complete HTML documents. The
 * route picks the language from the request's headers and the page from `contents`, and
 * `renderPage` wraps it in the shared layout. If the query names a reader, an escaped greeting in
 * the same language goes in front of the body. The pages are constants, and a request never
 * changes them.
 */
import { router } from '../http/Context';
import { notFound } from '../http/HttpError';
import { queryOf } from '../http/query';

/**
 * The body is HTML, while the title is plain words that appear both in the head and as the main
 * heading.
 */
type Page = { title: string; body: string };
/**
 * `contents` needs a page for each of these, so adding a language makes the type checker point out
 * the missing translations.
 */
type Language = 'fr' | 'en';

/**
 * The image is a path below `/images/` without its extension: `table/journal` becomes
 * `/images/table/journal.png`. The empty alt text tells screen readers to skip the picture, as it
 * only decorates the story.
 */
const story = (image: string, title: string, text: string) =>
  `<img src="/images/${image}.png" alt=""><h2>${title}</h2><p>${text}</p>`;

/** The app opens these pages in its in-app browser. */
const contents: Record<string, Record<Language, Page>> = {
  about: {
    fr: {
      title: 'À propos',
      body: `<p>Ulvara est le guide de celles et ceux qui aiment leur ville : ses tables, ses scènes, ses bancs au soleil.</p>
<p>Vous êtes dans la ville de démonstration. Elle ressemble à Lyon, mais ses adresses et ses habitants sont inventés.</p>
<p>Une question, une erreur à signaler ? Écrivez à bonjour@ulvara.example.</p>`,
    },
    en: {
      title: 'About',
      body: `<p>Ulvara is the guide for people who love their city: its tables, its stages, its benches in the sun.</p>
<p>You are in the demo city. It looks like Lyon, but its addresses and its people are invented.</p>
<p>A question, or a mistake to report? Write to bonjour@ulvara.example.</p>`,
    },
  },
  news: {
    fr: {
      title: 'Le journal',
      body: [
        story(
          'riverboat/journal',
          'Les quais reprennent vie',
          'Dès les premiers soirs doux, les péniches sortent leurs chaises longues. Nos préférées ont une vue sur les deux collines.',
        ),
        story(
          'table/journal',
          'Cinq bouchons où l’on vous tutoiera',
          'Nappes à carreaux, quenelles et conversations de table à table : suivez les habitués.',
        ),
        story(
          'courtyard/journal',
          'Pousser la bonne porte',
          'Derrière une façade ordinaire se cache parfois une cour à galeries. Entrez doucement : des gens y vivent.',
        ),
      ].join(''),
    },
    en: {
      title: 'The journal',
      body: [
        story(
          'riverboat/journal',
          'The quays come back to life',
          'On the first mild evenings the barges put out their deckchairs. Our favourites look up at both hills.',
        ),
        story(
          'table/journal',
          'Five bouchons that treat you like family',
          'Checked tablecloths, quenelles and talk from table to table: follow the regulars.',
        ),
        story(
          'courtyard/journal',
          'Pushing the right door',
          'Behind a plain front there may be a courtyard with three galleries. Step in softly: people live here.',
        ),
      ].join(''),
    },
  },
  terms: {
    fr: {
      title: 'Conditions d’utilisation',
      body: `<p>Écrivez sur le mur d’un lieu comme vous parleriez à ses habitués : avec franchise et avec égards.</p>
<p>Les messages qui insultent, trompent ou font de la réclame sont retirés. Chacun peut en signaler un.</p>`,
    },
    en: {
      title: 'Terms of use',
      body: `<p>Write on a place’s wall as you would speak to its regulars: frankly and kindly.</p>
<p>Messages that insult, deceive or advertise are removed. Anybody can report one.</p>`,
    },
  },
  dashboard: {
    fr: {
      title: 'Espace professionnel',
      body: `<p>Ici, les professionnels suivent leurs lieux et leurs événements. La ville de démonstration n’a rien à facturer.</p>`,
    },
    en: {
      title: 'For professionals',
      body: `<p>This is where professionals follow their places and events. The demo city has nothing to bill.</p>`,
    },
  },
};

/**
 * Nothing is escaped here, so text from a request has to be escaped by the caller. The language
 * goes into the `lang` attribute, which must match the texts for screen readers and hyphenation.
 */
const renderPage = ({ title, body }: Page, language: Language) => `<!doctype html>
<html lang="${language}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { font: 17px/1.6 system-ui, sans-serif; color: #222; max-width: 34em; margin: 0 auto; padding: 24px }
  h1 { font-size: 28px; line-height: 1.2 }
  h2 { font-size: 20px; line-height: 1.3; margin: 0.8em 0 0 }
  p { margin: 0.4em 0 1em }
  img { display: block; width: 100%; aspect-ratio: 16 / 9; object-fit: cover; border-radius: 12px; margin-top: 2em }
</style>
<h1>${title}</h1>
${body}
</html>`;

/**
 * The ampersand is replaced in the same pass as the others, so "a & b" becomes "a &#38; b" and the
 * entities themselves aren't escaped twice.
 */
const escapeHTML = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

/**
 * Only the start of the header counts: "en-GB,fr;q=0.8" gives English, while "fr,en", "de" or no
 * header at all gives French.
 */
export const pageRoutes = router().get('/pages/:name', (c) => {
  // The browser sends its own language, which may not be the app's.
  const language = c.req.header('Accept-Language')?.startsWith('en') ? 'en' : 'fr';
  const name = c.req.param('name');
  // The check for an own key comes first because `contents` also inherits members such as
  // `toString`, which aren't pages. Unknown names thus end in `notFound`.
  const page = Object.hasOwn(contents, name) ? contents[name]?.[language] : undefined;
  if (!page) throw notFound();
  // Escaping happens before the name enters any HTML. An absent reader becomes an empty text,
  // which below means no greeting.
  const reader = escapeHTML(queryOf(c).get('reader') ?? '');
  // French typography puts a space before the exclamation mark, and English doesn't.
  const greeting = language === 'fr' ? `<p>Bonjour ${reader} !</p>` : `<p>Hello ${reader}!</p>`;
  // The greeting goes into a copy of the page, since `contents` is shared by all requests and
  // would otherwise keep one reader's name for the next.
  return c.html(renderPage(reader ? { ...page, body: greeting + page.body } : page, language));
});
