/** @sandbox */
import { calmDown, getRequests } from '../../../tests/support/airline';
import { retrieveInStateBooking } from '../bookings/bookingInState';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { getStoredBoardingPasses } from './boardingPass';
import { keepPassesAtHand } from './keepPassesAtHand';

// It asks for a dozen answers, on machines that do other things too.
jest.setTimeout(20_000);

async function findTrip(recordLocator: string) {
  const { userTrips } = await fetchBookingRetrieve(recordLocator, undefined, 'Reed');
  const [trip] = userTrips;
  if (!trip) throw new Error(`No trip is ahead in ${recordLocator}`);
  return trip;
}

test('passes that nobody has opened are on the phone, unless another booking is in use', async () => {
  const trips = [await findTrip('PASSES'), await findTrip('ONWARD')];
  const countPasses = () =>
    Promise.all(
      trips.map(async ({ booking, journey }) => {
        const passes = await getStoredBoardingPasses(booking, journey);
        return passes.length;
      }),
    );

  await findTrip('ONTIME');
  await keepPassesAtHand(trips);
  expect(await countPasses()).toEqual([0, 0]);
  expect(await retrieveInStateBooking()).toMatchObject({ recordLocator: 'ONTIME' });

  await findTrip('PASSES');
  await keepPassesAtHand(trips);
  expect(await countPasses()).toEqual([2, 2]);

  await calmDown();
  await keepPassesAtHand(trips);
  expect(await getRequests()).toEqual([]);
});
