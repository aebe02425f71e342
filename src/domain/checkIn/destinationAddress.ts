import { ApisAddressStatus, CountryCode } from '@/model/enumerations';
import type { Booking, BookingJourney, PassengerAddress } from '@/model/records';

import {
  createBookingAddressByKeyAsync,
  updateBookingAddressByKeyAsync,
} from '../passengers/bookingPassenger';
import { type CheckInPassenger, getCheckInPassenger } from './checkInPassengers';

const ENTERED_PARTS = [
  'lineOne',
  'lineTwo',
  'city',
  'provinceState',
  'postalCode',
  'phone',
] as const satisfies (keyof PassengerAddress)[];

/** Where a passenger stays in the United States, as entered. */
export type DestinationAddress = Record<(typeof ENTERED_PARTS)[number], string>;

const findDestinationAddress = (booking: Booking, passenger: CheckInPassenger) =>
  getCheckInPassenger(booking, passenger).addresses.find(
    ({ countryCode }) => countryCode === CountryCode.US,
  );

interface InitialAddressFacts {
  booking: Booking;
  passenger: CheckInPassenger;
  /** Whether the traveller has completed this step before. */
  isCompleted: boolean;
  reusedAddress?: PassengerAddress;
}

/**
 * The initial values of the address step. An address that the first passenger shares with all others does not replace one that
 * was entered for this passenger.
 */
export function getInitialDestinationAddress({
  booking,
  passenger,
  isCompleted,
  reusedAddress,
}: InitialAddressFacts): DestinationAddress {
  const bookedAddress = findDestinationAddress(booking, passenger);
  const known = isCompleted ? bookedAddress : (reusedAddress ?? bookedAddress);
  return {
    lineOne: known?.lineOne ?? '',
    lineTwo: known?.lineTwo ?? '',
    city: known?.city ?? '',
    provinceState: known?.provinceState ?? '',
    postalCode: known?.postalCode ?? '',
    phone: known?.phone ?? '',
  };
}

const isSameAddress = (a: PassengerAddress, b: PassengerAddress = {}) =>
  ENTERED_PARTS.every(part => (a[part] ?? '') === (b[part] ?? ''));

interface NewDestination {
  passenger: CheckInPassenger;
  journey?: BookingJourney;
  address: DestinationAddress;
}

/**
 * The changes for `saveStep`. A passenger has only one address in the United States, so this updates an existing one if possible.
 */
export function listDestinationChanges(
  booking: Booking,
  { passenger, journey, address }: NewDestination,
) {
  const bookedAddress = findDestinationAddress(booking, passenger);
  if (isSameAddress(address, bookedAddress)) return [];

  const { passengerKey = '' } = passenger;
  const addressKey = bookedAddress?.passengerAddressKey;
  // An empty second line is sent only to delete the booked one.
  const lineTwo = address.lineTwo || (bookedAddress?.lineTwo && '');
  const body = { ...address, lineTwo, countryCode: CountryCode.US };
  if (addressKey) {
    return [() => updateBookingAddressByKeyAsync(passengerKey, addressKey, body)];
  }
  const stationCode = journey?.segments.at(-1)?.designator?.destination ?? '';
  const newAddress = { ...body, stationCode, status: ApisAddressStatus.InCountry };
  return [() => createBookingAddressByKeyAsync(passengerKey, newAddress)];
}
