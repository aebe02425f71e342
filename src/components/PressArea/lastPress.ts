import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { HostInstance } from 'react-native';

interface Press {
  control: HostInstance;
  /** Of the screen on which the control stands. */
  navigation?: NavigationProp<ParamListBase>;
}

/** In the whole app. */
export const lastPress: { current?: Press } = {};
