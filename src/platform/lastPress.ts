import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import type { HostInstance } from 'react-native';

import { screenReader } from './screenReader';

interface Press {
  control: HostInstance;
  /** The navigation of the screen that contains the control. */
  navigation?: NavigationProp<ParamListBase>;
}

/** The last control in the whole app that was pressed, or that got the cursor. */
export const lastPress: { current?: Press } = {};

/** Moves the screen reader to the view after a delay, unless the traveller presses something in the meantime. */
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
