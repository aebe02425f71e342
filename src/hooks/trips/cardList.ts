import { isSameTrip } from '@/model/questions';
import type { Airport, UserTrip } from '@/model/records';
import { createListeners } from '@/platform/listeners';
import { fanOut } from '@/services/request';

import { getAirports } from '../reference/airports';

interface TripCard {
  trip: UserTrip;
  loading: boolean;
  error: boolean;
}

interface CardKind<Card extends TripCard> {
  /** What a card shows while it loads. */
  sketchCard: (trip: UserTrip, airports: readonly Airport[]) => Card | Promise<Card>;
  /** Asks for the rest, and shows it as it comes. */
  completeCard: (
    trip: UserTrip,
    airports: readonly Airport[],
    show: (card: Card) => void,
  ) => Promise<void>;
}

type Listed<Card> = Card & {
  /** What the card showed before it was loaded anew, in case that fails. */
  former?: Card;
};

/** The cards of a screen that lists trips. Each stays the same record until something on it changes. */
export function createCardList<Card extends TripCard>({
  sketchCard,
  completeCard,
}: CardKind<Card>) {
  let cards: readonly Listed<Card>[] = [];
  let loads = 0;
  const changes = createListeners<void>();

  function show(next: readonly Listed<Card>[]) {
    cards = next;
    changes.tell();
  }
  const findCard = (trip: UserTrip) => cards.find(card => isSameTrip(card.trip, trip));
  const replaceCard = (next: Listed<Card>) =>
    show(cards.map(card => (isSameTrip(card.trip, next.trip) ? next : card)));

  /** Fails when a card has gone back to what it showed before: nothing on it tells so. */
  async function complete(trips: readonly UserTrip[], isLatest = () => true) {
    const airports = await getKnownAirports();
    const failures = await fanOut(trips, async trip => {
      try {
        await completeCard(trip, airports, card => isLatest() && replaceCard(card));
      } catch (failure) {
        const card = findCard(trip);
        if (!card?.loading || !isLatest()) return [];
        const former = giveUp(card);
        replaceCard(former);
        if (!former.error) return [failure];
      }
      return [];
    });
    const [failure] = failures.flat();
    if (failure) throw failure;
  }

  async function list(trips: readonly UserTrip[], isLatest: () => boolean) {
    const airports = await getKnownAirports();
    const isFirst = (trip: UserTrip, index: number) =>
      trips.findIndex(other => isSameTrip(other, trip)) === index;
    const sketches = await Promise.all(
      trips.filter(isFirst).map(trip => sketchCard(trip, airports)),
    );
    if (isLatest()) show(sketches.map(sketch => findCard(sketch.trip) ?? sketch));
  }

  return {
    subscribe: changes.add,
    getCards: (): readonly Card[] => cards,

    /**
     * Loads all cards anew as soon as their trips are found; what is listed on the way shows already. Only the latest load
     * shows what it finds. If it fails, the cards go back to what they showed.
     */
    async load(
      findTrips: (
        list: (trips: readonly UserTrip[]) => Promise<void>,
      ) => Promise<readonly UserTrip[]>,
    ) {
      const load = ++loads;
      const isLatest = () => load === loads;
      show(cards.map(beginLoading));
      try {
        const trips = await findTrips(found => list(found, isLatest));
        await list(trips, isLatest);
        await complete(trips, isLatest);
      } catch (failure) {
        if (!isLatest()) return;
        show(cards.map(giveUp));
        throw failure;
      }
    },

    async add(trips: readonly UserTrip[]) {
      const airports = await getKnownAirports();
      const sketches = await Promise.all(trips.map(trip => sketchCard(trip, airports)));
      const added = sketches.filter(({ trip }) => !findCard(trip));
      show([...cards, ...added]);
      await complete(added.map(({ trip }) => trip));
    },

    /** Loads a single card anew, whatever happens to the others. */
    async refreshCard(trip: UserTrip) {
      const card = findCard(trip);
      if (!card) return;
      replaceCard(beginLoading(card));
      await complete([trip]);
    },
  };
}

const beginLoading = <Card extends TripCard>(card: Listed<Card>): Listed<Card> =>
  card.loading ? card : { ...card, loading: true, error: false, former: card };

const giveUp = <Card extends TripCard>(card: Listed<Card>): Listed<Card> =>
  card.loading ? (card.former ?? { ...card, loading: false, error: true }) : card;

/** Without them the cards do not name the cities. */
const getKnownAirports = (): Promise<Airport[]> => getAirports().catch(() => []);
