import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { Root } from '@/frame/Root';
import { splashScreen } from '@/platform/splashScreen';

// Else the system's picture goes before ours is there.
void splashScreen.keep();

registerRootComponent(Root);

// A native host of our own starts the app by this name.
AppRegistry.registerComponent('Tarnova', () => Root);
