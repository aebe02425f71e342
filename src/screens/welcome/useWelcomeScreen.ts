/*
 * Opens the session when the welcome screen mounts and tells the screen whom to greet and where to
 * go next. Opening and navigation are independent: `navigateAfterAnimation` does not wait for
 * `openSession`.
 */
import { useAuthentication, useEffectOnce, useSession, useSessionDefaults } from '@/hooks';
import { convertErrorToLoggerEvent, logger } from '@/services';
import { NavigationIdentifier, replaceScreen, returnToTabs } from '@/state';

/** A launch is the first until the traveller has seen the home page. */
export function useWelcomeScreen() {
  const { hasSeenHomepage } = useSessionDefaults();
  const { user, hasCachedUser } = useSession();
  const { openSession } = useAuthentication();

  // A failure is just logged, so it does not keep the traveller on this screen.
  useEffectOnce(() => {
    openSession(!hasSeenHomepage).catch((error: unknown) =>
      logger.log(convertErrorToLoggerEvent(NavigationIdentifier.WelcomeScreen, error)),
    );
  });

  return {
    hasSeenHomepage,
    firstName: hasCachedUser ? user?.firstName : undefined,
    // `hasSeenHomepage` picks the tabs; a first launch goes to the gating screen.
    navigateAfterAnimation() {
      if (hasSeenHomepage) returnToTabs();
      else replaceScreen(NavigationIdentifier.GatingScreen);
    },
  };
}
