/*
 * Checks how stored sections are matched to the "menu" template by slug alone, including names and
 * longer slugs that also contain the word.
 */
import { findStoredSection } from './findStoredSection';

const templates = ['menu', 'kids_menu', 'horaires'].map((slug) => ({ slug }));

// In the first case, "le_menu_menu_k3x9" without its suffix ends in "_menu", while
// "le_menu_horaires_p0d2" ends in "_horaires" and so belongs to that template.
test.each([
  [
    'the name of the item contains the slug',
    ['le_menu_horaires_p0d2', 'le_menu_menu_k3x9'],
    'le_menu_menu_k3x9',
  ],
  ['only a section of another template contains it', ['le_menu_horaires_p0d2'], undefined],
  ['a longer template ends in it', ['ali_kids_menu_p0d2', 'kids_menu'], undefined],
  ['a section has exactly that slug', ['le_menu_horaires_p0d2', 'menu'], 'menu'],
  ['a slug of another form contains it', ['menu-du-bouchon', 'menu-bis'], 'menu-du-bouchon'],
  [
    'a section made from it follows one that only contains it',
    ['menu-bis', 'ali_menu_k3x9'],
    'ali_menu_k3x9',
  ],
])('finds the section of "menu" when %s', (_, slugs, expected) => {
  const sections = slugs.map((slug) => ({ slug }));
  expect(findStoredSection(sections, { slug: 'menu' }, templates)?.slug).toBe(expected);
});
