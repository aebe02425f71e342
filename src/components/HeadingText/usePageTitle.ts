import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';

/** Names the page in the browser's tab. Only a page without a heading of level 1 has to call it. */
export function usePageTitle(title: string) {
  const navigation = use(NavigationContext);
  useEffect(() => {
    if (title.trim()) navigation?.setOptions({ title });
  }, [navigation, title]);
}
