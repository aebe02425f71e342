import { useCallback, useEffect, useRef } from 'react';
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
export const setSelectedTab = tabSwitches.notify;

/** A heading, or the `Title` around it. */
type Header = HostInstance | { headerRef: HostInstance | null };

/** For the `ref` of a page's title. Whenever this tab comes to the front, the screen reader goes on there. */
export function usePageFocusAccessibility(tab: NavigationIdentifier) {
  const heading = useRef<HostInstance>(null);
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
  }, [tab]);

  return useCallback((header: Header | null) => {
    heading.current = header && 'headerRef' in header ? header.headerRef : header;
  }, []);
}
