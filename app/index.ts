import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { Root } from '@/frame/Root';
import { chooseFirstRoute } from '@/frame/start/chooseFirstRoute';
import { splashScreen } from '@/platform/splashScreen';

// Otherwise the native splash screen hides before ours has rendered.
void splashScreen.keep();
// Nothing renders before this, so it begins at once.
void chooseFirstRoute();

registerRootComponent(Root);

// Our own native host launches the app by this name.
AppRegistry.registerComponent('Tarnova', () => Root);
