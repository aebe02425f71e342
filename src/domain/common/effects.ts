import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** For work that belongs to a screen's appearance, whatever changes on it later. */
export function useEffectOnce(effect: EffectCallback) {
  // eslint-disable-next-line react-hooks/exhaustive-deps -- that it depends on nothing is the point
  useEffect(effect, []);
}

/** Runs the effect the first time that the condition holds. Its cleanup comes with the next change of either. */
export function useEffectOnceWhenMet(effect: EffectCallback, condition: boolean) {
  const isDone = useRef(false);
  useEffect(() => {
    if (isDone.current || !condition) return;
    isDone.current = true;
    return effect();
  }, [effect, condition]);
}

/** Runs the effect when one of the values has changed, but not for the first ones. */
export function useEffectSkipFirst(effect: EffectCallback, values: DependencyList) {
  const isFirst = useRef(true);
  useEffect(() => {
    if (!isFirst.current) return effect();
    isFirst.current = false;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what it depends on
  }, values);
}
