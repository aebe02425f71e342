import type { IconName } from '@/assets';
import { localize, type TextKey } from '@/localization';
import { convertLocalToUtc, DateFormatVariant, getFormattedDate } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import { getTimeUntilDeparture, isDeparturePast } from '@/model/bookings';

import { getStatusTitle } from '../StatusBadge';
import type { MyTripsCardData } from './myTripsCardData';

interface CheckInBadge {
  icon: IconName;
  text: TextKey;
}

/** Nothing on a trip that is over. */
export function getCheckInBadge(card: MyTripsCardData): CheckInBadge | undefined {
  if (isDeparturePast(card.trip.lastDeparture)) return undefined;
  if (card.boardingPassAvailable) {
    return { icon: 'qr_code', text: 'myTripsCard.boardingPassAvailable' };
  }
  if (card.isAvailableForCheckin) return { icon: 'alert_open', text: 'myTripsCard.checkInOpen' };
  if (card.isPastCutOff) return { icon: 'alert_closed', text: 'myTripsCard.checkInClosed' };
  return undefined;
}

/** Nothing once the flight should have left, or will not leave. */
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

/** The whole card as a screen reader tells it. Who speaks to the phone names what is seen, in the same order. */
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
