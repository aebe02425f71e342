import { isSameTrip } from '@/model/questions';
import type { Airport, UserTrip } from '@/model/records';
import { createListeners } from '@/platform/listeners';
import { fanOut } from '@/services/request';

import { getAirports } from '../reference/airports';
import { createTripInquiry, type TripInquiry } from './tripInquiry';

interface TripCard {
  trip: UserTrip;
  loading: boolean;
  error: boolean;
}

interface CardKind<Card extends TripCard> {
  /** What a card shows while it loads. */
  sketchCard: (trip: UserTrip, airports: readonly Airport[]) => Card | Promise<Card>;
  /** What has become known meanwhile is told also by a card that goes back to what it showed. */
  recallNews?: (former: Card) => Card | Promise<Card>;
  /** Asks for the rest, and shows it as it comes. */
  completeCard: (
    trip: UserTrip,
    airports: readonly Airport[],
    show: (card: Card) => void,
    inquire: TripInquiry,
  ) => Promise<void>;
}

type Listed<Card> = Card & {
  /** What the card showed before it was loaded anew, in case that fails. */
  former?: Card;
};

/** So many cards are completed while the rest of the trips is still being found. */
export const FIRST_CARDS = 4;

/** The cards of a screen that lists trips. Each stays the same record until something on it changes. */
export function createCardList<Card extends TripCard>({
  sketchCard,
  recallNews = card => card,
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
  /** A mere sketch does not stay: the next one may be of a newer booking. */
  function findFilledCard(trip: UserTrip) {
    const card = findCard(trip);
    return card?.loading && !card.former ? undefined : card;
  }
  const replaceCard = (next: Listed<Card>) =>
    show(cards.map(card => (isSameTrip(card.trip, next.trip) ? next : card)));

  /** The trip as it was found last may be newer than the card. */
  async function giveUp(card: Listed<Card>, trip = card.trip): Promise<Listed<Card>> {
    if (!card.loading) return card;
    if (!card.former) return { ...card, loading: false, error: true };
    return recallNews({ ...card.former, trip });
  }

  /** A card that is loading shows each answer as it comes, any other changes once. */
  async function fillCard(
    trip: UserTrip,
    airports: readonly Airport[],
    inquire: TripInquiry,
    isWanted: () => boolean,
  ) {
    let newest: Card | undefined;
    const showNewest = () => newest && isWanted() && replaceCard(newest);
    const take = (card: Card) => {
      newest = card;
      if (findCard(trip)?.loading) showNewest();
    };
    await completeCard(trip, airports, take, inquire).finally(showNewest);
  }

  /** Fails when a card has gone back to what it showed before: nothing on it tells so. */
  async function complete(
    trips: readonly UserTrip[],
    inquire = createTripInquiry(),
    isLatest = () => true,
  ) {
    if (trips.length === 0) return;
    const airports = await getKnownAirports();
    const failures = await fanOut(trips, async trip => {
      try {
        await fillCard(trip, airports, inquire, isLatest);
      } catch (failure) {
        const card = findCard(trip);
        if (!card?.loading || !isLatest()) return [];
        const former = await giveUp(card, trip);
        if (isLatest()) replaceCard(former);
        if (!former.error) return [failure];
      }
      return [];
    });
    const [failure] = failures.flat();
    if (failure) throw failure;
  }

  /** A failure is told when these cards are completed with all the others. */
  async function completeFirst(
    trips: readonly UserTrip[],
    inquire: TripInquiry,
    isWanted: () => boolean,
  ) {
    const airports = await getKnownAirports();
    for (const trip of trips.slice(0, FIRST_CARDS)) {
      fillCard(trip, airports, inquire, isWanted).catch(() => {});
    }
  }

  async function list(trips: readonly UserTrip[], isLatest: () => boolean) {
    const airports = getKnownAirports(); // awaited only when there is a trip to describe
    const isFirst = (trip: UserTrip, index: number) =>
      trips.findIndex(other => isSameTrip(other, trip)) === index;
    const sketches = await Promise.all(
      trips.filter(isFirst).map(async trip => sketchCard(trip, await airports)),
    );
    if (isLatest()) show(sketches.map(sketch => findFilledCard(sketch.trip) ?? sketch));
  }

  return {
    subscribe: changes.add,
    getCards: (): readonly Card[] => cards,
    /** For what the cards tell of the time that is left. */
    redraw: () => show(cards.map(card => ({ ...card }))),

    /**
     * Loads all cards anew as soon as their trips are found. What is listed on the way shows already, the next trips first
     * with all that can be done about them. Only the latest load shows what it finds. If it fails, the cards go back to
     * what they showed.
     */
    async load(
      findTrips: (
        list: (trips: readonly UserTrip[]) => Promise<void>,
      ) => Promise<readonly UserTrip[]>,
    ) {
      const load = ++loads;
      let isFound = false;
      const isLatest = () => load === loads;
      const inquire = createTripInquiry();
      show(cards.map(beginLoading));
      try {
        const trips = await findTrips(async found => {
          await list(found, isLatest);
          void completeFirst(found, inquire, () => isLatest() && !isFound);
        });
        isFound = true;
        await list(trips, isLatest);
        await complete(trips, inquire, isLatest);
      } catch (failure) {
        const former = await Promise.all(cards.map(card => giveUp(card)));
        if (!isLatest()) return;
        show(former);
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

/** Without them the cards do not name the cities. */
const getKnownAirports = (): Promise<Airport[]> => getAirports().catch(() => []);
