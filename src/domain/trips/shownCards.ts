import { isSameTrip } from '@/model/bookings';
import type { UserTrip } from '@/model/records';
import { createListeners } from '@/platform/listeners';

export interface TripCard {
  trip: UserTrip;
  loading: boolean;
  error: boolean;
}

export type ShownCard<Card> = Card & {
  /** The card as it was before it was loaded again. If that load fails, this card is shown again. */
  former?: Card;
};

/** The cards of a screen that lists trips. A card stays the same record until something on it changes. */
export function createShownCards<Card extends TripCard>() {
  let cards: readonly ShownCard<Card>[] = [];
  const changes = createListeners<void>();

  function show(next: readonly ShownCard<Card>[]) {
    cards = next;
    changes.notify();
  }
  const findCard = (trip: UserTrip) => cards.find(card => isSameTrip(card.trip, trip));

  return {
    subscribe: changes.add,
    getCards: () => cards,
    findCard,
    show,
    replaceCard: (next: ShownCard<Card>) =>
      show(cards.map(card => (isSameTrip(card.trip, next.trip) ? next : card))),

    /** Shows these cards. If one of them was loaded before, it keeps its content until it is loaded again. */
    list: (initialCards: readonly Card[]) =>
      show(
        initialCards.map(initialCard => {
          const card = findCard(initialCard.trip);
          return card && (!card.loading || card.former) ? card : initialCard;
        }),
      ),
  };
}

export const markAsLoading = <Card extends TripCard>(card: ShownCard<Card>): ShownCard<Card> =>
  card.loading ? card : { ...card, loading: true, error: false, former: card };
