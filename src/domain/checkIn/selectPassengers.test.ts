/** @sandbox */
import { SeatAssignmentMode } from '@/graphql';
import { getPassengerBags } from '@/model/bags';
import { getPendingBundles } from '@/model/bundles';
import type { Booking } from '@/model/records';
import { getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

import {
  clearFaultsAndRequests,
  type InjectedFault,
  injectFault,
  resetSandbox,
} from '../../../tests/support/airline';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { getPassengerSsrAvailability } from '../extras/bagAvailability';
import { exchangeBundles } from '../extras/bundles';
import { changeExtras } from '../extras/changeExtras';
import { synchronizeWithServerAsync } from '../extras/ssrChanges';
import { deleteAndSellSeats } from '../seats/seatRequests';
import { prepareCheckIn } from './prepareCheckIn';
import { selectPassengers } from './selectPassengers';

const EVERYBODY = ['P-1', 'P-2'];

const getBooking = () => getCheckIn(reduxStore.getState()).booking!;
const getDue = () => getBooking().breakdown?.balanceDue ?? 0;
const getSeat = ({ journeys }: Booking, place: number) =>
  journeys[0]?.segments[0]?.passengerSegment[place]?.seats[0];

/** The seat, the number of checked bags and the bundle of each passenger. */
function listExtras(booking: Booking) {
  const { journeyKey = '', bookingSnapshot } = getCheckIn(reduxStore.getState());
  const bundles = getPendingBundles(booking, journeyKey);
  const bags = getPassengerBags({ booking, snapshot: bookingSnapshot!, journeyKey });
  return EVERYBODY.map((key, place) => [
    getSeat(booking, place)?.unitDesignator,
    bags[place]?.checkedInBagCount,
    bundles[key],
  ]);
}

/** Moves the passengers of COUPLE from 27A and 27B to other seats. */
async function takeSeats(booking: Booking, ...seats: string[]) {
  const keys = seats.map((_seat, place) => getSeat(booking, place)?.unitKey ?? '');
  const byPassenger = (units: string[]) =>
    Object.fromEntries(units.map((unit, place) => [`P-${place + 1}`, unit]));
  await deleteAndSellSeats(
    byPassenger(keys.map((key, place) => key.replace(/[^-]+$/, seats[place] ?? ''))),
    byPassenger(keys),
    {
      journeyKey: booking.journeys[0]?.journeyKey,
      collectedCurrencyCode: 'CAD',
      seatAssignmentMode: SeatAssignmentMode.PreSeatAssignment,
    },
  );
}

async function addBags(booking: Booking) {
  const { ssrs } = await getPassengerSsrAvailability(booking, booking.journeys[0]!);
  const bag = ssrs.find(({ ssrCode }) => ssrCode === '1BAG');
  const toAdd = EVERYBODY.map(key => bag?.passengersAvailability[key]?.ssrKey ?? '');
  await synchronizeWithServerAsync({ toAdd, toRemove: [] });
}

const addBundles = (booking: Booking) =>
  exchangeBundles(booking, booking.journeys[0]?.journeyKey ?? '', { 'P-1': 'BB05', 'P-2': 'BB05' });

beforeEach(async () => {
  await resetSandbox();
  await clearFaultsAndRequests();
  await prepareCheckIn(await retrieveTrip('COUPLE'), NavigationIdentifier.HomeScreen);
  await selectPassengers(EVERYBODY);
});

const add = async (change: (booking: Booking) => Promise<unknown>) =>
  expect(await changeExtras(getBooking(), change)).not.toHaveProperty('failure');

test.each<[string, InjectedFault[]]>([
  ['', []],
  [
    ', even if requests fail',
    [
      { path: 'sellDotrez', kind: 'cut' },
      { path: 'graph/DeleteSSRs', kind: 'cutAfter' },
      { path: 'graph/SellSeats', kind: 'cut' },
    ],
  ],
])('paid extras are kept only for the selected passengers%s', async (_, faults) => {
  const [, before] = listExtras(getBooking());
  await add(booking => takeSeats(booking, '26A', '26B'));
  await add(addBags);
  await add(addBundles);
  const [chosen] = listExtras(getBooking());
  const due = getDue();
  for (const fault of faults) await injectFault(fault);

  // Each press does only what is left.
  const press = () => selectPassengers(['P-1']);
  await press().catch(press).catch(press);
  expect(listExtras(getBooking())).toEqual([chosen, before]);
  expect(getDue()).toBeCloseTo(due / 2);
});

test('a passenger keeps their new seat if a companion has the old one by now', async () => {
  await add(booking => takeSeats(booking, '27B', '26B'));
  await selectPassengers(['P-1']);
  expect(listExtras(getBooking()).map(([seat]) => seat)).toEqual(['27B', '26B']);
});
