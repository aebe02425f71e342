/*
 * Turns a pressed message into the screen it should open, without opening it. The action of the
 * message picks the branch; both branches that lead somewhere first retrieve the booking by its
 * record locator and choose the trip that the message is about. The caller gets a destination,
 * undefined when there is nowhere to go, or a TripNotReached with the reason.
 */
import { NotificationAction } from '@/model/enumerations';
import { buildBookingDetailsParams } from '@/model/questions';
import type { Notification, UserTrip } from '@/model/records';
import { type Destination, NavigationIdentifier } from '@/state';

import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { getStoredBookings } from '../bookings/storedBookings';
import { beginCheckIn } from '../checkIn/beginCheckIn';

/** Why a pressed message leads nowhere. */
export class TripNotReached extends Error {
  constructor(readonly reason: 'unanswered' | 'gone' | 'cancelled') {
    super(`The trip of a message is ${reason}`);
  }
}

/** Where a pressed message leads; many only want to be read. A check-in begun here returns to its origin. */
export async function getActionForNotification(
  notification: Notification,
  origin = NavigationIdentifier.HomeScreen,
): Promise<Destination | undefined> {
  switch (notification.pushActionEnum) {
    case NotificationAction.CheckIn: {
      const screen = await beginCheckIn(await findTrip(notification), origin);
      // The trip was found, but beginCheckIn gave no screen for it.
      if (!screen) throw new TripNotReached('cancelled');
      return screen;
    }
    case NotificationAction.FlightDetails: {
      const { booking } = await findTrip(notification);
      const params = buildBookingDetailsParams(booking);
      return { route: NavigationIdentifier.BookingDetailsScreen, params };
    }
    // Other actions lead nowhere, which is no failure: nothing is retrieved and nothing thrown.
    default:
      return undefined;
  }
}

async function findTrip(notification: Notification): Promise<UserTrip> {
  const { recordLocator = '' } = notification;
  const stored = (await getStoredBookings()).find(
    booking => booking.recordLocator === recordLocator,
  );
  // Undefined when the booking is not stored or its first passenger has no name; the retrieval
  // then goes ahead without a last name.
  const lastName = stored?.passengers[0]?.name?.last;
  const { userTrips, isUnanswered } = await fetchBookingRetrieve(
    recordLocator,
    undefined,
    lastName,
  );
  // When no trip has the flight, the first one of the booking is taken, so the error below is left
  // for an empty list.
  const trip = userTrips.find(candidate => isAbout(notification, candidate)) ?? userTrips[0];
  if (!trip) throw new TripNotReached(isUnanswered ? 'unanswered' : 'gone');
  return trip;
}

/**
 * Carrier, number and origin must all match on the same segment. A trip YOW-YYZ-YYG is also found
 * by its second flight, with YYZ as origin.
 */
const isAbout = ({ carrierCode, flightNumber, origin }: Notification, { journey }: UserTrip) =>
  journey.segments.some(
    ({ identifier, designator }) =>
      identifier?.carrierCode === carrierCode &&
      identifier?.identifier === flightNumber &&
      designator?.origin === origin,
  );
