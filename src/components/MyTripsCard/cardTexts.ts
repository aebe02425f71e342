import type { IconName } from '@/assets';
import { localize, type TextKey } from '@/localization';
import {
  convertLocalToUtc,
  DateFormatVariant,
  getFormattedDate,
  getTimeUntilDeparture,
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
export function describeDeparture({ trip }: MyTripsCardData): string | undefined {
  const [seconds, days] = getTimeUntilDeparture(trip);
  if (seconds < 0 || days < 0) return undefined;
  return days === 0
    ? localize('myTripsCard.departsToday')
    : localize('myTripsCard.departsIn', { count: days });
}

export const describeDestination = ({ destinationAirportName: city }: MyTripsCardData) =>
  city && localize('myTripsCard.tripTo', { city });

export const describeDate = ({ trip }: MyTripsCardData) =>
  getFormattedDate(convertLocalToUtc(trip.departure), DateFormatVariant.YearlyFullDate);

/** The whole card as a screen reader tells it. */
export function describeCard(card: MyTripsCardData): string {
  const badge = getCheckInBadge(card);
  return [
    describeDestination(card),
    describeDate(card),
    describeDeparture(card),
    badge && localize(badge.text),
    describeState(card),
  ]
    .filter(Boolean)
    .join(', ');
}

function describeState({ loading, error, status }: MyTripsCardData): string | undefined {
  if (loading) return localize('home.flightCard.loading');
  if (error) return localize('myTripsCard.error');
  return status === undefined ? undefined : describeStatus(status);
}
