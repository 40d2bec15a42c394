import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The least that this toolkit can show: the floor for the time of a start. */
const BarePage = () => <Text role="heading">Hello</Text>;

registerRootComponent(BarePage);
