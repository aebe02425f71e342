/*
 * Starts the launch work once and tells the welcome screen what to show and where to go next. The
 * work runs alongside the animation: navigation does not wait for it, and its failures are logged.
 */
import { openSession, useSession } from '@/domain/account';
import { resumePendingTransfers } from '@/domain/bookings';
import { prefetchForTrips } from '@/domain/businessRules';
import { useEffectOnce } from '@/domain/common';
import { useSessionDefaults } from '@/domain/device';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier, replaceScreen, returnToTabs } from '@/state';

/** Each launch counts as the first one until the traveller has seen Home. */
export function useWelcomeScreen() {
  const { hasSeenHomepage } = useSessionDefaults();
  // The user's first name is passed on only when hasCachedUser is true, even if a user is present.
  const { user, hasCachedUser } = useSession();

  useEffectOnce(() => {
    resumePendingTransfers().catch(logFailure);
    // The prefetch needs the opened session, so it is chained to it. The transfers above run
    // independently, and a failure there does not stop this.
    openSession(!hasSeenHomepage).then(prefetchForTrips).catch(logFailure);
  });

  return {
    hasSeenHomepage,
    firstName: hasCachedUser ? user?.firstName : undefined,
    // Someone new to Home goes to the gating screen, which replaces this one so that going back
    // does not replay the welcome.
    navigateAfterAnimation() {
      if (hasSeenHomepage) returnToTabs();
      else replaceScreen(NavigationIdentifier.GatingScreen);
    },
  };
}

const logFailure = (error: unknown) =>
  logger.log(convertErrorToLoggerEvent(NavigationIdentifier.WelcomeScreen, error));
