import { useMemo, useState } from 'react';

import { loadLowFares } from '@/domain/changeFlight';
import { useEffectOnce } from '@/domain/common';
import type { WallClock } from '@/model/dates';
import type { CalendarFare, ReplacementSearch } from '@/model/records';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier } from '@/state';

import { listCalendarFares, replaceFares } from './calendarFares';

/** The lowest fares for the calendar. Those around the first date are loaded when the page opens. */
export function useLowFares(search: ReplacementSearch, firstDate: WallClock) {
  const [known, setKnown] = useState<readonly CalendarFare[]>([]);
  /** The middle day of each pending request. */
  const [loadingDates, setLoadingDates] = useState<readonly WallClock[]>([]);

  async function loadFaresAround(date: WallClock) {
    setLoadingDates(dates => [...dates, date]);
    try {
      const fares = await loadLowFares(search, date);
      setKnown(earlier => replaceFares(earlier, fares));
    } catch (failure) {
      // The traveller can choose a day without a price, so no error is shown.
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
