/** @sandbox */
import { AncillaryAvailabilityType, ExternalAncillaryType, PNRStage } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { phone } from '@/platform/phone.web';

import { retrieveInStateBooking } from '../bookings/bookingInState';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import {
  createAncillaryDeleteRequest,
  deleteAncillary,
  getAncillaryAvailability,
  sellAncillary,
} from './bundles';

const getBundle = ({ journeys }: Booking) =>
  journeys[0]?.segments[0]?.passengerSegment[0]?.bundleCode;

test('a bundle is offered in French, sold and withdrawn', async () => {
  phone.locale = 'fr_CA';
  const { journeys } = await fetchBookingRetrieveAsBooking('ONTIME', undefined, 'Reed');
  const { ancillaryWrappers } = await getAncillaryAvailability({
    externalAncillaryType: ExternalAncillaryType.Bundle,
    pnrStage: PNRStage.CheckInMode,
  });
  const [offer] = ancillaryWrappers;
  const code = offer?.code ?? '';
  expect(offer?.ancillaryItems[0]?.name).toBe('Siège au choix');

  const { identifier, designator } = journeys[0]?.segments[0] ?? {};
  await sellAncillary({
    cultureCode: 'fr-CA',
    passengers: [
      {
        customerNumber: '',
        paxIndex: 0,
        paxType: 'ADT',
        journey: [
          {
            departureDate: designator?.departure ?? '',
            destination: designator?.destination ?? '',
            flightNumber: identifier?.identifier ?? '',
            operatingCarrierCode: identifier?.carrierCode ?? '',
            origin: designator?.origin ?? '',
            ancillaryWrappersToPurchase: [
              { ancillaryType: AncillaryAvailabilityType.Bundle, code },
            ],
          },
        ],
      },
    ],
  });
  expect(getBundle(await retrieveInStateBooking())).toBe(code);

  const request = createAncillaryDeleteRequest([code, 'FB01', code]);
  expect(request.ancillaryDefinitions.map(definition => definition.code)).toEqual([code, 'FB01']);
  await deleteAncillary(request);
  expect(getBundle(await retrieveInStateBooking())).toBeUndefined();
});
