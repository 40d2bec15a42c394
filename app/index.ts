import { registerRootComponent } from 'expo';
import Constants from 'expo-constants';
import { createElement } from 'react';
import { Text } from 'react-native';

registerRootComponent(() => createElement(Text, null, JSON.stringify(Constants.expoConfig?.extra) + process.env.EXPO_PUBLIC_FOO));
