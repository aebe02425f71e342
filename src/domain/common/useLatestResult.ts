import { useCallback, useState } from 'react';

let loads = 0;

/** What a load last answered to this component, and the load itself. A late answer does not replace a newer one. */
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
