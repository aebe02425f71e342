import { useCallback, useEffect, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';

import { addTimespan, type WallClock } from '@/model/dates';

import {
  getFareBlock,
  getMiddleOfFareBlock,
  isSelectableDay,
  type SelectableDays,
} from './calendarDays';

interface FareRequestOptions extends SelectableDays {
  initialDate: WallClock;
  onAddEarlierDates?: (middle: WallClock) => void;
  onAddLaterDates?: (middle: WallClock) => void;
}

/**
 * The fares are requested in blocks of seven days. This requests each block once, when one of its days or a day next to them comes
 * into view. The caller loads the first block, around `initialDate`, itself.
 */
export function useFareRequests(props: FareRequestOptions) {
  const { initialDate, minDate, maxDate, onAddEarlierDates, onAddLaterDates } = props;
  const [visibleDays, setVisibleDays] = useState<readonly WallClock[]>([]);
  const requestedBlocks = useRef(new Set([0]));
  useEffect(() => {
    const limits = { minDate, maxDate };
    for (const day of addAdjacentDays(visibleDays)) {
      const block = getFareBlock(day, initialDate);
      if (requestedBlocks.current.has(block) || !isSelectableDay(day, limits)) continue;
      requestedBlocks.current.add(block);
      const onAddDates = block < 0 ? onAddEarlierDates : onAddLaterDates;
      onAddDates?.(getMiddleOfFareBlock(block, initialDate, limits));
    }
  }, [visibleDays, initialDate, minDate, maxDate, onAddEarlierDates, onAddLaterDates]);

  // `FlatList` throws an error if this function changes.
  return useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<WallClock>[] }) =>
      setVisibleDays(viewableItems.map(({ item }) => item)),
    [],
  );
}

const addAdjacentDays = (days: readonly WallClock[]): WallClock[] => [
  ...days.slice(0, 1).map(first => addTimespan(first, { days: -1 })),
  ...days,
  ...days.slice(-1).map(last => addTimespan(last, { days: 1 })),
];
