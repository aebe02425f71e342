import { findJourney } from '@/model/bookings';
import {
  getCheckIn,
  navigationContainer,
  NavigationIdentifier,
  openScreen,
  reduxStore,
  replaceScreen,
} from '@/state';

import { exitCheckIn } from './exitCheckIn';
import { openFirstStep, STEP_SCREENS } from './steps';

/** When what was entered is lost. What the last step has opened, such as the seats, closes with it. */
export function returnToFirstStep(): void {
  const { booking, journeyKey = '' } = getCheckIn(reduxStore.getState());
  // Whoever has changed the booking may have cancelled the very flight: no step could succeed.
  if (booking && !findJourney(booking, journeyKey)) return exitCheckIn();
  const current = navigationContainer.getCurrentRoute()?.name;
  const isOnStep = STEP_SCREENS.some(screen => screen === current);
  if (!isOnStep) openScreen(NavigationIdentifier.CustomizeYourTripScreen, { paxIndex: 0 });
  openFirstStep(replaceScreen);
}
