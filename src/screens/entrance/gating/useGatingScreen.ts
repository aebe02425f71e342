/*
 * Offers the ways on from the gating page; sign-in opens with `isAppLaunch`, which adds a guest
 * button there and skips the booking dialog.
 */
import { NavigationIdentifier, openScreen, returnToTabs } from '@/state';

export function useGatingScreen() {
  return {
    signIn: () => openScreen(NavigationIdentifier.SignInScreen, { isAppLaunch: true }),
    joinQuilora: () => openScreen(NavigationIdentifier.SignUpCreateAccountScreen, {}),
    continueAsGuest: returnToTabs,
  };
}
