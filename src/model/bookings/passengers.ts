import { mapStringTypeToPassengerType } from '../enumerations/passengers';
import type { Booking } from '../records/booking';
import type { BookingPassenger } from '../records/bookingPassenger';
import { isNullOrUndefinedOrEmptyObject } from '../utilities/values';

/** An entry in a list of passengers, with the passenger's infant. */
export const getPassengerListItem = (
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

/** Whether both are versions of the same booking, with the same details of all passengers. */
export const hasSamePassengers = (one: Booking, other: Booking): boolean =>
  serializePassengers(one) === serializePassengers(other);

const serializePassengers = ({ recordLocator, passengers }: Booking): string =>
  JSON.stringify([recordLocator, passengers.map(serializeDetails)]);

/** Whether a passenger has the same details in both versions of a booking, such as name, addresses and documents. */
export const hasSamePassengerDetails = (one: BookingPassenger, other: BookingPassenger): boolean =>
  serializeDetails(one) === serializeDetails(other);

const serializeDetails = (passenger: BookingPassenger): string =>
  JSON.stringify([
    passenger.passengerKey,
    passenger.name,
    passenger.customerNumber,
    passenger.info,
    passenger.infant,
    passenger.addresses,
    passenger.travelDocuments,
  ]);

export const hasSameContacts = (one: Booking, other: Booking): boolean =>
  JSON.stringify(one.contacts) === JSON.stringify(other.contacts);
