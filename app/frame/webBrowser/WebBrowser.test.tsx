/*
 * Renders the browser in a real stack navigator, with the web page replaced by a plain element,
 * and checks which addresses are refused and where the page ends.
 */
import 'react-native-gesture-handler/jestSetup';

import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';

import { InEnglish } from '@/localisation/localeFixtures';

import { WebBrowser } from './WebBrowser';

// React renders a string component as a host element of that name, which lets the last test find
// the page by its type.
jest.mock('@/platform/WebPage', () => ({ WebPage: 'WebPage' }));
jest.useFakeTimers();

const Stack = createStackNavigator();

const open = (url: string) =>
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 48, left: 0 }}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="web-browser" component={WebBrowser} initialParams={{ url, title: 'News' }} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaInsetsContext>,
    { wrapper: InEnglish },
  );

test.each(['javascript:alert(1)', 'file:///etc/hosts', 'https://', ''])(
  '"%s" is refused with a message',
  async (url) => {
    await open(url);
    expect(screen.getByText("This page can't be opened.")).toBeOnTheScreen();
  },
);

test("a page ends above Android's buttons", async () => {
  await open('https://lyon.example/news');
  // The page's code comes from a dynamic import, so the first render may still show the
  // placeholder.
  await waitFor(() => {
    const [page] = screen.container.queryAll(({ type }) => type === 'WebPage');
    expect(page?.parent).toHaveStyle({ paddingBottom: 48 });
  });
});
