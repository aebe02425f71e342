import { useLayoutEffect } from 'react';

import { getLocale } from '@/model/dates';
import { backKey } from '@/platform/backKey';
import { phone } from '@/platform/phone.web';
import { goBack, navigationContainer } from '@/state';

/** Makes the browser read the page in the app's language, and Escape the back key. */
export function useBrowserWindow() {
  useLayoutEffect(() => {
    document.documentElement.lang = getLocale().languageCode;

    // On phones the navigator listens to the key itself. Here it is asked last, so it comes before every screen.
    const unsubscribe = backKey.subscribe(() => {
      const canGoBack = navigationContainer.canGoBack();
      goBack();
      return canGoBack;
    });
    const onKeyDown = ({ key, isComposing }: KeyboardEvent) => {
      if (key === 'Escape' && !isComposing) phone.pressBack();
    };
    const beforeFields = { capture: true }; // text fields keep their keys to themselves
    addEventListener('keydown', onKeyDown, beforeFields);
    return () => {
      unsubscribe();
      removeEventListener('keydown', onKeyDown, beforeFields);
    };
  }, []);
}
