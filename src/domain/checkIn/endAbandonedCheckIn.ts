import type { NavigationState } from '@react-navigation/native';

import { checkInInterrupted, getCheckIn, NavigationIdentifier, reduxStore } from '@/state';

import { STEP_SCREENS } from './steps';

/** While one of these screens is open, even below another one, the traveller can go back to the check-in. */
const CHECK_IN_SCREENS: readonly string[] = [
  ...STEP_SCREENS,
  NavigationIdentifier.CheckInCompleteScreen,
];

export const hasCheckInScreen = (state: NavigationState | undefined): boolean =>
  state?.routes.some(({ name }) => CHECK_IN_SCREENS.includes(name)) ?? false;

/**
 * Call this whenever the open screens change. Ends the check-in if the traveller can no longer go back to it, because a pressed
 * notification or a lost network has led out of it. Later changes must not count as part of the check-in. What was entered is
 * kept, in case the traveller begins the same check-in again.
 */
export function endAbandonedCheckIn(state: NavigationState | undefined): void {
  const { inCheckIn } = getCheckIn(reduxStore.getState());
  if (inCheckIn && !hasCheckInScreen(state)) reduxStore.dispatch(checkInInterrupted());
}
