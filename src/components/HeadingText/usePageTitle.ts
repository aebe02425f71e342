import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** Sets the title of the browser's tab. Only needed on pages without a heading of level 1. */
export function usePageTitle(title: string) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (title.trim()) navigation?.setOptions({ title });
  }, [navigation, title]);
}
