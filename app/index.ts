import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { Root } from '@/frame/Root';
import { splashScreen } from '@/platform/splashScreen';
import { fontsReady } from '@/ui/fonts/fontsReady';

// Otherwise the native splash screen hides before ours has rendered.
void splashScreen.keep();
// The first text waits for the fonts, so they start loading at once.
void fontsReady();

registerRootComponent(Root);

// Our own native host launches the app by this name.
AppRegistry.registerComponent('Tarnova', () => Root);
