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
  /** The traveller has gone through the step before. */
  isCompleted: boolean;
  reusedAddress?: PassengerAddress;
}

/** What the step is filled with. An address handed on does not replace what was entered for the passenger. */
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

/** For `saveStep`. A passenger has one such address. */
export function listDestinationChanges(
  booking: Booking,
  { passenger, journey, address }: NewDestination,
) {
  const bookedAddress = findDestinationAddress(booking, passenger);
  if (isSameAddress(address, bookedAddress)) return [];

  const { passengerKey = '' } = passenger;
  const addressKey = bookedAddress?.passengerAddressKey;
  const body = { ...address, countryCode: CountryCode.US };
  if (addressKey) {
    return [() => updateBookingAddressByKeyAsync(passengerKey, addressKey, body)];
  }
  const stationCode = journey?.segments.at(-1)?.designator?.destination ?? '';
  const newAddress = { ...body, stationCode, status: ApisAddressStatus.InCountry };
  return [() => createBookingAddressByKeyAsync(passengerKey, newAddress)];
}
