/*
 * Turns a card's flight data into what is shown about a departure or arrival, and into the text
 * for a check-in that is not open yet.
 */
import { localize } from '@/localization';

import { type CardTime, getFirstDay, getShownTime, TIME_LABELS } from '../CardParts';
import type { CheckInNotOpenTime, HomeCardData } from './homeCardData';

export function getCardTime(card: HomeCardData, stop: 'departure' | 'arrival'): CardTime {
  const [scheduledClock, currentClock, isChanged] =
    stop === 'departure'
      ? [card.departureTimeEstimated, card.departureTimeActual, card.isDepartureTimeChanged]
      : [card.arrivalTimeEstimated, card.arrivalTimeActual, card.isArrivalTimeChanged];
  // The departure times are used for the arrival too, so both stops count `daysLater` from the
  // same day.
  const firstDay = getFirstDay(card.departureTimeEstimated, card.departureTimeActual);
  const scheduled = getShownTime(scheduledClock, firstDay);
  const current = getShownTime(currentClock, firstDay);
  const replaced = isChanged && !card.isCancelled ? scheduled : undefined;

  const { usual, original, revised } = TIME_LABELS[stop];
  // These are the times the label names. Without a replaced time that is only the scheduled one,
  // so only it can add the next-day text; otherwise either of the two can.
  const shownTimes = replaced ? [current, replaced] : [scheduled];
  const isNextDay = shownTimes.some(({ daysLater }) => daysLater === 1);
  const label = [
    replaced && localize(revised, { time: current.time }),
    localize(isChanged ? original : usual, { time: scheduled.time }),
    isNextDay && localize('flightCard.nextDay'),
  ];
  return { current, replaced, label: label.filter(Boolean).join(' ') };
}

export function getCheckInNotOpenText(opening: CheckInNotOpenTime): string {
  // The presence of `time` tells the two shapes apart. Its value is a number of days.
  if ('time' in opening) {
    return localize('home.flightCard.departingInDays', { days: opening.time });
  }
  const { days, hours } = opening;
  // With 1 day and 5 hours the text names only the day; the hours are named once `days` is 0.
  return days > 0
    ? localize('home.flightCard.checkInOpensInDays', { days, count: days })
    : localize('home.flightCard.checkInOpensInHours', { hours, count: hours });
}
