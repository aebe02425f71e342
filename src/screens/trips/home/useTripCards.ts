import { useState, useSyncExternalStore } from 'react';

import { createHomeCards } from './homeTripCards';

export function useTripCards() {
  const [{ subscribe, getCards, load, refreshCard }] = useState(createHomeCards);
  const cards = useSyncExternalStore(subscribe, getCards);
  const [isFirstLoadOver, setIsFirstLoadOver] = useState(false);
  if (cards.length > 0 && !isFirstLoadOver) setIsFirstLoadOver(true);

  return {
    cards,
    /** True until there is a card to show or the first load has ended. */
    loading: !isFirstLoadOver,
    loadCards: (isManualRefresh: boolean) =>
      load(isManualRefresh).finally(() => setIsFirstLoadOver(true)),
    refreshCard,
  };
}
