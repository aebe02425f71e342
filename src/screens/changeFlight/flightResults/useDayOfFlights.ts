import { useRef, useState } from 'react';

import { loadDayOfFlights } from '@/domain/changeFlight';
import { DateFormatVariant, getFormattedDate, type WallClock } from '@/model/dates';
import type { DayOfFlights, ReplacementSearch } from '@/model/records';

/** The day whose flights are shown. */
export function useDayOfFlights(search: ReplacementSearch, firstDay: DayOfFlights) {
  const [day, setDay] = useState(firstDay);
  const loadedDays = useRef(new Map([[getDayKey(firstDay.date), firstDay]]));

  return {
    day,
    isLoaded: (date: WallClock) => loadedDays.current.has(getDayKey(date)),
    /** Loads a day's flights if needed, then changes date and flights together. If loading fails, throws and changes neither. */
    async showDay(date: WallClock) {
      const shown =
        loadedDays.current.get(getDayKey(date)) ?? (await loadDayOfFlights(search, date));
      loadedDays.current.set(getDayKey(date), shown);
      setDay(shown);
    },
  };
}

const getDayKey = (date: WallClock) => getFormattedDate(date, DateFormatVariant.ISO8601ShortDate);
