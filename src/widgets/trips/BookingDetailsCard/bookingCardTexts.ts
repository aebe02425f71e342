import { localize } from '@/localization';
import { toUtc } from '@/model/dates';
import { getDurationStopsLabels } from '@/model/flights';
import type { BookingCardModel } from '@/model/records';
import { accessibleAbbreviation } from '@/model/utilities';

import { type CardTime, getFirstDay, getShownTime, TIME_LABELS } from '../CardParts';

/**
 * The texts for the time of boarding, departure or arrival. A later day, as in "+1", is counted from the day of boarding, which
 * is the date of the card.
 */
export function getCardTime(
  card: BookingCardModel,
  event: keyof typeof TIME_LABELS,
  isCancelled: boolean,
): CardTime {
  const scheduledClock = card[`${event}TimeEstimated`];
  const currentClock = card[`${event}TimeActual`];
  const firstDay = getFirstDay(card.boardingTimeEstimated, card.boardingTimeActual);
  const scheduled = getShownTime(scheduledClock, firstDay);
  const current = getShownTime(currentClock, firstDay);
  const isChanged = toUtc(scheduledClock).getTime() !== toUtc(currentClock).getTime();

  const { usual, original, revised } = TIME_LABELS[event];
  const shownTimes = [
    (isChanged || isCancelled) && { ...scheduled, key: original },
    !isCancelled && { ...current, key: isChanged ? revised : usual },
  ].filter(time => time !== false);
  // "Next day" is read out last, so that it refers to the last time.
  const isNextDay = shownTimes.at(-1)?.daysLater === 1;
  return {
    current,
    replaced: isChanged ? scheduled : undefined,
    label: [
      ...shownTimes.map(({ key, time }) => localize(key, { time })),
      ...(isNextDay ? [localize('flightCard.nextDay')] : []),
    ].join(' '),
  };
}

/** The route and the times of the trip in one sentence, for screen readers. */
export function getTripLabel(card: BookingCardModel, times: readonly CardTime[]): string {
  const { durationStopAccessibilityLabel } = getDurationStopsLabels(
    localize,
    card.duration,
    card.stopsCount,
  );
  return [
    localize('bookingDetailsCard.departureAccessibilityLabel', {
      airportCode: accessibleAbbreviation(card.departureAirportId),
      airportName: card.departureCity,
    }),
    durationStopAccessibilityLabel,
    localize('bookingDetailsCard.arrivalAccessibilityLabel', {
      airportCode: accessibleAbbreviation(card.arrivalAirportId),
      airportName: card.arrivalCity,
    }),
    ...times.map(({ label }) => label),
  ].join(', ');
}

export function getConfirmationNumbersLabel({ confirmationNumbers }: BookingCardModel): string {
  return [
    localize('bookingDetailsCard.confirmationTitleAccessibilityLabel'),
    ...confirmationNumbers.map(({ carrierName = '', confirmationNumber }) =>
      localize('bookingDetailsCard.confirmationFormatAccessibilityLabel', {
        carrierName,
        confirmationNumber: accessibleAbbreviation(confirmationNumber),
      }).trim(),
    ),
  ].join(', ');
}
