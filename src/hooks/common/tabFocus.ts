import { type RefObject, useEffect } from 'react';
import type { HostInstance } from 'react-native';

import { noop } from '@/model/utilities';
import { focusLater } from '@/platform/lastPress';
import { createListeners } from '@/platform/listeners';
import { operatingSystem } from '@/platform/operatingSystem';
import type { NavigationIdentifier } from '@/state';

/** Android first reads the pressed tab out. */
const DELAY_MS = operatingSystem === 'android' ? 3000 : 0;

const tabSwitches = createListeners<NavigationIdentifier>();

/** For the tab bar: a tab has come to the front. */
export const setSelectedTab = tabSwitches.tell;

/** Whenever this tab comes to the front, the screen reader goes on at the page's heading. */
export function usePageFocusAccessibility(
  tab: NavigationIdentifier,
  heading: RefObject<HostInstance | null>,
) {
  useEffect(() => {
    let stop = noop;
    const unsubscribe = tabSwitches.add(selectedTab => {
      stop();
      if (selectedTab === tab) stop = focusLater(() => heading.current, DELAY_MS);
    });
    return () => {
      stop();
      unsubscribe();
    };
  }, [tab, heading]);
}
