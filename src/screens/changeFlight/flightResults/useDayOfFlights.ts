import { useRef, useState } from 'react';

import { loadDayOfFlights } from '@/hooks/changeFlight';
import { DateFormatVariant, getFormattedDate, type WallClock } from '@/model/dates';
import type { DayOfFlights, ReplacementSearch } from '@/model/records';

/** The day whose flights show. */
export function useDayOfFlights(search: ReplacementSearch, firstDay: DayOfFlights) {
  const [day, setDay] = useState(firstDay);
  const seenDays = useRef(new Map([[nameDay(firstDay.date), firstDay]]));

  return {
    day,
    isSeen: (date: WallClock) => seenDays.current.has(nameDay(date)),
    /** Date and flights change together: until those of the new day are there, and if they cannot be had, both stay. */
    async showDay(date: WallClock) {
      const shown = seenDays.current.get(nameDay(date)) ?? (await loadDayOfFlights(search, date));
      seenDays.current.set(nameDay(date), shown);
      setDay(shown);
    },
  };
}

const nameDay = (date: WallClock) => getFormattedDate(date, DateFormatVariant.ISO8601ShortDate);
