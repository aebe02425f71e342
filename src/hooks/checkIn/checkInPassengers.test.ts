/** @sandbox */
import { Gender, PassengerType } from '@/model/enumerations';
import { signInUser } from '@/services/session';
import { getCheckIn, reduxStore } from '@/state';

import { fetchNavitaireUser } from '../account/memberSession';
import { fetchBookingRetrieve } from '../bookings/retrieveBooking';
import { populatePassengers, populatePassengersForSelection } from './checkInPassengers';
import { CheckInAction, proceedToCheckIn } from './checkInPreparation';

test('a family selects who checks in, and goes through their details with the infant', async () => {
  await signInUser({ username: 'kim@brevan.test', password: 'Brevan123' });
  await fetchNavitaireUser();
  const { userTrips } = await fetchBookingRetrieve('FAMILY', undefined, 'Reed');
  const [trip] = userTrips;
  if (!trip) throw new Error('There is no trip');

  const beginning = await proceedToCheckIn(trip);
  if (beginning.action !== CheckInAction.NavigateToPassengerSelection) throw new Error('Too early');
  const { booking = trip.booking, selectedPaxKeys } = getCheckIn(reduxStore.getState());
  expect(selectedPaxKeys).toEqual([]);

  const { requirements } = beginning.params;
  expect(populatePassengersForSelection(booking, requirements, trip.journey)).toMatchObject([
    {
      lapInfantFirstName: 'Ivy',
      passengerType: PassengerType.AdultWithLapInfant,
      passengerNumber: 1,
    },
    { firstName: 'Leo', passengerType: PassengerType.Child, availableForCheckIn: true },
    { firstName: 'Gus', availableForCheckIn: false, checkedIn: false },
  ]);

  const ofMember = { email: 'kim@brevan.test', phoneNumber: '4165550100' };
  expect(await populatePassengers(['P-2', 'P-1'], booking, 1)).toMatchObject({
    totalPaxCount: 3,
    paxList: [
      { firstName: 'Fay', passengerType: PassengerType.Adult, ...ofMember },
      { firstName: 'Ivy', isInfant: true, passengerKey: 'P-1', gender: Gender.Female, ...ofMember },
      { firstName: 'Leo', passengerNumber: 1, email: '', phoneNumber: '' },
    ],
    selectedPassenger: { firstName: 'Ivy' },
  });
});
