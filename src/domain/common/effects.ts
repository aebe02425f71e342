import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** Runs the effect only when the component appears, whatever changes later. */
export function useEffectOnce(effect: EffectCallback) {
  // eslint-disable-next-line react-hooks/exhaustive-deps -- must not run again when something changes
  useEffect(effect, []);
}

/**
 * Runs the effect once, when the condition is first true. The cleanup runs when the effect or the condition changes next, or when
 * the component disappears.
 */
export function useEffectOnceWhenMet(effect: EffectCallback, condition: boolean) {
  const isDone = useRef(false);
  useEffect(() => {
    if (isDone.current || !condition) return;
    isDone.current = true;
    return effect();
  }, [effect, condition]);
}

/** Runs the effect whenever one of the values changes, but not when the component appears. */
export function useEffectSkipFirst(effect: EffectCallback, values: DependencyList) {
  const isFirst = useRef(true);
  useEffect(() => {
    if (!isFirst.current) return effect();
    isFirst.current = false;
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller says what it depends on
  }, values);
}
