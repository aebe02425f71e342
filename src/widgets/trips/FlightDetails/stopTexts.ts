import { localize } from '@/localization';
import {
  countDaysBetween,
  DateFormatVariant,
  getFormattedDate,
  type WallClock,
} from '@/model/dates';

import type { Stop } from './flightDetailItems';

const KEYS = {
  departure: {
    title: 'flightDetails.departureTitleAccessibilityLabel',
    usual: 'flightDetails.departureTimeAccessibilityLabel',
    original: 'flightDetails.originalDepartureTimeAccessibilityLabel',
    revised: 'flightDetails.revisedDepartureTimeAccessibilityLabel',
  },
  arrival: {
    title: 'flightDetails.arrivalTitleAccessibilityLabel',
    usual: 'flightDetails.arrivalTimeAccessibilityLabel',
    original: 'flightDetails.originalArrivalTimeAccessibilityLabel',
    revised: 'flightDetails.revisedArrivalTimeAccessibilityLabel',
  },
} as const;

export type StopKind = keyof typeof KEYS;

interface ShownTime {
  time: string;
  /** " +1 day", or empty on the day on which the journey departs. */
  dayShift: string;
  label: string;
}

interface StopTimes {
  current: ShownTime;
  /** The scheduled time, if it has changed. */
  replaced?: ShownTime;
}

export function getStopTimes(
  kind: StopKind,
  { originalTime, actualTime }: Stop,
  journeyDeparture: WallClock,
): StopTimes {
  const { title, usual, original, revised } = KEYS[kind];
  const getShownTime = (clock: WallClock, key: typeof usual | typeof original | typeof revised) => {
    const time = getFormattedDate(clock, DateFormatVariant.Hour);
    const days = countDaysLater(journeyDeparture, clock);
    const dayShift = days > 0 ? localize('flightDetails.dayShiftLabel', { count: days }) : '';
    const spokenShift = days === 1 ? ` ${localize('flightCard.nextDay')}` : dayShift;
    return { time, dayShift, label: localize(key, { time }) + spokenShift };
  };

  const current = getShownTime(actualTime ?? originalTime, actualTime ? revised : usual);
  return {
    current: { ...current, label: `${localize(title)} ${current.label}` },
    replaced: actualTime && getShownTime(originalTime, original),
  };
}

export const countDaysLater = (journeyDeparture: WallClock, clock: WallClock): number =>
  Math.max(0, countDaysBetween(journeyDeparture, clock));
