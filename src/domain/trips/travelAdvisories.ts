/*
 * Asks the airline for the active advisories at the airports where the traveller's bookings start.
 * The origins come from the member's bookings if there is a session user, otherwise from the
 * stored ones. They are reduced to distinct codes and sent as one comma-separated value, which is
 * empty if there are no bookings.
 */
import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import { airportEndpoints } from '@/services/airline';

import { getSessionUser } from '../account/memberSession';
import { fetchBookingsByPassenger } from '../bookings/memberBookings';
import { getStoredBookings } from '../bookings/storedBookings';
import { read } from '../common/requests';

export interface TravelAdvisory {
  id: string;
  title: string;
  description: string;
  alertType: number;
  isNew: boolean;
}

const SHOWN_ALERT_TYPES = '0,1,2,3,4,6';

/** The airline's advisories for the airports where the traveller's bookings begin. */
export async function getTravelAdvisories(): Promise<TravelAdvisory[]> {
  const alerts = await read(airportEndpoints.getTravelAlerts, {
    alertTypes: SHOWN_ALERT_TYPES,
    activeOnly: true,
    cultureCode: Locales.languageTag(getLocale()),
    departureAirports: [...new Set(await fetchDepartureAirports())].join(),
  });
  // The id is only the position in this response, so the same advisory can have another id next
  // time.
  return alerts.map(({ title, summary, alertType }, index) => ({
    id: String(index),
    title,
    description: summary,
    alertType,
    isNew: true,
  }));
}

async function fetchDepartureAirports(): Promise<string[]> {
  const firstSegments = (await getSessionUser())
    ? (await fetchBookingsByPassenger()).map(({ segments }) => segments[0])
    : (await getStoredBookings()).map(({ journeys }) => journeys[0]?.segments[0]);
  // A booking without a first segment or origin adds nothing, so origins YYZ, none and YUL give
  // two codes.
  return firstSegments.flatMap(segment => segment?.designator?.origin ?? []);
}
