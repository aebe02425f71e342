/** @sandbox */
import { waitFor } from '@testing-library/react';

import { Cache } from '@/cache';
import { fetchBookingRetrieve } from '@/domain/bookings';

import { createMyTripsCards } from './myTripsCards';

test('whoever adds a trip that was checked in on the web has the pass on the phone, too', async () => {
  const { userTrips } = await fetchBookingRetrieve('PASSES', 'Reed');
  await createMyTripsCards().add(userTrips);
  await waitFor(async () =>
    expect(await Cache.objects('CacheBoardingPasses')).toMatchObject([{ recordLocator: 'PASSES' }]),
  );
});
