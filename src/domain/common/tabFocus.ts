import { useCallback, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { noop } from '@/model/utilities';
import { focusLater } from '@/platform/lastPress';
import { createListeners } from '@/platform/listeners';
import { operatingSystem } from '@/platform/operatingSystem';
import type { NavigationIdentifier } from '@/state';

/** On Android, the screen reader first has to read out the pressed tab. */
const DELAY_MS = operatingSystem === 'android' ? 3000 : 0;

const tabSwitches = createListeners<NavigationIdentifier>();

/** The tab bar calls this when a tab is selected. */
export const setSelectedTab = tabSwitches.notify;

/** A heading, or the `Title` around it. */
type Header = HostInstance | { headerRef: HostInstance | null };

/** Returns a `ref` for the title of a tab's page. Whenever the tab is selected, the screen reader moves to the title. */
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
