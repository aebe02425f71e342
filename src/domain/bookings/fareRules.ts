import { getGoverningSegment } from '@/model/bookings';
import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import type { Booking, BookingJourney, Category50FareRules } from '@/model/records';
import { fareRuleEndpoints } from '@/services/reservations';

import { read } from '../common/requests';
import { withExpectedBooking } from './withExpectedBooking';

/** The fare rules of the first two journeys, as HTML in the traveller's language. */
export const fetchFareRules = (booking: Booking): Promise<Category50FareRules[]> =>
  withExpectedBooking(booking, () =>
    Promise.all(booking.journeys.slice(0, 2).map(fetchCategory50FareRules)),
  );

function fetchCategory50FareRules(journey: BookingJourney): Promise<Category50FareRules> {
  return read(fareRuleEndpoints.getCategory50FareRules, {
    journeyKey: journey.journeyKey ?? '',
    segmentKey: getGoverningSegment(journey)?.segmentKey ?? '',
    cultureCode: Locales.languageTag(getLocale()),
  });
}
