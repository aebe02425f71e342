import { useLayoutEffect } from 'react';

import { getLocale } from '@/model/dates';
import { backKey } from '@/platform/backKey';
import { phone } from '@/platform/phone.web';
import { goBack, navigationContainer } from '@/state';

/** Sets the language of the page, and makes Escape the back key. */
export function useBrowserWindow() {
  useLayoutEffect(() => {
    document.documentElement.lang = getLocale().languageCode;

    // On phones, the navigator itself handles the back key. In the browser, this handler does. The latest subscriber is called
    // first. So this handler subscribes before the screens do, and is called last.
    const unsubscribe = backKey.subscribe(() => {
      const canGoBack = navigationContainer.canGoBack();
      goBack();
      return canGoBack;
    });
    const onKeyDown = ({ key, isComposing }: KeyboardEvent) => {
      if (key === 'Escape' && !isComposing) phone.pressBack();
    };
    const beforeFields = { capture: true }; // otherwise, text fields would stop the event
    addEventListener('keydown', onKeyDown, beforeFields);
    return () => {
      unsubscribe();
      removeEventListener('keydown', onKeyDown, beforeFields);
    };
  }, []);
}
