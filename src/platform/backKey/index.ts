import { BackHandler } from 'react-native';

import { createBackKey } from './createBackKey';

export const backKey = createBackKey(handler => {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
  return () => subscription.remove();
});
