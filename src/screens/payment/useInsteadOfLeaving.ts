import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

/**
 * Once the answered function is told what to do instead, nothing leads away from the screen any more, not even the dialog
 * that tells of the lost network. Told nothing, it lets the traveller go.
 */
export function useInsteadOfLeaving() {
  const navigation = useNavigation();
  const instead = useRef<() => void>(undefined);
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        if (!instead.current) return;
        event.preventDefault();
        instead.current();
      }),
    [navigation],
  );
  return useCallback((act?: () => void) => {
    instead.current = act;
  }, []);
}
