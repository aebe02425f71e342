/** @sandbox */
import { ExternalAncillaryType, PNRStage } from '@/model/enumerations';
import type { Booking } from '@/model/records';
import { phone } from '@/platform/phone.web';

import { fetchRecordedRequests } from '../../../tests/support/airline';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { fetchBookingRetrieveAsBooking } from '../bookings/retrieveBooking';
import { deleteBundles, getAncillaryAvailability, sellBundles } from './bundles';

const getBundle = ({ journeys }: Booking) =>
  journeys[0]?.segments[0]?.passengerSegment[0]?.bundleCode;

test('a bundle is offered in French, sold and removed', async () => {
  phone.locale = 'fr_CA';
  const booking = await fetchBookingRetrieveAsBooking('ONTIME', 'Reed');
  const { ancillaryWrappers } = await getAncillaryAvailability({
    externalAncillaryType: ExternalAncillaryType.Bundle,
    pnrStage: PNRStage.CheckInMode,
  });
  const [offer] = ancillaryWrappers;
  const code = offer?.code ?? '';
  expect(offer?.ancillaryItems[0]?.name).toBe('Siège au choix');

  await sellBundles(booking, booking.journeys[0]?.journeyKey ?? '', { 'P-1': code });
  expect(getBundle(await retrieveInStateBooking())).toBe(code);

  await deleteBundles([code, 'FB01', code]);
  const [request] = await fetchRecordedRequests('ancillaries/deleteDotrez');
  expect(request?.body).toMatchObject({ ancillaryDefinitions: [{ code }, { code: 'FB01' }] });
  expect(getBundle(await retrieveInStateBooking())).toBeUndefined();
});
