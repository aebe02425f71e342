import type { IconName } from '@/assets';
import { localize, type TextKey } from '@/localization';
import {
  DateFormatVariant,
  getFormattedDate,
  getTimeUntilDeparture,
  type UserTrip,
  type WallClock,
} from '@/model';

import { describeStatus } from '../StatusBadge';
import type { MyTripsCardData } from './myTripsCardData';

interface CheckInBadge {
  icon: IconName;
  text: TextKey;
}

export function getCheckInBadge(card: MyTripsCardData): CheckInBadge | undefined {
  if (card.boardingPassAvailable) {
    return { icon: 'qr_code', text: 'myTripsCard.boardingPassAvailable' };
  }
  if (card.isAvailableForCheckin) return { icon: 'alert_open', text: 'myTripsCard.checkInOpen' };
  if (card.isPastCutOff) return { icon: 'alert_closed', text: 'myTripsCard.checkInClosed' };
  return undefined;
}

/** Nothing once the flight should have left. */
export function describeDeparture(trip: UserTrip): string | undefined {
  const [seconds, days] = getTimeUntilDeparture(trip);
  if (seconds < 0 || days < 0) return undefined;
  return days === 0
    ? localize('myTripsCard.departsToday')
    : localize('myTripsCard.departsIn', { count: days });
}

export const describeDestination = ({ destinationAirportName: city }: MyTripsCardData) =>
  city && localize('myTripsCard.tripTo', { city });

export const describeDate = (date: WallClock) =>
  getFormattedDate(date, DateFormatVariant.YearlyFullDate);

/** The whole card as a screen reader tells it. */
export function describeCard(card: MyTripsCardData): string {
  const badge = getCheckInBadge(card);
  return [describeDestination(card), ...describeBottom(card), badge && localize(badge.text)]
    .filter(Boolean)
    .join(', ');
}

function describeBottom({ loading, error, trip, departureDate, status }: MyTripsCardData) {
  if (loading) return [localize('home.flightCard.loading')];
  if (error) return [localize('myTripsCard.error')];
  return [
    departureDate && describeDate(departureDate),
    describeDeparture(trip),
    status !== undefined && describeStatus(status),
  ];
}
