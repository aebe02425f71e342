/** @sandbox */
import { Gender, PassengerType } from '@/model/enumerations';
import { getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

import { retrieveTrip } from '../../../tests/support/retrieveTrip';
import { listCheckInPassengers, populatePassengersForSelection } from './checkInPassengers';
import { prepareCheckIn } from './prepareCheckIn';

test('a family selects who checks in, and the infant follows its adult in the steps', async () => {
  const trip = await retrieveTrip('FAMILY');

  await prepareCheckIn(trip, NavigationIdentifier.HomeScreen);
  const checkIn = getCheckIn(reduxStore.getState());
  expect(checkIn.selectedPaxKeys).toEqual([]);
  expect(checkIn.knowledge).toMatchObject({ isTransborder: true, isTravellingToUS: true });
  expect(populatePassengersForSelection(checkIn)).toMatchObject([
    {
      lapInfantFirstName: 'Ivy',
      passengerType: PassengerType.AdultWithLapInfant,
      passengerNumber: 1,
    },
    { firstName: 'Leo', passengerType: PassengerType.Child, availableForCheckIn: true },
    { firstName: 'Gus', availableForCheckIn: false, checkedIn: false },
  ]);
  expect(listCheckInPassengers(trip.booking, ['P-2', 'P-1'])).toMatchObject([
    { firstName: 'Fay', passengerType: PassengerType.Adult },
    { firstName: 'Ivy', isInfant: true, passengerKey: 'P-1', gender: Gender.Female },
    { firstName: 'Leo', passengerNumber: 2 },
  ]);
});
