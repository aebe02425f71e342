import { getIsCrewdeadHeading, getProductClass, getTimeUntilDeparture } from '@/model/bookings';
import { convertLocalToUtc } from '@/model/dates';
import type { Booking, BookingJourney, BusinessRulesByRecordLocator } from '@/model/records';

import { getBookingTrips } from '../bookings/bookingTrips';
import { fetchBusinessRulesByRecordLocator } from '../businessRules/businessRules';
import { fetchBookingCheckinSettings } from '../businessRules/settings';
import { getCheckInFacts } from '../eligibility/checkInFacts';
import { fetchTripUpdates } from '../flights/tripUpdates';
import { getTripFlightStatus } from './flightStatus';
import { getBusinessRule, getJourneyProductIdentifier, getSegments } from './journeySegments';

export type JourneyInformation = Awaited<ReturnType<typeof getJourneyInfo>>;

/** Loads everything that a trip's card shows, and what the traveller can do. Pass `knownRules` to save a request. */
export async function getJourneyInfo(
  booking: Booking,
  journey: BookingJourney,
  knownRules?: BusinessRulesByRecordLocator,
  withLiveStatus = true,
) {
  const { userTrips } = await getBookingTrips(booking);
  const trip = userTrips.find(({ journeyKey }) => journeyKey === journey.journeyKey);
  if (!trip) throw new Error('getJourneyInfo error');

  const [settings, businessRules, legs] = await Promise.all([
    fetchBookingCheckinSettings(),
    knownRules ?? fetchBusinessRulesByRecordLocator(booking.recordLocator ?? ''),
    fetchTripUpdates(trip, withLiveStatus),
  ]);
  const unknown = legs.find(({ failure }) => failure !== undefined);
  if (unknown) throw unknown.failure;
  const rules = getBusinessRule(booking, journey, businessRules);
  const flightStatus = getTripFlightStatus(trip, rules, legs);

  const journeyInfoSegments = getSegments(booking, 0, trip.journeyKey);
  const [secondsUntilDeparture, daysUntilDeparture] = getTimeUntilDeparture(trip);
  return {
    ...getCheckInFacts({ ...flightStatus, trip, businessRules, settings }),
    trip,
    businessRules,
    legs,
    status: flightStatus.status,
    /** In the time zone of the departure station. */
    departureDate: convertLocalToUtc(journey.designator?.departure ?? trip.departure),
    secondsUntilDeparture,
    daysUntilDeparture,
    journeyInfoSegments,
    departureStation: journeyInfoSegments.journeyInfoSegments[0]?.departureStation,
    flightNumbers: journey.segments.flatMap(({ identifier }) =>
      identifier?.carrierCode && identifier.identifier
        ? identifier.carrierCode + identifier.identifier
        : [],
    ),
    productClass: getProductClass(journey),
    productIdentifier: getJourneyProductIdentifier(booking, journey, businessRules),
    isCrewDeadHeading: getIsCrewdeadHeading(journey),
  };
}
