import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { Root } from '@/frame/Root';
import { splashScreen } from '@/platform/splashScreen';
import { fontsReady } from '@/ui/fonts/fontsReady';

// Otherwise the system's picture goes before ours is there.
void splashScreen.keep();
// The start waits for them before its first text.
void fontsReady();

registerRootComponent(Root);

// A native host of our own starts the app by this name.
AppRegistry.registerComponent('Tarnova', () => Root);
