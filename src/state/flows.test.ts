import type { CheckInKnowledge } from '@/model/records';

import { makeBooking } from '../../tests/support/bookings';
import {
  carryOnBagsSelected,
  checkedBagsOffered,
  getJourneyBags,
  journeyBagsOpened,
} from './bags/bagsSlice';
import {
  checkInLeft,
  checkInPrepared,
  getCheckIn,
  tripExtrasLoaded,
  tripsChanged,
} from './checkIn/checkInSlice';
import { NavigationIdentifier } from './navigation/navigationIdentifier';
import { reduxStore } from './store';

const { dispatch, getState } = reduxStore;
const booking = makeBooking();
const knowledge: CheckInKnowledge = {
  requirements: { passengers: {} },
  passengerTypes: [],
  memberDocuments: [],
  isTransborder: false,
  isTravellingToUS: false,
};
const origin = NavigationIdentifier.BookingDetailsScreen;
const prepare = (journeyKey: string) =>
  dispatch(checkInPrepared({ booking, journeyKey, selectedPaxKeys: [], knowledge, origin }));

test('a check-in takes nothing over from the last one, and My trips hears of both', () => {
  const initial = getCheckIn(getState());
  prepare('out');
  dispatch(
    tripExtrasLoaded({
      isBagsEnabled: true,
      isSeatsEnabled: true,
      isFirstFlightIsQB: true,
      passengers: [],
    }),
  );
  dispatch(tripsChanged());
  dispatch(journeyBagsOpened({ journeyKey: 'out', carryOnHolders: ['tom'] }));
  prepare('home');
  expect(getCheckIn(getState())).toEqual({
    ...initial,
    inCheckIn: true,
    origin,
    booking,
    bookingSnapshot: { committedSnapshot: booking, changeFlightSnapshot: booking },
    knowledge,
    journeyKey: 'home',
    refreshMyTrips: true,
  });
  expect(getJourneyBags(getState(), 'out')).toEqual({});

  dispatch(checkInLeft());
  expect(getCheckIn(getState())).toEqual({ ...initial, refreshMyTrips: true });
});

test('the bags that a journey began with stay known while the traveller changes them', () => {
  const journeyKey = 'out';
  const ssrKeys = { tom: { '1BAG': 'key' } };
  dispatch(journeyBagsOpened({ journeyKey, carryOnHolders: ['tom'] }));
  dispatch(checkedBagsOffered({ journeyKey, counts: { tom: 0 }, ssrKeys }));
  dispatch(carryOnBagsSelected({ journeyKey, passengerKeys: [] }));
  dispatch(journeyBagsOpened({ journeyKey, carryOnHolders: [] }));
  dispatch(checkedBagsOffered({ journeyKey, counts: { tom: 1 }, ssrKeys }));

  expect(getJourneyBags(getState(), journeyKey)).toEqual({
    originalCarryOnBaggageSelection: ['tom'],
    carryOnBaggageSelection: [],
    originalCheckedBaggageSelection: { tom: 0 },
    checkedBaggagePassengerKeyMap: ssrKeys,
  });
});
