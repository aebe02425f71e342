import { use, useCallback, useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';

import { focusLater, lastPress } from '@/platform/lastPress';

import { IsPageCoveredContext } from './layer';
import { useIsScreenFocused } from './useIsScreenFocused';

interface HeaderFocus {
  /** The delay before the title is read out. Phones first read out the control that was pressed. */
  afterMs?: number;
  /** Identifies what the screen shows. When it changes, the title is read out again. */
  subject?: string;
}

/** A heading, or the `Title` around it. */
type Header = HostInstance | { headerRef: HostInstance | null };

/**
 * Returns the `ref` for a screen's title. The screen reader moves to the title each time that the screen comes to the front or
 * its `subject` changes, unless the traveller has pressed something by then. While an overlay covers the screen, this waits.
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
      // If the traveller has pressed something before the title was read out, do not read it out later. For example, a press may
      // have opened a dialog. When it closes, the screen reader returns to the pressed button.
      if (lastPress.current !== pressBefore) lastReadSubject.current = subject;
    };
  }, [isFocused, isCovered, subject, afterMs]);

  return useCallback((header: Header | null) => {
    heading.current = header && 'headerRef' in header ? header.headerRef : header;
  }, []);
}
