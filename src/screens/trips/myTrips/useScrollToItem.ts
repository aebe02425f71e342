import { useCallback, useEffect, useRef } from 'react';
import type { SectionList } from 'react-native';

import type { MyTripsCardData } from '@/widgets/trips';

/** The screen has come to rest, and the card has its place. */
const DELAY_MS = 500;

/** Brings a trip that was just added into the middle of the list. */
export function useScrollToItem() {
  const list = useRef<SectionList<MyTripsCardData>>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const wanted = useRef({ itemIndex: 0, sectionIndex: 0 });
  const scroll = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => {
      const { itemIndex, sectionIndex } = wanted.current;
      // A load may have shortened the list meanwhile, and a list fails on a card that it does not have.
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
    /** A long list draws its last cards later. */
    onScrollToIndexFailed: scroll,
  };
}
