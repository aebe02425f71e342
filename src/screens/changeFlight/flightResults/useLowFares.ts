import { useMemo, useState } from 'react';

import { loadLowFares } from '@/domain/changeFlight';
import { useEffectOnce } from '@/domain/common';
import type { WallClock } from '@/model/dates';
import type { CalendarFare, ReplacementSearch } from '@/model/records';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier } from '@/state';

import { listCalendarFares, replaceFares } from './calendarFares';

/** What the days of the calendar cost, beginning with those around the first date. */
export function useLowFares(search: ReplacementSearch, firstDate: WallClock) {
  const [known, setKnown] = useState<readonly CalendarFare[]>([]);
  /** Each is the middle one of the days that are asked for with it. */
  const [loadingDates, setLoadingDates] = useState<readonly WallClock[]>([]);

  async function loadFaresAround(date: WallClock) {
    setLoadingDates(dates => [...dates, date]);
    try {
      const fares = await loadLowFares(search, date);
      setKnown(earlier => replaceFares(earlier, fares));
    } catch (failure) {
      // A day can be chosen without a price.
      logger.log(
        convertErrorToLoggerEvent(NavigationIdentifier.ChangeFlightResultsScreen, failure),
      );
    }
    setLoadingDates(dates => dates.filter(it => it !== date));
  }
  useEffectOnce(() => void loadFaresAround(firstDate));

  const lowFares = useMemo(() => listCalendarFares(known, loadingDates), [known, loadingDates]);
  return { lowFares, loadFaresAround };
}
