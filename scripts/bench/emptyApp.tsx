import { registerRootComponent } from 'expo';
import { useEffect, useState } from 'react';
import { Text } from 'react-native';

import { openDatabase } from '../../src/platform/database';

/** The yardstick for the app's size and start: the smallest app that the same tools can build, with a database to open. */
function EmptyApp() {
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => void openDatabase('empty').then(() => setIsOpen(true)), []);
  return isOpen && <Text>Ready</Text>;
}

registerRootComponent(EmptyApp);
