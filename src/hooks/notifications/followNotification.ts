import { NotificationAction } from '@/model/enumerations';
import type { Notification, UserTrip } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { getSessionUser } from '../account/memberSession';
import { openBookingDetails } from '../bookings/openBookingDetails';
import { hasChangesInState } from '../bookings/ownBooking';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { getStoredBookings } from '../bookings/storedBookings';
import { listTrips } from '../bookings/tripLists';
import { openCheckIn } from '../checkIn/openCheckIn';

/** Why a pressed message leads nowhere. */
export class TripNotReached extends Error {
  constructor(readonly reason: 'unanswered' | 'gone' | 'cancelled') {
    super(`The trip of a message is ${reason}`);
  }
}

/**
 * Goes where a pressed message leads; many only want to be read. A check-in begun here returns to its origin. Answers
 * whether something was dropped on the way that the traveller had added to a booking and not saved.
 */
export async function followNotification(
  notification: Notification,
  origin: NavigationIdentifier = NavigationIdentifier.HomeScreen,
): Promise<boolean> {
  switch (notification.pushActionEnum) {
    case NotificationAction.CheckIn: {
      const losesChanges = await hasChangesInState();
      const trip = await findTrip(notification);
      openScreen(origin); // ends another check-in that is under way
      const isOpen = await openCheckIn(trip, origin);
      if (!isOpen) throw new TripNotReached('cancelled');
      return losesChanges;
    }
    case NotificationAction.FlightDetails: {
      const losesChanges = await hasChangesInState();
      const { booking } = await findTrip(notification);
      openScreen(origin); // the way back from the details
      openBookingDetails(booking);
      return losesChanges;
    }
    default:
      return false;
  }
}

async function findTrip(notification: Notification): Promise<UserTrip> {
  const { recordLocator = '' } = notification;
  const { userTrips, isUnanswered } = await fetchBookingRetrieve(
    recordLocator,
    undefined,
    await findLastName(recordLocator),
  );
  const trip =
    userTrips.find(candidate => isAbout(notification, candidate)) ??
    // The flight was changed since: then it is about the next trip.
    listTrips(userTrips).future[0] ??
    userTrips[0];
  if (!trip) throw new TripNotReached(isUnanswered ? 'unanswered' : 'gone');
  return trip;
}

/** Of somebody in the booking. Until it is on the phone, a member's message is taken to be about their own flight. */
async function findLastName(recordLocator: string): Promise<string | undefined> {
  const stored = (await getStoredBookings()).find(
    booking => booking.recordLocator === recordLocator,
  );
  return stored ? stored.passengers[0]?.name?.last : (await getSessionUser())?.lastName;
}

const isAbout = ({ carrierCode, flightNumber, origin }: Notification, { journey }: UserTrip) =>
  journey.segments.some(
    ({ identifier, designator }) =>
      identifier?.carrierCode === carrierCode &&
      identifier?.identifier === flightNumber &&
      designator?.origin === origin,
  );
