import { mapStringTypeToPassengerType } from '../enumerations/passengers';
import type { Booking } from '../records/booking';
import type { BookingPassenger } from '../records/bookingPassenger';
import { isNullOrUndefinedOrEmptyObject } from '../utilities/values';

/** An entry in a list of a booking's passengers, together with the infant on their lap. */
export const describeListedPassenger = (
  { name, infant, passengerTypeCode }: BookingPassenger,
  index: number,
) => ({
  firstName: name?.first,
  lastName: name?.last,
  lapInfantFirstName: infant?.name?.first,
  lapInfantLastName: infant?.name?.last,
  passengerNumber: index + 1,
  passengerType: mapStringTypeToPassengerType(
    passengerTypeCode,
    !isNullOrUndefinedOrEmptyObject(infant),
  ),
});

export const getPassengerKeys = ({ passengers }: Booking): string[] =>
  passengers.flatMap(({ passengerKey }) => passengerKey ?? []);
