import { getHttpStatus } from '../request/failures';
import { walletApi } from './definitions';

export interface WalletPassRequest {
  flight: {
    arrivalStation: string;
    carrierCode: string;
    /** The start of the day of departure. */
    departureDate: string;
    departureStation: string;
    /** Without the carrier's code. A number with three digits begins with a space. */
    flightNumber: string;
  };
  /** Names that the passenger does not have are empty. */
  passenger: {
    firstname: string;
    lastname: string;
    middleName: string;
    suffix: string;
    title: string;
  };
  recordlocator: string;
}

export const { endpoints: walletEndpoints } = walletApi.injectEndpoints({
  endpoints: build => ({
    /** Resolves to the link that saves the pass. */
    getGooglePass: build.query<string, WalletPassRequest>({
      query: body => ({ url: 'v1/passes/boardingpasses/google', method: 'POST', body }),
    }),

    /** Resolves to the pass file, in Base64. */
    getApplePass: build.query<string, WalletPassRequest>({
      query: body => ({
        url: 'v1/passes/boardingpasses/apple',
        method: 'POST',
        body,
        responseType: 'base64',
      }),
      transformErrorResponse: failure =>
        getHttpStatus(failure)
          ? { message: 'Apple boarding pass response was not succesful' }
          : failure,
    }),
  }),
});
