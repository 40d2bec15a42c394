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

it('shows the texts of the moment in the language of the moment', async () => {
  const store = createStore(combineReducers({ currentLocale }));
  const page = () => (
    <Provider store={store}>
      <Title />
    </Provider>
  );
  await render(page());
  expect(screen.getByText('fr: Connexion')).toBeTruthy();

  updateTranslations({ fr: { login_title: 'Entrez' }, en: { login_title: 'Come in' } });
  await screen.rerender(page());
  expect(screen.getByText('fr: Entrez')).toBeTruthy();

  await act(() => store.dispatch(changeLocale('en')));
  expect(screen.getByText('en: Come in')).toBeTruthy();
});
