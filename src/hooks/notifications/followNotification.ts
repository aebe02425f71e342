import { NotificationAction } from '@/model/enumerations';
import type { Notification, UserTrip } from '@/model/records';
import { NavigationIdentifier, openScreen } from '@/state';

import { openBookingDetails } from '../bookings/openBookingDetails';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { getStoredBookings } from '../bookings/storedBookings';
import { openCheckIn } from '../checkIn/openCheckIn';

/** Why a pressed message leads nowhere. */
export class TripNotReached extends Error {
  constructor(readonly reason: 'unanswered' | 'gone' | 'cancelled') {
    super(`The trip of a message is ${reason}`);
  }
}

/** Goes where a pressed message leads; many only want to be read. A check-in begun here returns to its origin. */
export async function followNotification(
  notification: Notification,
  origin: NavigationIdentifier = NavigationIdentifier.HomeScreen,
): Promise<void> {
  switch (notification.pushActionEnum) {
    case NotificationAction.CheckIn: {
      const isOpen = await openCheckIn(await findTrip(notification), origin);
      if (!isOpen) throw new TripNotReached('cancelled');
      return;
    }
    case NotificationAction.FlightDetails: {
      const { booking } = await findTrip(notification);
      openScreen(origin); // the way back from the details
      openBookingDetails(booking);
    }
  }
}

async function findTrip(notification: Notification): Promise<UserTrip> {
  const { recordLocator = '' } = notification;
  const stored = (await getStoredBookings()).find(
    booking => booking.recordLocator === recordLocator,
  );
  const lastName = stored?.passengers[0]?.name?.last;
  const { userTrips, isUnanswered } = await fetchBookingRetrieve(
    recordLocator,
    undefined,
    lastName,
  );
  const trip = userTrips.find(candidate => isAbout(notification, candidate)) ?? userTrips[0];
  if (!trip) throw new TripNotReached(isUnanswered ? 'unanswered' : 'gone');
  return trip;
}

const isAbout = ({ carrierCode, flightNumber, origin }: Notification, { journey }: UserTrip) =>
  journey.segments.some(
    ({ identifier, designator }) =>
      identifier?.carrierCode === carrierCode &&
      identifier?.identifier === flightNumber &&
      designator?.origin === origin,
  );
