/*
 * Checks that server records become texts by language, and that lookups fall back by language.
 * Both lookup functions run on the same cases, so an object and a Map must give equal results.
 */
import { getLocalizedProperty, getLocalizedPropertyFromMap, parseTranslations } from './localizedProperties';

test("keeps the requested fields of each language's last record, trimmed", () => {
  const records = [
    { locale: 'fr', name: 'Ancien', description: 'Ancienne' },
    { locale: 'en', name: '  Old Bridge ', id: 7 },
    { locale: 'fr', name: null, description: ' ' },
  ];
  // The last French record replaces the first one whole, so its null name doesn't bring "Ancien"
  // back. `id` wasn't requested and is dropped.
  expect(parseTranslations(records, ['name', 'description'])).toEqual({
    fr: { name: null, description: '' },
    en: { name: 'Old Bridge', description: undefined },
  });
});

// An empty English name is still the answer, because English itself exists. Null means that no
// language was found, and undefined that the language has no usable text.
test.each([
  ['the requested language', { fr: { name: 'Pont' }, en: { name: 'Bridge' } }, 'en', 'Bridge'],
  ['the fallback for a missing language', { fr: { name: 'Pont' } }, 'en', 'Pont'],
  ['the fallback for no language', { fr: { name: 'Pont' } }, null, 'Pont'],
  ['no fallback for a single text', { fr: { name: 'Pont' }, en: { name: '' } }, 'en', ''],
  ['nothing without either language', { es: { name: 'Puente' } }, 'en', null],
  [
    'nothing in a stored value that is no text',
    { fr: { name: ['Pont'] as unknown as string } },
    'fr',
    undefined,
  ],
])('finds %s', (_, texts, locale, found) => {
  expect(getLocalizedProperty(texts, 'name', locale)).toBe(found);
  expect(getLocalizedPropertyFromMap(new Map(Object.entries(texts)), 'name', locale)).toBe(found);
});

test('returns null for a missing map', () => {
  expect(getLocalizedPropertyFromMap(undefined, 'name', 'fr')).toBeNull();
});
