import 'react-native-gesture-handler/jestSetup';

import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, screen } from '@testing-library/react-native';

import { InEnglish } from '@/localisation/localeFixtures';

import { WebBrowser } from './WebBrowser';

jest.mock('@/platform/WebPage', () => ({ WebPage: () => null }));
jest.useFakeTimers();

const Stack = createStackNavigator();

test.each(['javascript:alert(1)', 'file:///etc/hosts', 'https://', ''])(
  '"%s" is refused with a message',
  async (url) => {
    await render(
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="web-browser" component={WebBrowser} initialParams={{ url, title: 'News' }} />
        </Stack.Navigator>
      </NavigationContainer>,
      { wrapper: InEnglish },
    );
    expect(screen.getByText("This page can't be opened.")).toBeOnTheScreen();
  },
);
