/*
 * Checks that a mounted component follows both sources of change: the locale in the store and the
 * server's texts outside it.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { combineReducers, createStore } from 'redux';

import { updateTranslations } from './i18n';
import { changeLocale } from './localeActions';
import { currentLocale } from './localeReducers';
import { useTranslation } from './useTranslation';

const Title = () => {
  const { t, locale } = useTranslation();
  return <Text>{`${locale}: ${t('login_title')}`}</Text>;
};

test('re-renders when the locale changes or server translations arrive', async () => {
  // The state starts as null, so the hook falls back to French.
  const store = createStore(combineReducers({ currentLocale }));
  await render(
    <Provider store={store}>
      <Title />
    </Provider>,
  );
  expect(screen.getByText('fr: Connexion')).toBeTruthy();

  // This replaces the translators and then calls the listeners, so the hook reads a new `t`
  // although the locale is the same.
  await act(() => updateTranslations({ fr: { login_title: 'Entrez' }, en: { login_title: 'Come in' } }));
  expect(screen.getByText('fr: Entrez')).toBeTruthy();

  // The English text arrived earlier, so this change only selects another translator.
  await act(() => store.dispatch(changeLocale('en')));
  expect(screen.getByText('en: Come in')).toBeTruthy();
});
