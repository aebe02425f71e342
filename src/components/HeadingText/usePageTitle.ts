import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** Sets the title of the browser's tab. A heading of level 1 does this itself, so only call this on pages without one. */
export function usePageTitle(title: string) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (title.trim()) navigation?.setOptions({ title });
  }, [navigation, title]);
}
