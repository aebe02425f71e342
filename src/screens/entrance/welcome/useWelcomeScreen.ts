import { openSession, useSession } from '@/hooks/account';
import { moveAllMoneyOn } from '@/hooks/bookings';
import { prepareForTrips } from '@/hooks/businessRules';
import { useEffectOnce } from '@/hooks/common';
import { useSessionDefaults } from '@/hooks/device';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier, replaceScreen, returnToTabs } from '@/state';

/** A launch is the first until the traveller has seen the home page. */
export function useWelcomeScreen() {
  const { hasSeenHomepage } = useSessionDefaults();
  const { user, hasCachedUser } = useSession();

  useEffectOnce(() => {
    moveAllMoneyOn().catch(logFailure);
    openSession(!hasSeenHomepage).then(prepareForTrips).catch(logFailure);
  });

  return {
    hasSeenHomepage,
    firstName: hasCachedUser ? user?.firstName : undefined,
    navigateAfterAnimation() {
      if (hasSeenHomepage) returnToTabs();
      else replaceScreen(NavigationIdentifier.GatingScreen);
    },
  };
}

const logFailure = (error: unknown) =>
  logger.log(convertErrorToLoggerEvent(NavigationIdentifier.WelcomeScreen, error));
