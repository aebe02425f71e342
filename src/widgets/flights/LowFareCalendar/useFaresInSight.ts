import { useCallback, useEffect, useRef, useState } from 'react';
import type { ViewToken } from 'react-native';

import { addTimespan, type WallClock } from '@/model/dates';

import { type DaysToChoose, getBlockOf, getMiddleOfBlock, isDayToChoose } from './calendarDays';

interface FaresInSight extends DaysToChoose {
  initialDate: WallClock;
  onAddEarlierDates?: (middle: WallClock) => void;
  onAddLaterDates?: (middle: WallClock) => void;
}

/**
 * Asks for the fares of a block once, when a day beside it rests in sight. Those around the initial date are asked for by
 * whoever shows the calendar.
 */
export function useFaresInSight(props: FaresInSight) {
  const { initialDate, minDate, maxDate, onAddEarlierDates, onAddLaterDates } = props;
  const [daysInSight, setDaysInSight] = useState<readonly WallClock[]>([]);
  const askedBlocks = useRef(new Set([0]));
  useEffect(() => {
    const limits = { minDate, maxDate };
    for (const day of withDaysBeside(daysInSight)) {
      const block = getBlockOf(day, initialDate);
      if (askedBlocks.current.has(block) || !isDayToChoose(day, limits)) continue;
      askedBlocks.current.add(block);
      const ask = block < 0 ? onAddEarlierDates : onAddLaterDates;
      ask?.(getMiddleOfBlock(block, initialDate, limits));
    }
  }, [daysInSight, initialDate, minDate, maxDate, onAddEarlierDates, onAddLaterDates]);

  // A list keeps the function that it was first given.
  return useCallback(
    ({ viewableItems }: { viewableItems: ViewToken<WallClock>[] }) =>
      setDaysInSight(viewableItems.map(({ item }) => item)),
    [],
  );
}

const withDaysBeside = (days: readonly WallClock[]): WallClock[] => [
  ...days.slice(0, 1).map(first => addTimespan(first, { days: -1 })),
  ...days,
  ...days.slice(-1).map(last => addTimespan(last, { days: 1 })),
];
