/*
 * Looks up, sells and deletes ancillaries through `ancillaryApi`. None of the requests has a field
 * for the record locator; they act on the booking of the session. The lookup is checked and mapped
 * to records, while the sale and the deletion leave their responses as `unknown`, so callers learn
 * from them just whether the request succeeded.
 */
import { mapAvailableAncillariesResponseToMemory } from '@/cache';
import type {
  AncillaryAvailabilityType,
  ExternalAncillaryType,
  PNRStage,
} from '@/model/enumerations';
import type { AvailableAncillaries } from '@/model/records';
import { availableAncillariesResponseSchema, checked } from '@/model/responses';

import { ancillaryApi } from './definitions';

/**
 * `params` and `body` are named after the request's own fields, because the lookup spreads this
 * object straight into its query. Renaming one of them would drop it from the request.
 */
export interface AvailableAncillariesRequest {
  params: { cultureCode: string };
  body: { externalAncillaryType: ExternalAncillaryType; pnrStage: PNRStage };
}

interface AncillaryDefinition {
  ancillaryType: AncillaryAvailabilityType;
  code: string;
}

/**
 * Names ancillaries by type and code alone, with no passenger or journey, unlike a sale.
 */
interface AncillaryDeleteRequest {
  ancillaryDefinitions: AncillaryDefinition[];
}

interface AncillarySellRequest {
  cultureCode: string;
  passengers: AncillaryPassenger[];
}

/** Texts that the booking does not have are empty. */
interface AncillaryPassenger {
  customerNumber: string;
  /** The passenger's place in the booking. */
  paxIndex: number;
  paxType: string;
  /** One journey with one bundle. */
  journey: {
    departureDate: string;
    destination: string;
    flightNumber: string;
    operatingCarrierCode: string;
    origin: string;
    /**
     * What is bought hangs on a journey of one passenger, so two passengers who take the same
     * bundle need an entry each.
     */
    ancillaryWrappersToPurchase: AncillaryDefinition[];
  }[];
}

/** Bundles for the session's booking. */
export const { endpoints: ancillaryEndpoints } = ancillaryApi.injectEndpoints({
  endpoints: build => ({
    getAvailableAncillaries: build.query<AvailableAncillaries, AvailableAncillariesRequest>({
      // A query although it is a POST, so RTK Query caches the result by culture code, ancillary
      // type and stage. The booking is not part of that key: a caller that needs the state after a
      // sale has to force a refetch.
      query: request => ({
        url: 'ancillaries/availabilityDotrez',
        method: 'POST',
        ...request,
      }),
      transformResponse: checked(
        availableAncillariesResponseSchema,
        mapAvailableAncillariesResponseToMemory,
      ),
    }),

    deleteAncillary: build.mutation<unknown, AncillaryDeleteRequest>({
      // Sends its list in the body of a DELETE request, not in the URL.
      query: body => ({ url: 'ancillaries/deleteDotrez', method: 'DELETE', body }),
    }),

    sellAncillary: build.mutation<unknown, AncillarySellRequest>({
      query: body => ({ url: 'ancillaries/sellDotrez', method: 'POST', body }),
    }),
  }),
});
