import { useEffect, useState } from 'react';

/** A wheel that was only touched may report nothing. So wait no longer than this after the finger has left it. */
const MAX_TURN_MS = 1000;

/**
 * An iPhone's wheel reports its value only when it stops. A traveller can press "Done" earlier, so `closeWith` waits for the
 * value. If the wheel stops even later, while the sheet slides out, the callback is called again.
 */
export function useWheel<Value>(initialValue: Value) {
  const [value, setValue] = useState(initialValue);
  const [isTurning, setIsTurning] = useState(false);
  const [onClose, setOnClose] = useState<(value: Value) => void>();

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
      onTouchStart: () => setIsTurning(false),
      onTouchEnd: () => setIsTurning(true),
    },
    closeWith: (callback?: (value: Value) => void) => setOnClose(() => callback),
  };
}
