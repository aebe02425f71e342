import {
  countDaysBetween,
  DateFormatVariant,
  getFormattedDate,
  toUtc,
  type WallClock,
} from '@/model/dates';

interface ShownTime {
  time: string;
  /** Behind the day from which the card counts. */
  daysLater: number;
}

export interface CardTime {
  current: ShownTime;
  /** The scheduled time, where it no longer holds. */
  replaced?: ShownTime;
  /** As a screen reader tells all of it. */
  label: string;
}

/** From which a card counts. What was due just after midnight may come early, and so on the day before. */
export const getFirstDay = (scheduled: WallClock, current: WallClock): WallClock =>
  toUtc(current) < toUtc(scheduled) ? current : scheduled;

export const getShownTime = (clock: WallClock, firstDay: WallClock): ShownTime => ({
  time: getFormattedDate(clock, DateFormatVariant.Hour),
  daysLater: Math.max(0, countDaysBetween(firstDay, clock)),
});

/** How a screen reader names the times of a flight. */
export const TIME_LABELS = {
  boarding: {
    usual: 'flightCard.boardingTimeAccessibilityLabel',
    original: 'flightCard.originalBoardingTimeAccessibilityLabel',
    revised: 'flightCard.revisedBoardingTimeAccessibilityLabel',
  },
  departure: {
    usual: 'flightCard.departureTimeAccessibilityLabel',
    original: 'flightCard.originalDepartureTimeAccessibilityLabel',
    revised: 'flightCard.revisedDepartureTimeAccessibilityLabel',
  },
  arrival: {
    usual: 'flightCard.arrivalTimeAccessibilityLabel',
    original: 'flightCard.originalArrivalTimeAccessibilityLabel',
    revised: 'flightCard.revisedArrivalTimeAccessibilityLabel',
  },
} as const;
