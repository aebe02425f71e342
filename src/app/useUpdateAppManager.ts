import { useEffect } from 'react';

import { openBrowser } from '@/domain/common';
import { getAppNeedsUpdate } from '@/domain/device';
import { localize } from '@/localization';
import { getLocale } from '@/model/dates';
import { BrowserLink } from '@/model/limits';
import { alerts } from '@/platform/alerts';
import { appState } from '@/platform/appState';
import { networkState } from '@/platform/networkState';
import { operatingSystem } from '@/platform/operatingSystem';
import { navigationContainer } from '@/state';

/**
 * Shows an alert if the airline no longer accepts this version of the app. Checks this at each navigation, and when the app comes
 * back from the background.
 */
export function useUpdateAppManager() {
  useEffect(() => {
    let isChecking = false;
    let isAlertShown = false;
    let isAlertReplaced = false;

    const check = async () => {
      if (isChecking || isAlertShown) return;
      isChecking = true;
      // If the check fails, the traveller can continue. The next navigation checks again.
      const needsUpdate =
        (await networkState.isOnline()) && (await getAppNeedsUpdate().catch(() => false));
      isChecking = false;
      // Android never shows an alert that the app opens in the background. The app checks again when it comes back.
      if (!needsUpdate || appState.current() === 'background') return;

      isAlertShown = true;
      const onPress = () => {
        isAlertShown = false;
        openStore();
      };
      alerts.show({
        title: localize('app.update.title'),
        message: localize('app.update.message'),
        buttons: [{ label: localize('app.update.cta'), onPress }],
        // Android has closed the alert to show another one. The traveller must be able to read that before this one comes back.
        onDismiss: () => (isAlertReplaced = true),
      });
    };

    const openStore = () => {
      if (operatingSystem === 'ios') {
        const location = getLocale().countryCode?.toLowerCase();
        openBrowser(BrowserLink.iOSAppStore, { location }, false);
      } else {
        openBrowser(BrowserLink.AndroidAppStore, undefined, false);
      }
    };

    let lastState = appState.current();
    const stopWatchingApp = appState.subscribe(state => {
      if (lastState === 'background' && state === 'active') {
        if (isAlertReplaced) isAlertShown = false;
        isAlertReplaced = false;
        void check();
      }
      lastState = state;
    });
    const stopWatchingNavigation = navigationContainer.addListener('state', () => void check());
    return () => {
      stopWatchingApp();
      stopWatchingNavigation();
    };
  }, []);
}
