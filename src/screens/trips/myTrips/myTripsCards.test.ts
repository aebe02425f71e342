/** @sandbox */
import { waitFor } from '@testing-library/react';

import { Cache } from '@/cache';
import { fetchBookingRetrieve } from '@/domain/bookings';

import { createMyTripsCards } from './myTripsCards';

test('when a trip that was checked in on the web is added, its boarding pass is stored', async () => {
  const { userTrips } = await fetchBookingRetrieve('PASSES', 'Reed');
  await createMyTripsCards().add(userTrips);
  await waitFor(async () =>
    expect(await Cache.objects('CacheBoardingPasses')).toMatchObject([{ recordLocator: 'PASSES' }]),
  );
});
