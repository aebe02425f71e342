import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { HostInstance } from 'react-native';

import { screenReader } from './screenReader';

interface Press {
  control: HostInstance;
  /** Of the screen on which the control stands. */
  navigation?: NavigationProp<ParamListBase>;
}

/** In the whole app: the control that was last pressed, or the field into which the cursor last went. */
export const lastPress: { current?: Press } = {};

/** After a while the screen reader goes on at this view, unless the traveller has gone on by then. */
export function focusLater(
  getView: () => HostInstance | null | undefined,
  afterMs: number,
): () => void {
  const pressBefore = lastPress.current;
  const timer = setTimeout(() => {
    if (lastPress.current !== pressBefore) return;
    const view = getView();
    if (view) screenReader.focusOn(view);
  }, afterMs);
  return () => clearTimeout(timer);
}
