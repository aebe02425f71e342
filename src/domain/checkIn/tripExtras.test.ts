/** @sandbox */
import { SeatAssignmentMode } from '@/graphql';
import { type BundleChoices, getPendingBundles } from '@/model/bundles';
import { CustomizationState, SeatProperty, SeatType } from '@/model/enumerations';
import type { JourneyRules } from '@/model/records';
import { checkInPassengersSelected, getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

import { addUnpaidBag } from '../../../tests/support/addUnpaidBag';
import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { makeBusinessRules } from '../../../tests/support/businessRules';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { exchangeBundles, sellBundles } from '../extras/bundles';
import { changeExtras } from '../extras/changeExtras';
import { deleteAndSellSeats } from '../seats/seatRequests';
import { finishCheckIn } from './finishCheckIn';
import { prepareCheckIn } from './prepareCheckIn';
import { areBagsSoldByBrevan, loadTripExtras } from './tripExtras';

const { Default, Upgraded } = CustomizationState;

const getState = () => getCheckIn(reduxStore.getState());

const beginCheckIn = async (recordLocator: string) =>
  prepareCheckIn(await retrieveTrip(recordLocator), NavigationIdentifier.HomeScreen);

test('a carry-on bag that was bought for the way out is not listed for the way back', async () => {
  await beginCheckIn('POCKET');
  await loadTripExtras();
  const seat = { seatType: SeatType.BrevanClassic, seatProperty: SeatProperty.Aisle };
  expect(getState().tripExtras).toEqual({
    isBagsEnabled: true,
    isSeatsEnabled: true,
    passengers: [
      {
        passengerKey: 'P-1',
        passengerSeats: [{ ...seat, unitDesignator: '24C', state: Default }],
        passengerBags: { checkedBags: 0, carryOnBag: 0, state: Default },
      },
    ],
  });
});

test('seats and bags are offered if it cannot be loaded whether they are available', async () => {
  await beginCheckIn('KITTEN');
  for (const path of ['BusinessRules', 'ssrs/availability']) {
    await injectFault({ path, kind: 'status', status: 503, times: 100 });
  }
  await loadTripExtras().finally(clearFaultsAndRequests);
  expect(getState().tripExtras).toMatchObject({ isBagsEnabled: true, isSeatsEnabled: true });
});

test("an added bag is shown, and the check-in fails if the session's booking has lost the bag", async () => {
  await beginCheckIn('SILENT');
  await addUnpaidBag();
  await loadTripExtras();
  const passengerBags = { checkedBags: 1, carryOnBag: 1, state: Upgraded };
  expect(getState().tripExtras?.passengers).toMatchObject([{ passengerBags }]);
  expect(getState().booking?.breakdown?.balanceDue).toBeGreaterThan(0);

  await retrieveTrip('SILENT'); // as a pressed notification does
  await expect(finishCheckIn()).rejects.toThrow(UnsavedChangesLost);
});

test('bundles from before the check-in are discarded, and those chosen during the check-in are kept', async () => {
  await beginCheckIn('COUPLE');
  reduxStore.dispatch(checkInPassengersSelected(['P-1', 'P-2']));
  const { booking, journeyKey = '' } = getState();
  if (!booking) throw new Error('There is no check-in');
  const findBundles = () => getPendingBundles(getState().booking ?? booking, journeyKey);
  await sellBundles(booking, journeyKey, { 'P-1': 'BB05' });
  await clearFaultsAndRequests();
  await loadTripExtras();
  expect(findBundles()).toEqual({});

  const visits: BundleChoices[] = [{ 'P-1': 'BB05', 'P-2': 'BB05' }, { 'P-2': 'BB05' }];
  for (const choices of visits) {
    await changeExtras(booking, own => exchangeBundles(own, journeyKey, choices));
    await loadTripExtras();
    expect(findBundles()).toEqual(choices);
  }
  expect(getState().tripExtras?.bundlesOnOffer).toMatchObject([{ code: 'BB05' }]);
  expect(await fetchRecordedRequests('availabilityDotrez')).toHaveLength(1);
});

test('a passenger who has paid for a seat is offered no bundles, even after they have exchanged the seat', async () => {
  await beginCheckIn('DOLLAR');
  await loadTripExtras();
  expect(getState().tripExtras?.bundlesOnOffer).toBeUndefined();

  const { booking, journeyKey = '' } = getState();
  if (!booking) throw new Error('There is no check-in');
  const [seat] = booking.journeys[0]?.segments[0]?.passengerSegment[0]?.seats ?? [];
  const unitKey = seat?.unitKey ?? '';
  await changeExtras(booking, () =>
    deleteAndSellSeats(
      { 'P-1': unitKey.replace('12D', '1A') },
      { 'P-1': unitKey },
      {
        journeyKey,
        collectedCurrencyCode: 'USD',
        seatAssignmentMode: SeatAssignmentMode.PreSeatAssignment,
      },
    ),
  );
  await loadTripExtras();
  expect(getState().booking?.breakdown?.balanceDue).toBeGreaterThan(0);
  expect(getState().tripExtras?.bundlesOnOffer).toBeUndefined();
});

test.each<[string, Partial<JourneyRules>, boolean]>([
  [
    'sells bags for a journey without partners',
    { isQBTicketed: false, firstFlightIsQB: false },
    true,
  ],
  [
    'sells bags for a journey with a partner that begins with its own flight',
    { isInterline: true },
    true,
  ],
  [
    'sells no bags for a journey that begins with a partner',
    { isInterline: true, firstFlightIsQB: false },
    false,
  ],
  [
    'sells no bags for a journey that a partner has sold',
    { isCodeShare: true, isQBTicketed: false },
    false,
  ],
  [
    'sells bags for a journey under a unilateral agreement',
    { isInterline: true, isQBTicketed: false, isInterlineUnilateral: true },
    true,
  ],
])('the airline %s', (_which, parts, areSold) => {
  const [rules] = makeBusinessRules([parts]).result.accessRules.journeys;
  expect(areBagsSoldByBrevan(rules)).toBe(areSold);
});
