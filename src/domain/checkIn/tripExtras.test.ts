/** @sandbox */
import { SeatAssignmentMode } from '@/graphql';
import { type BundleChoices, getPendingBundles } from '@/model/bundles';
import { CustomizationState, SeatProperty, SeatType } from '@/model/enumerations';
import type { JourneyRules } from '@/model/records';
import { checkInPassengersSelected, getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { makeBusinessRules } from '../../../tests/support/businessRules';
import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { addUnpaidBag } from '../../../tests/support/addUnpaidBag';
import { UnsavedChangesLost } from '../bookings/bookingErrors';
import { exchangeBundles, sellBundles } from '../extras/bundles';
import { changeExtras } from '../extras/changeExtras';
import { deleteAndSellSeats } from '../seats/seatRequests';
import { prepareCheckIn } from './prepareCheckIn';
import { finishCheckIn } from './finishCheckIn';
import { areBagsSoldByBrevan, loadTripExtras } from './tripExtras';

const { Default, Upgraded } = CustomizationState;

const getState = () => getCheckIn(reduxStore.getState());

const beginCheckIn = async (recordLocator: string) =>
  prepareCheckIn(await retrieveTrip(recordLocator), NavigationIdentifier.HomeScreen);

test('the carry-on bag of the way out is not promised on the way back', async () => {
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

test('nobody misses a flight because the airline does not say which extras it sells', async () => {
  await beginCheckIn('KITTEN');
  for (const path of ['BusinessRules', 'ssrs/availability']) {
    await injectFault({ path, kind: 'status', status: 503, times: 100 });
  }
  await loadTripExtras().finally(clearFaultsAndRequests);
  expect(getState().tripExtras).toMatchObject({ isBagsEnabled: true, isSeatsEnabled: true });
});

test('whoever comes back from the bags sees what was added, and does not check in without it', async () => {
  await beginCheckIn('SILENT');
  await addUnpaidBag();
  await loadTripExtras();
  const passengerBags = { checkedBags: 1, carryOnBag: 1, state: Upgraded };
  expect(getState().tripExtras?.passengers).toMatchObject([{ passengerBags }]);
  expect(getState().booking?.breakdown?.balanceDue).toBeGreaterThan(0);

  await retrieveTrip('SILENT'); // as a pressed notice does
  await expect(finishCheckIn()).rejects.toThrow(UnsavedChangesLost);
});

test('bundles of an earlier visit are dropped, and later everybody keeps what they chose', async () => {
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

test('whoever has paid for a seat is offered no bundle with one, also after they have exchanged it', async () => {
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
  ['of the airline alone', { isQBTicketed: false, firstFlightIsQB: false }, true],
  ['that begins with the airline', { isInterline: true }, true],
  ['that begins with a partner', { isInterline: true, firstFlightIsQB: false }, false],
  ['that a partner has sold', { isCodeShare: true, isQBTicketed: false }, false],
  [
    'that is unilateral',
    { isInterline: true, isQBTicketed: false, isInterlineUnilateral: true },
    true,
  ],
])('bags for a journey %s', (_which, parts, areSold) => {
  const [rules] = makeBusinessRules([parts]).result.accessRules.journeys;
  expect(areBagsSoldByBrevan(rules)).toBe(areSold);
});
