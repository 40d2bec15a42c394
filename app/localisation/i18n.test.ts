/*
 * Checks how texts are looked up, filled, pluralised and layered, with built-in texts below those
 * of the server. The catalogues are module state that the tests here share, so a hook drops the
 * server's texts after each test, while texts added with `addBuiltInTexts` stay. The type-only
 * import describes a second copy of the module, which one test loads for another platform.
 */
import type * as module from './i18n';
import { addBuiltInTexts, i18n, isValidLocale, updateTranslations } from './i18n';

afterEach(() => updateTranslations({}));

/**
 * Each call replaces the server's texts of the call before. With `fr` left out, French shows its
 * built-in texts.
 */
const withTexts = (en: Record<string, string>, fr: Record<string, string> = {}) =>
  updateTranslations({ en, fr });

// "de" has no translator of its own, so it gets the French one. The index is a Map, so
// "constructor" finds no inherited member.
test.each([
  ['the requested language', 'greeting', 'en', 'Hello'],
  ['French where that language has no text', 'only_french', 'en', 'Seul'],
  ['French for a language without a catalogue', 'greeting', 'de', 'Bonjour'],
  ['French without a language', 'greeting', null, 'Bonjour'],
  ['nothing for an unknown key', 'unknown', 'en', undefined],
  ['nothing for the empty key', '', 'en', undefined],
  ['nothing below a text', 'greeting.android', 'en', undefined],
  ['nothing for an Object.prototype member', 'constructor', 'en', undefined],
])('finds %s', (_, key, locale, text) => {
  // The French texts are indexed first and the English ones over them, so in English `greeting`
  // gives "Hello" and `only_french` still gives "Seul".
  withTexts({ greeting: 'Hello' }, { greeting: 'Bonjour', only_french: 'Seul' });
  expect(i18n.t(key, { locale })).toBe(text);
});

test('fills both placeholder syntaxes, and leaves a link marker in place', () => {
  withTexts({}, { invitation: '{{who}} et %{who} : {0}, {{count}}{{absent}}' });
  // A replacement string would expand `$&`, but `fill` passes a function, so the value goes in as
  // it is. The text is scanned once, so the `{{count}}` inside that value isn't filled with 2.
  // `{{absent}}` has no value and becomes empty.
  expect(i18n.t('invitation', { who: '$& {{count}}', count: 2 })).toBe(
    '$& {{count}} et $& {{count}} : {0}, 2',
  );
});

test.each([
  [1, 'en', '1 follower'],
  [0, 'en', '0 followers'],
  ['+99', 'en', '+99 followers'],
  [0, 'fr', '0 fan'],
  [2, 'fr', '2 fans'],
])('picks the plural form for a count of %p in "%s"', (count, locale, text) => {
  // The string "+99" is never equal to the number 1, so it takes the `other` form.
  expect(i18n.t('item_detail_people_followers', { count, locale })).toBe(text);
});

test('returns the default value for an unknown key, including one with a dot', () => {
  withTexts({ 'Category:Bars': 'Pubs' });
  const nameOf = (name: string) => i18n.t(`Category:${name}`, { locale: 'en', defaultValue: name });
  // "St. Jean" has no entry, so its name comes back as the default value.
  expect(['Bars', 'St. Jean'].map(nameOf)).toEqual(['Pubs', 'St. Jean']);
});

test('prefers the variant for the current platform', () => {
  const texts = { fr: { store: { android: 'Google Play', ios: 'App Store' } } };
  addBuiltInTexts(texts);
  expect(i18n.t('store')).toBe('Google Play');
  // `platform` is a constant that is read on import, so iOS needs a fresh copy of the modules.
  // `doMock` isn't hoisted and must come before that import. The copy has its own catalogues, so
  // the texts are added again.
  jest.isolateModules(() => {
    jest.doMock('@/core/edition/layoutConstants', () => ({ platform: 'ios' }));
    const onPhone = jest.requireActual<typeof module>('./i18n');
    onPhone.addBuiltInTexts(texts);
    expect(onPhone.i18n.t('store')).toBe('App Store');
  });
});

test('lets the texts that come with a screen replace none of the server', () => {
  withTexts({ opening: 'From the server' });
  // This lookup also builds the English index, so the test fails if `addBuiltInTexts` doesn't
  // clear it.
  expect(i18n.t('closing', { locale: 'en' })).toBeUndefined();
  addBuiltInTexts({ en: { opening: 'Built in', closing: 'Built in' } });
  expect(['opening', 'closing'].map((key) => i18n.t(key, { locale: 'en' }))).toEqual([
    'From the server',
    'Built in',
  ]);
});

describe('server translations', () => {
  test('override the built-in ones until the next update', () => {
    const titles = () => ['en', 'fr'].map((locale) => i18n.t('landing_title', { locale }));
    const builtIn = titles();
    withTexts({ landing_title: 'Hi!' });
    expect(titles()).toEqual(['Hi!', builtIn[1]]);
    // The `object` type hides the wrong value from the compiler. `updateCatalogues` drops values
    // that aren't strings, so the built-in title shows again instead of "Hi!".
    const malformed: object = { landing_title: { a: 1 } };
    withTexts({ login_title: 'Who are you?', ...malformed });
    expect(titles()).toEqual(builtIn);
  });

  test('replace a whole plural, but never an entry of a nested catalogue', () => {
    const generic = i18n.t('pairvo.errors.generic');
    // The plain string takes the place of the `one` and `other` forms, so the count no longer
    // matters. The dotted key is skipped when the texts are indexed.
    withTexts({}, { item_detail_people_followers: 'Des fans', 'pairvo.errors.generic': 'Oups' });
    expect(i18n.t('item_detail_people_followers', { count: 1 })).toBe('Des fans');
    expect(i18n.t('pairvo.errors.generic')).toBe(generic);
  });
});

test("accepts only this edition's languages", () => {
  expect(['fr', 'en', 'EN', 'de'].filter(isValidLocale)).toEqual(['fr', 'en']);
});
