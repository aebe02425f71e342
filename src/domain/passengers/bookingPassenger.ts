import {
  type NewPassengerAddress,
  type PassengerAddressChange,
  type PassengerChange,
  passengerEndpoints,
} from '@/services/reservations';

import { change } from '../common/requests';

// These functions change passengers of the session's booking.

export const updateBookingPassengerByKeyAsync = (
  passengerKey: string,
  waiveNameChangeFees: boolean,
  body: PassengerChange['body'],
) =>
  change(passengerEndpoints.patchBookingPassenger, {
    passengerKey,
    params: { waiveNameChangeFees },
    body,
  });

export const createBookingAddressByKeyAsync = (
  passengerKey: string,
  body: NewPassengerAddress['body'],
) => change(passengerEndpoints.postBookingAddress, { passengerKey, body });

export const updateBookingAddressByKeyAsync = (
  passengerKey: string,
  addressKey: string,
  body: PassengerAddressChange['body'],
) => change(passengerEndpoints.patchBookingAddress, { passengerKey, addressKey, body });
