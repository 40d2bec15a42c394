import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { Root } from '@/frame/Root';

registerRootComponent(Root);

// A native host of our own starts the app by this name.
AppRegistry.registerComponent('Tarnova', () => Root);
