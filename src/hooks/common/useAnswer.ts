import { useCallback, useState } from 'react';

/** What a load last answered to this component, and the load itself. */
export function useAnswer<Answer>(load: () => Promise<Answer>) {
  const [answer, setAnswer] = useState<Answer>();
  const loadAnswer = useCallback(async () => {
    const loaded = await load();
    setAnswer(() => loaded);
    return loaded;
  }, [load]);
  return [answer, loadAnswer] as const;
}
