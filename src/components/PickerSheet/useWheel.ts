import { useEffect, useRef, useState } from 'react';
import type { GestureResponderEvent } from 'react-native';

/** A wheel that has not moved may report nothing. So wait no longer than this after the finger has left it. */
const MAX_TURN_MS = 3000;

/** A shorter movement, in points, is a tap. A wheel stops soon after it, or does not turn at all. */
const MIN_PUSH = 10;

const getFingerY = ({ nativeEvent }: GestureResponderEvent) =>
  nativeEvent.changedTouches[0]?.pageY ?? 0;

/**
 * An iPhone's wheel reports its value only when it stops. A traveller can press "Done" earlier, so `closeWith` waits for the value
 * of a wheel that was pushed. If the wheel reports another value while the sheet slides out, the callback is called again with that
 * value.
 */
export function useWheel<Value>(initialValue: Value) {
  const [value, setValue] = useState(initialValue);
  const [isTurning, setIsTurning] = useState(false);
  const [onClose, setOnClose] = useState<(value: Value) => void>();
  const startY = useRef(0);

  useEffect(() => {
    if (!isTurning) return;
    const timer = setTimeout(() => setIsTurning(false), MAX_TURN_MS);
    return () => clearTimeout(timer);
  }, [isTurning]);

  useEffect(() => {
    if (!isTurning) onClose?.(value);
  }, [onClose, isTurning, value]);

  return {
    value,
    onTurn(turnedTo: Value) {
      setValue(turnedTo);
      setIsTurning(false);
    },
    touchProps: {
      onTouchStart(event: GestureResponderEvent) {
        startY.current = getFingerY(event);
        // The finger has stopped the wheel. If "Done" was pressed before, the traveller has to press it again.
        setIsTurning(false);
        setOnClose(undefined);
      },
      onTouchEnd: (event: GestureResponderEvent) =>
        setIsTurning(Math.abs(getFingerY(event) - startY.current) >= MIN_PUSH),
    },
    closeWith: (callback: (value: Value) => void) => setOnClose(() => callback),
    /** Forgets an earlier call of `closeWith`. */
    forgetClosing: () => setOnClose(undefined),
  };
}
