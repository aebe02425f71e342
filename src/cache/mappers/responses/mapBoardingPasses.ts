/*
 * Turns the response with a booking's boarding passes into the app's record, going from passes to
 * segments to legs. A missing list at these three levels becomes an empty one, so readers can loop
 * without checks. Names, identifiers and seats are built by `pick` even when their source is
 * missing, because the optional source is handed to it as it is.
 */
import type { BoardingPasses } from '@/model/records';
import type { BookingBoardingPassesResponse } from '@/model/responses';

import { mapDesignator } from './mapBookingJourney';
import { pick } from './sparseResponses';

export function mapBookingBoardingPassesResponseToMemory({
  data,
}: BookingBoardingPassesResponse): BoardingPasses {
  // `||` also turns an empty locator into undefined, while the `??` on the barcode replaces just
  // null and undefined.
  return {
    ...pick(data, 'currencyCode', 'contactPhoneNumber'),
    recordLocator: data.recordLocator || undefined,
    boardingPasses: (data.boardingPasses ?? []).map(({ passenger, segments }) => ({
      passenger: {
        name: pick(passenger?.name, 'first', 'middle', 'last', 'title', 'suffix'),
        infant: { name: pick(passenger?.infant?.name, 'first', 'middle', 'last') },
        barcode: passenger?.barCode ?? undefined,
      },
      segments: (segments ?? []).map(segment => ({
        ...pick(segment, 'departureGate'),
        identifier: pick(segment.identifier, 'identifier', 'carrierCode', 'opSuffix'),
        designator: {
          ...mapDesignator(segment.designator),
          ...pick(segment.designator, 'destinationStationName', 'originStationName'),
        },
        legs: (segment.legs ?? []).map(leg => ({
          ...pick(leg, 'bppr'),
          identifier: pick(leg.identifier, 'identifier', 'carrierCode', 'opSuffix', 'carrierName'),
          designator: mapDesignator(leg.designator),
          seat: pick(leg.seat, 'designator'),
          boarding: pick(leg.boarding, 'boardingSequence', 'boardingZone'),
        })),
      })),
    })),
  };
}
