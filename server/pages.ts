/*
 * Serves four short French pages by name as complete HTML documents. `contents` holds their titles
 * and bodies, and `layOut` wraps one of them in the document. If the query names a reader, the
 * route puts an escaped greeting in front of the body.
 */
import { feature } from './http/Context';
import { queryOf } from './http/query';
import { notFound } from './http/Refusal';

type Page = { title: string; body: string };

/** What the app opens in its own browser window. */
const contents: Record<string, Page> = {
  about: {
    title: 'À propos',
    body: `<p>Ulvara est le guide de celles et ceux qui aiment leur ville : ses tables, ses scènes, ses bancs au soleil.</p>
<p>Vous êtes dans la ville de démonstration. Elle ressemble à Lyon, mais ses adresses et ses habitants sont inventés.</p>
<p>Une question, une erreur à signaler ? Écrivez à bonjour@ulvara.example.</p>`,
  },
  news: {
    title: 'Le journal',
    body: `<h2>Les quais reprennent vie</h2>
<p>Dès les premiers soirs doux, les péniches sortent leurs chaises longues. Nos préférées ont une vue sur les deux collines.</p>
<h2>Cinq bouchons où l'on vous tutoiera</h2>
<p>Nappes à carreaux, quenelles et conversations de table à table : suivez les habitués.</p>
<h2>Pousser la bonne porte</h2>
<p>Derrière une façade ordinaire se cache parfois une cour à galeries. Entrez doucement : des gens y vivent.</p>`,
  },
  terms: {
    title: "Conditions d'utilisation",
    body: `<p>Écrivez sur le mur d'un lieu comme vous parleriez à ses habitués : avec franchise et avec égards.</p>
<p>Les messages qui insultent, trompent ou font de la réclame sont retirés. Chacun peut en signaler un.</p>`,
  },
  dashboard: {
    title: 'Espace professionnel',
    body: `<p>Ici, les professionnels suivent leurs lieux et leurs événements. La ville de démonstration n'a rien à facturer.</p>`,
  },
};

/**
 * Title and body are inserted as they stand, so text from a request must be escaped before it
 * becomes part of a page.
 */
const layOut = ({ title, body }: Page) => `<!doctype html>
<html lang="fr">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { font: 17px/1.6 system-ui, sans-serif; color: #222; max-width: 34em; margin: 0 auto; padding: 24px }
  h1 { font-size: 28px; line-height: 1.2 }
  h2 { font-size: 19px; margin: 1.6em 0 0 }
</style>
<h1>${title}</h1>
${body}
</html>`;

/**
 * Each of these characters becomes a numeric entity, such as &#60; for a less-than sign. A single
 * pass keeps the ampersands of new entities from being escaped again.
 */
const escapeHTML = (text: string) => text.replace(/[&<>"]/g, (character) => `&#${character.charCodeAt(0)};`);

export const pages = feature().get('/pages/:name', (c) => {
  const name = c.req.param('name');
  // A plain lookup would also find inherited members, such as `constructor`, and take them for
  // pages.
  const page = Object.hasOwn(contents, name) ? contents[name] : undefined;
  if (!page) throw notFound();
  // A missing or empty reader gets the page without a greeting.
  const reader = queryOf(c).get('reader');
  // The spread copies the page, so the greeting stays out of the shared `contents`.
  return c.html(
    layOut(reader ? { ...page, body: `<p>Bonjour ${escapeHTML(reader)} !</p>${page.body}` } : page),
  );
});
