import { signBoardingPassApi } from './definitions';

export const { endpoints: barcodeSigningEndpoints } = signBoardingPassApi.injectEndpoints({
  endpoints: build => ({
    /** Turns the barcode of a boarding pass into the same with a signature. */
    getSignBoardingPass: build.query<string, string>({
      query: barcode => ({ url: 'v1/TSABarcodesSign', params: { barcode }, responseType: 'text' }),
      transformResponse: (signed: string) => signed.replaceAll('"', ''),
    }),
  }),
});
