import { use, useCallback, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { focusLater, lastPress } from '@/platform/lastPress';

import { IsPageCoveredContext } from './layer';
import { useIsScreenFocused } from './useIsScreenFocused';

interface HeaderFocus {
  /** Phones first read out what was pressed. */
  afterMs?: number;
  /** What the screen is about, where that can change. */
  subject?: string;
}

/** A heading, or the `Title` around it. */
type Header = HostInstance | { headerRef: HostInstance | null };

/**
 * For the `ref` of a screen's title. Each time that the screen comes to the front, and whenever it is about something
 * else, the screen reader goes on there. What covers the screen is read first.
 */
export function useHeaderFocus({ afterMs = 1000, subject = '' }: HeaderFocus = {}) {
  const isFocused = useIsScreenFocused();
  const isCovered = use(IsPageCoveredContext);
  const heading = useRef<HostInstance>(null);
  const lastReadSubject = useRef<string>(undefined);
  useEffect(() => {
    if (!isFocused) lastReadSubject.current = undefined;
    if (!isFocused || isCovered || lastReadSubject.current === subject) return;
    const pressBefore = lastPress.current;
    const readHeading = () => {
      lastReadSubject.current = subject;
      return heading.current;
    };
    const stop = focusLater(readHeading, afterMs);
    return () => {
      stop();
      // Whoever was faster than the title, and is in a dialog now, goes on from there.
      if (lastPress.current !== pressBefore) lastReadSubject.current = subject;
    };
  }, [isFocused, isCovered, subject, afterMs]);

  return useCallback((header: Header | null) => {
    heading.current = header && 'headerRef' in header ? header.headerRef : header;
  }, []);
}
