import { signBoardingPassApi } from './definitions';

export const { endpoints: barcodeSigningEndpoints } = signBoardingPassApi.injectEndpoints({
  endpoints: build => ({
    /** Adds a signature to the barcode of a boarding pass. */
    getSignBoardingPass: build.query<string, string>({
      query: barcode => ({ url: 'v1/TSABarcodesSign', params: { barcode }, responseType: 'text' }),
      transformResponse: (signed: string) => signed.replaceAll('"', ''),
    }),
  }),
});
