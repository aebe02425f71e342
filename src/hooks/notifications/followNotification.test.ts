/** @sandbox */
import { NotificationAction } from '@/model/enumerations';
import { getCheckIn, reduxStore } from '@/state';

import { authenticateUser } from '../account/authentication';
import { followNotification } from './followNotification';

test('a message about a flight that was changed leads a member to the trip that is still to come', async () => {
  // If the booking is not on the phone, findLastName takes the last name from this member's
  // session.
  await authenticateUser('kim@brevan.test', 'Brevan123');
  // The flight number is meant to match no segment, which sends findTrip on to the first future
  // trip.
  await followNotification({
    id: 'pressed',
    title: '',
    message: '',
    isRead: true,
    isPendingAction: false,
    pushActionEnum: NotificationAction.CheckIn,
    recordLocator: 'GOHOME',
    carrierCode: 'QB',
    flightNumber: '0000',
    origin: 'YOW',
  });
  const { booking, journeyKey } = getCheckIn(reduxStore.getState());
  // The second journey; -1 would mean that the key is not in the booking.
  expect(booking?.journeys.map(journey => journey.journeyKey).indexOf(journeyKey)).toBe(1);
});
