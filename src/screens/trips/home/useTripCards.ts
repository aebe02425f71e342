import { useState, useSyncExternalStore } from 'react';

import { createHomeCards } from './homeTripCards';

export function useTripCards() {
  const [{ subscribe, getCards, load, refreshCard }] = useState(createHomeCards);
  const cards = useSyncExternalStore(subscribe, getCards);
  const [isFirstLoadOver, setIsFirstLoadOver] = useState(false);
  if (cards.length > 0 && !isFirstLoadOver) setIsFirstLoadOver(true);

  return {
    cards,
    /** Until there is something to show, or it is clear that there is nothing. */
    loading: !isFirstLoadOver,
    loadCards: (isManualRefresh: boolean) =>
      load(isManualRefresh).finally(() => setIsFirstLoadOver(true)),
    refreshCard,
  };
}
