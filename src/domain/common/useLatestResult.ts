import { useCallback, useState } from 'react';

let loads = 0;

/** Returns the latest result of a load, and a function that loads. A late result does not replace the result of a newer call. */
export function useLatestResult<Arguments extends unknown[], Result>(
  load: (...args: Arguments) => Promise<Result>,
) {
  const [shown, setShown] = useState<{ result?: Result; number: number }>({ number: 0 });
  const loadResult = useCallback(
    async (...args: Arguments) => {
      const number = ++loads;
      const result = await load(...args);
      setShown(latest => (latest.number < number ? { result, number } : latest));
      return result;
    },
    [load],
  );
  return [shown.result, loadResult] as const;
}
