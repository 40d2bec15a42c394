import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';
import { Provider, useSelector } from 'react-redux';
import { createStore } from 'redux';

const store = createStore(() => ({ text: 'Hello' }));
const Page = () => <Text>{useSelector((state: { text: string }) => state.text)}</Text>;
const Stack = createStackNavigator();
const Tab = createBottomTabNavigator();
const Inner = () => (
  <Stack.Navigator>
    <Stack.Screen name="page" component={Page} />
  </Stack.Navigator>
);
const Tabs = () => (
  <Tab.Navigator screenOptions={{ headerShown: false }}>
    {['a', 'b', 'c', 'd', 'e'].map((name) => (
      <Tab.Screen key={name} name={name} component={Inner} />
    ))}
  </Tab.Navigator>
);

/** The least that an app with our navigators and a store can show: the floor for the time of a start. */
const Floor = () => (
  <Provider store={store}>
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ presentation: 'modal', headerShown: false }}>
        <Stack.Screen name="tabs" component={Tabs} />
      </Stack.Navigator>
    </NavigationContainer>
  </Provider>
);

registerRootComponent(Floor);
