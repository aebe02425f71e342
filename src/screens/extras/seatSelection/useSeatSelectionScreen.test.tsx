/** @sandbox */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, waitFor } from '@testing-library/react';

import { fetchBookingRetrieveAsBooking } from '@/domain/bookings';
import { openSeatSelection } from '@/domain/seats';
import { FareType } from '@/model/enumerations';
import { navigationContainer, NavigationIdentifier } from '@/state';

import { injectFault } from '../../../../tests/support/airline';
import { cancelElsewhere } from '../../../../tests/support/otherDevice';
import { Screen } from '../../../../tests/support/screen';
import { useSeatSelectionScreen } from './useSeatSelectionScreen';

const { SeatSelectionScreen } = NavigationIdentifier;
const Stack = createNativeStackNavigator();

const retrieve = () => fetchBookingRetrieveAsBooking('DOLLAR', 'Reed');

test('if a flight was cancelled meanwhile, going back to it shows the remaining flight instead', async () => {
  // Holds the hook's latest result. Read it anew after each step, since every render replaces it.
  let page: ReturnType<typeof useSeatSelectionScreen> | undefined;
  const Seats = () => {
    page = useSeatSelectionScreen();
    return null;
  };
  render(
    <Screen>
      <NavigationContainer ref={navigationContainer}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="before">{() => null}</Stack.Screen>
          <Stack.Screen name={SeatSelectionScreen} component={Seats} />
        </Stack.Navigator>
      </NavigationContainer>
    </Screen>,
  );
  const booking = await act(retrieve);
  // Journeys without a key are dropped, as the empty array adds nothing to the flat list.
  const selectedJourneyKeys = booking.journeys.flatMap(({ journeyKey }) => journeyKey ?? []);
  const [wayOut] = selectedJourneyKeys;
  // The first journey's seat map fails to load, so the screen does not count it as loaded and has
  // to ask for it again when the traveller returns.
  await injectFault({ path: `seatmaps/journey/${wayOut}`, kind: 'cut', times: 2 });
  await act(() => openSeatSelection({ booking, selectedJourneyKeys, fareType: FareType.Flexible }));
  await waitFor(() => expect(page?.error).toBeDefined());
  // Not the last flight yet, so submitting moves on to the second one instead of selling seats.
  await act(async () => page?.onSubmit());
  expect(page).toMatchObject({ flightIndex: 1, flightCount: 2 });

  // The cancellation happens outside the screen, and the booking is then read again. The screen's
  // own state still holds both flights at this point.
  await act(async () => {
    await cancelElsewhere('DOLLAR');
    await retrieve();
  });
  await act(async () => page?.onBackPressed());
  await waitFor(() => expect(page?.flightCount).toBe(1));
  // Index 0 now stands for the flight that was second before. Offered seats show that its seat map
  // is in use.
  expect(page).toMatchObject({ flightIndex: 0, isAnySeatOffered: true });
});
