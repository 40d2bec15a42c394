import 'react-native-gesture-handler/jestSetup';

import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createStore } from 'redux';

import { type LaterScreens, provideLaterScreens } from '@/screen/laterComponent';
import { ActionCreatorsContext, type BoundActionCreators } from '@/screen/useActionCreators';

import { later } from './lazyScreen';
import { createDefaultStackNavigator } from './navigators';

test('the header of a screen that opened before its chunk was loaded gets the options of that screen', async () => {
  let resolveImport: (screens: object) => void = () => undefined;
  provideLaterScreens(() => new Promise<Partial<LaterScreens>>((resolve) => (resolveImport = resolve)));
  const Stack = createDefaultStackNavigator([later('language', 'LanguageSelection')]);
  await render(
    <Provider store={createStore(() => ({ currentUser: null, currentLocale: 'fr' }))}>
      <ActionCreatorsContext value={{} as BoundActionCreators}>
        <NavigationContainer>
          <Stack />
        </NavigationContainer>
      </ActionCreatorsContext>
    </Provider>,
  );
  expect(screen.queryByText('language')).toBeNull();

  const Screen = Object.assign(() => null, { navigationOptions: () => ({ title: 'Langue' }) });
  await act(async () => resolveImport({ LanguageSelection: Screen }));
  expect(screen.getByText('Langue')).toBeTruthy();
});
