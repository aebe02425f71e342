import type { ApisAddressStatus } from '@/model/enumerations';
import type { PassengerAddress, PassengerName } from '@/model/records';

import { path } from '../request/path';
import { navitaireApi } from './navitaireApi';

export interface PassengerChange {
  passengerKey: string;
  params: { waiveNameChangeFees: boolean };
  body: {
    name?: PassengerName;
    info?: {
      /** A number from `getGenderIdentifier`. */
      gender?: number;
      dateOfBirth?: string;
    };
  };
}

type AddressBody = Omit<PassengerAddress, 'passengerAddressKey'>;

export interface NewPassengerAddress {
  passengerKey: string;
  body: AddressBody & { stationCode: string; status: ApisAddressStatus };
}

export interface PassengerAddressChange {
  passengerKey: string;
  addressKey: string;
  body: AddressBody;
}

export const { endpoints: passengerEndpoints } = navitaireApi.injectEndpoints({
  endpoints: build => ({
    patchBookingPassenger: build.mutation<unknown, PassengerChange>({
      query: ({ passengerKey, params, body }) => ({
        url: path`v3/booking/passengers/${passengerKey}`,
        method: 'PATCH',
        params,
        body,
      }),
    }),

    postBookingAddress: build.mutation<unknown, NewPassengerAddress>({
      query: ({ passengerKey, body }) => ({
        url: path`v2/booking/passengers/${passengerKey}/addresses`,
        method: 'POST',
        body,
      }),
    }),

    patchBookingAddress: build.mutation<unknown, PassengerAddressChange>({
      query: ({ passengerKey, addressKey, body }) => ({
        url: path`v3/booking/passengers/${passengerKey}/addresses/${addressKey}`,
        method: 'PATCH',
        body,
      }),
    }),
  }),
});
