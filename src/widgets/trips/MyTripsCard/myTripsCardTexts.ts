import type { IconName } from '@/assets';
import { localize, type TextKey } from '@/localization';
import { getTimeUntilDeparture, isDeparturePast } from '@/model/bookings';
import { convertLocalToUtc, DateFormatVariant, getFormattedDate } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';

import { getStatusTitle } from '../StatusBadge';
import type { MyTripsCardData } from './myTripsCardData';

interface CheckInBadge {
  icon: IconName;
  text: TextKey;
}

/** Undefined for a past trip, and if there is nothing to show about its check-in. */
export function getCheckInBadge(card: MyTripsCardData): CheckInBadge | undefined {
  if (isDeparturePast(card.trip.lastDeparture)) return undefined;
  if (card.boardingPassAvailable) {
    return { icon: 'qr_code', text: 'myTripsCard.boardingPassAvailable' };
  }
  if (card.isAvailableForCheckin) return { icon: 'alert_open', text: 'myTripsCard.checkInOpen' };
  if (card.isPastCutOff) return { icon: 'alert_closed', text: 'myTripsCard.checkInClosed' };
  return undefined;
}

/** Undefined after the scheduled departure, and for a cancelled flight. */
export function getDepartureText({ trip, status }: MyTripsCardData): string | undefined {
  if (status === FlightStatus.Cancelled) return undefined;
  const [seconds, days] = getTimeUntilDeparture(trip);
  if (seconds < 0 || days < 0) return undefined;
  return days === 0
    ? localize('myTripsCard.departsToday')
    : localize('myTripsCard.departsIn', { count: days });
}

export const getDestinationText = ({ destinationAirportName: city }: MyTripsCardData) =>
  city && localize('myTripsCard.tripTo', { city });

export const formatDepartureDate = ({ trip }: MyTripsCardData) =>
  getFormattedDate(convertLocalToUtc(trip.departure), DateFormatVariant.YearlyFullDate);

/**
 * The label of the card for screen readers. It contains the visible texts in their order, so that the card also works with voice
 * control.
 */
export function getCardLabel(card: MyTripsCardData): string {
  const { loading, error, status } = card;
  const badge = getCheckInBadge(card);
  return [
    badge && localize(badge.text),
    formatDepartureDate(card),
    !loading && status !== undefined && getStatusTitle(status),
    getDestinationText(card),
    getDepartureText(card),
    loading && localize('home.flightCard.loading'),
    error && localize('myTripsCard.error'),
  ]
    .filter(Boolean)
    .join(', ');
}
