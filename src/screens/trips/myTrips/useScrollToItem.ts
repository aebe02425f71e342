import { useCallback, useEffect, useRef } from 'react';
import type { SectionList } from 'react-native';

import type { MyTripsCardData } from '@/widgets/trips';

/** After this time, the screen has stopped moving, and the new card has its place in the list. */
const DELAY_MS = 500;

/** Scrolls a trip that was just added to the middle of the screen. */
export function useScrollToItem() {
  const list = useRef<SectionList<MyTripsCardData>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const wanted = useRef({ itemIndex: 0, sectionIndex: 0 });
  const scroll = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const { itemIndex, sectionIndex } = wanted.current;
      // A load may have shortened the list meanwhile. Scrolling to a card that no longer exists would fail.
      const cards = list.current?.props.sections[sectionIndex]?.data ?? [];
      if (itemIndex > cards.length) return;
      list.current?.scrollToLocation({ itemIndex, sectionIndex, viewPosition: 0.5 });
    }, DELAY_MS);
  }, []);

  return {
    list,
    scrollToItem(position: number, isPast: boolean) {
      // The list counts a section's heading as its first item.
      wanted.current = { itemIndex: position + 1, sectionIndex: isPast ? 1 : 0 };
      scroll();
    },
    /** Tries again, because a long list draws its last cards later. */
    onScrollToIndexFailed: scroll,
  };
}
