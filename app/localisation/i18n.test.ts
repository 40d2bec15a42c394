import { i18n, isValidLocale, updateTranslations } from './i18n';

afterEach(() => updateTranslations({}));

const withTexts = (en: Record<string, string>, fr: Record<string, string> = {}) =>
  updateTranslations({ en, fr });

test.each([
  ['the asked language', 'greeting', 'en', 'Hello'],
  ['French where that language has no text', 'only_french', 'en', 'Seul'],
  ['French for a language without a catalogue', 'greeting', 'de', 'Bonjour'],
  ['French without a language', 'greeting', null, 'Bonjour'],
  ['nothing for an unknown key', 'unknown', 'en', undefined],
  ['nothing for the empty key', '', 'en', undefined],
  ['nothing below a text', 'greeting.android', 'en', undefined],
  ['nothing for what every object has', 'constructor', 'en', undefined],
])('finds %s', (_, key, locale, text) => {
  withTexts({ greeting: 'Hello' }, { greeting: 'Bonjour', only_french: 'Seul' });
  expect(i18n.t(key, { locale })).toBe(text);
});

test('fills both kinds of placeholders, and leaves the place of a link', () => {
  withTexts({}, { invitation: '{{who}} et %{who} : {0}, {{count}}{{absent}}' });
  expect(i18n.t('invitation', { who: '$& {{count}}', count: 2 })).toBe(
    '$& {{count}} et $& {{count}} : {0}, 2',
  );
});

test.each([
  [1, '1 follower'],
  [0, '0 followers'],
  ['+99', '+99 followers'],
])('takes the form for a count of %p', (count, text) => {
  expect(i18n.t('item_detail_people_followers', { count, locale: 'en' })).toBe(text);
});

test('shows the default value where nobody has a text, also for a name with a dot', () => {
  withTexts({ 'Category:Bars': 'Pubs' });
  const nameOf = (name: string) => i18n.t(`Category:${name}`, { locale: 'en', defaultValue: name });
  expect(['Bars', 'St. Jean'].map(nameOf)).toEqual(['Pubs', 'St. Jean']);
});

test('prefers the variant of the platform that it runs on', () => {
  expect(i18n.t('terms_and_conditions_start')).toContain('Google Play');
  jest.isolateModules(() => {
    jest.doMock('@/core/edition/layoutConstants', () => ({ platform: 'ios' }));
    const onPhone = jest.requireActual<{ i18n: typeof i18n }>('./i18n').i18n;
    expect(onPhone.t('terms_and_conditions_start')).toContain('App Store');
  });
});

describe('texts of the server', () => {
  test('replace the built-in ones until the next come', () => {
    const titles = () => ['en', 'fr'].map((locale) => i18n.t('landing_title', { locale }));
    const builtIn = titles();
    withTexts({ landing_title: 'Hi!' });
    expect(titles()).toEqual(['Hi!', builtIn[1]]);
    withTexts({ login_title: 'Who are you?' });
    expect(titles()).toEqual(builtIn);
  });

  test('replace a plural whole, but reach into no catalogue', () => {
    const generic = i18n.t('pairvo.errors.generic');
    withTexts({}, { item_detail_people_followers: 'Des fans', 'pairvo.errors.generic': 'Oups' });
    expect(i18n.t('item_detail_people_followers', { count: 1 })).toBe('Des fans');
    expect(i18n.t('pairvo.errors.generic')).toBe(generic);
  });
});

test('knows the languages of this edition', () => {
  expect(['fr', 'en', 'EN', 'de'].filter(isValidLocale)).toEqual(['fr', 'en']);
});
