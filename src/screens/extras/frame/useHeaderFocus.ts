import { type RefObject, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { operatingSystem } from '@/platform/operatingSystem';
import { screenReader } from '@/platform/screenReader';

/** Android first reads out what was pressed. */
const DELAY_MS = operatingSystem === 'android' ? 700 : 0;

/** Each time that another flight shows, and nothing covers it, the screen reader goes on at the header, which names it. */
export function useHeaderFocus(
  header: RefObject<HostInstance | null>,
  segmentKey: string,
  isCovered: boolean,
) {
  const readFlight = useRef<string>(undefined);
  useEffect(() => {
    if (isCovered || readFlight.current === segmentKey) return;
    // Not at once: a sheet that has just closed first gives the focus back to whatever opened it.
    const timer = setTimeout(() => {
      readFlight.current = segmentKey;
      if (header.current) screenReader.focusOn(header.current);
    }, DELAY_MS);
    return () => clearTimeout(timer);
  }, [header, segmentKey, isCovered]);
}
