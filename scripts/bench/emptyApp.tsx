import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** The yardstick for the app's size and start: the least that the same tools make. */
registerRootComponent(() => <Text>Ready</Text>);
