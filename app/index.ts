import { registerRootComponent } from 'expo';
import { AppRegistry } from 'react-native';

import { Root } from '@/frame/Root';
import { beginLaunch } from '@/frame/start/launch';

beginLaunch();

registerRootComponent(Root);

// Our own native host launches the app by this name.
AppRegistry.registerComponent('Tarnova', () => Root);
