import { localize } from '@/localization';
import { countMidnights, DateFormatVariant, getFormattedDate, type WallClock } from '@/model/dates';

import type { CheckInNotOpenTime, HomeCardData } from './homeCardData';

interface ShownTime {
  time: string;
  /** Behind the day for which the departure is scheduled. */
  daysLater: number;
}

export interface CardTime {
  current: ShownTime;
  /** The scheduled time, where it no longer holds. */
  replaced?: ShownTime;
  /** As a screen reader tells all of it. */
  label: string;
}

const LABELS = {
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

export function getCardTime(card: HomeCardData, stop: keyof typeof LABELS): CardTime {
  const [scheduledClock, currentClock, isChanged] =
    stop === 'departure'
      ? [card.departureTimeEstimated, card.departureTimeActual, card.isDepartureTimeChanged]
      : [card.arrivalTimeEstimated, card.arrivalTimeActual, card.isArrivalTimeChanged];
  const show = (clock: WallClock): ShownTime => ({
    time: getFormattedDate(clock, DateFormatVariant.Hour),
    daysLater: Math.max(0, countMidnights(card.departureTimeEstimated, clock)),
  });
  const scheduled = show(scheduledClock);
  const current = show(currentClock);
  const replaced = isChanged && !card.isCancelled ? scheduled : undefined;

  const { usual, original, revised } = LABELS[stop];
  const isNextDay = current.daysLater === 1 || replaced?.daysLater === 1;
  const label = [
    replaced && localize(revised, { time: current.time }),
    localize(isChanged ? original : usual, { time: scheduled.time }),
    isNextDay && localize('flightCard.nextDay'),
  ];
  return { current, replaced, label: label.filter(Boolean).join(' ') };
}

export function describeOpening(opening: CheckInNotOpenTime): string {
  if ('time' in opening) {
    return localize('home.flightCard.departingInDays', { days: opening.time });
  }
  const { days, hours } = opening;
  return days > 0
    ? localize('home.flightCard.checkInOpensInDays', { days, count: days })
    : localize('home.flightCard.checkInOpensInHours', { hours, count: hours });
}
