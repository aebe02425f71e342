import { useEffect, useEffectEvent, useRef } from 'react';

import { useAuthentication, useEffectOnce, useSession, useSessionDefaults } from '@/hooks';
import { convertErrorToLoggerEvent, logger } from '@/services';
import { NavigationIdentifier, replaceScreen, returnToTabs } from '@/state';

/** How long each animation plays. */
const LENGTH_MS = { firstLaunch: 4200, welcomeBack: 1500 };

/** Nobody stays here because an animation does not end. */
const PATIENCE_MS = 2000;

/** A launch is the first until the traveller has seen the home page. */
export function useWelcomeScreen() {
  const { hasSeenHomepage } = useSessionDefaults();
  const { user, hasCachedUser } = useSession();
  const { openSession } = useAuthentication();

  useEffectOnce(() => {
    openSession(!hasSeenHomepage).catch((error: unknown) =>
      logger.log(convertErrorToLoggerEvent(NavigationIdentifier.WelcomeScreen, error)),
    );
  });

  const hasLeft = useRef(false);
  const navigateAfterAnimation = () => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    if (hasSeenHomepage) returnToTabs();
    else replaceScreen(NavigationIdentifier.GatingScreen);
  };

  const lengthMs = hasSeenHomepage ? LENGTH_MS.welcomeBack : LENGTH_MS.firstLaunch;
  const leave = useEffectEvent(navigateAfterAnimation);
  useEffect(() => {
    const timer = setTimeout(() => leave(), lengthMs + PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [lengthMs]);

  return {
    hasSeenHomepage,
    firstName: hasCachedUser ? user?.firstName : undefined,
    navigateAfterAnimation,
  };
}
