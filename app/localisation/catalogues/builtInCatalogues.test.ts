/*
 * Checks the merged catalogues as data: equal placeholders in both languages, complete and unique
 * keys, French spacing, and wordings that must not return. The tests read `builtInCatalogues`, and
 * one also reads the catalogue folders from disk, so a new file there is covered without being
 * listed here.
 */
import { readdirSync } from 'node:fs';

import { builtInCatalogues } from './builtInCatalogues';

type Texts = { [key: string]: string | number | Texts };

/** Lists a text's placeholders, including the marker for a link. */
const gapsOf = (text: string) => [...new Set(text.match(/\{\{\w+\}\}|%\{\w+\}|\{0\}/g))].sort().join(' ');

/**
 * Nested entries get dotted paths, so a plural form `other` with "{{count}} photos" under `a`
 * gives `['a.other', '{{count}}']`.
 */
const gapsByPath = (texts: Texts, parent = ''): [path: string, gaps: string][] =>
  Object.entries(texts).flatMap(([key, text]) =>
    typeof text === 'object' ? gapsByPath(text, `${parent}${key}.`) : [[parent + key, gapsOf(String(text))]],
  );

test('has the same placeholders in both languages', () => {
  const french = new Map(gapsByPath(builtInCatalogues.fr));
  // A path that French lacks gives undefined and so counts as different. Paths that only French
  // has are not looked at.
  const different = gapsByPath(builtInCatalogues.en).filter(([path, gaps]) => french.get(path) !== gaps);
  // The French text doesn't name the venue.
  expect(different.map(([path]) => path)).toEqual(['fan_wall_no_posts_message']);
});

test.each(['en', 'fr'] as const)('holds every catalogue in "%s", and no key twice', (locale) => {
  const files = ['start', 'later'].flatMap((folder) =>
    readdirSync(`${__dirname}/${folder}`).flatMap((name) =>
      name.endsWith(`.${locale}.ts`) ? `${folder}/${name}` : [],
    ),
  );
  // Merging by spread would silently drop one of two equal keys. Here both stay in the list, which
  // is then longer than the merged keys, and the test fails.
  const keys = files.flatMap((name) => Object.values<Texts>(require(`./${name}`)).flatMap(Object.keys));
  expect(keys.sort()).toEqual(Object.keys(builtInCatalogues[locale]).sort());
});

test('puts a no-break space wherever French punctuation wants one', () => {
  // The indentation puts each entry on its own line, so the pattern can take each quoted value
  // without its key.
  const texts = JSON.stringify(builtInCatalogues.fr, null, 1)
    .replaceAll('&nbsp;', '\u00a0')
    .match(/(?<=: ").*(?=")/g);
  // This finds a mark without the space before it, a colon likewise unless `//` follows as in a
  // URL, and an opening quote without the space after it. A mark after another mark or a full stop
  // passes, as in "?!".
  const lacksSpace = /[^\u00a0!?.][!?;»]|[^\u00a0]:(?!\/\/)|«(?!\u00a0)/;
  expect(texts?.length).toBeGreaterThan(0);
  expect(texts?.filter((text) => lacksSpace.test(text))).toEqual([]);
});

test('keeps the corrections of texts that were given with mistakes', () => {
  // These came back once, when all texts were reset to their first wording.
  expect(JSON.stringify(builtInCatalogues)).not.toMatch(
    /PUBLIER"|(Créé|Mise? à jour) à"|Envoyé sur|Votre place a|Ouvrez maintenant|Loguez|(Created|Updated) at"|(haven't|hasn't) (matches|requests)/,
  );
});
