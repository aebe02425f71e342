import { useCallback, useState } from 'react';

let loads = 0;

/** What a load last answered to this component, and the load itself. A late answer does not replace a newer one. */
export function useAnswer<Arguments extends unknown[], Answer>(
  load: (...given: Arguments) => Promise<Answer>,
) {
  const [held, setHeld] = useState<{ answer?: Answer; number: number }>({ number: 0 });
  const loadAnswer = useCallback(
    async (...given: Arguments) => {
      const number = ++loads;
      const answer = await load(...given);
      setHeld(latest => (latest.number < number ? { answer, number } : latest));
      return answer;
    },
    [load],
  );
  return [held.answer, loadAnswer] as const;
}
