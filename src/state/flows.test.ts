import type { CheckInKnowledge } from '@/model/records';

import { makeBooking } from '../../tests/support/bookings';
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
      passengers: [],
    }),
  );
  dispatch(tripsChanged());
  prepare('home');
  expect(getCheckIn(getState())).toEqual({
    ...initial,
    inCheckIn: true,
    origin,
    booking,
    bookingSnapshot: { committedSnapshot: booking },
    knowledge,
    journeyKey: 'home',
    refreshMyTrips: true,
  });

  dispatch(checkInLeft());
  expect(getCheckIn(getState())).toEqual({ ...initial, refreshMyTrips: true });
});
