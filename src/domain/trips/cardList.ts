import { isSameTrip } from '@/model/bookings';
import type { Airport, UserTrip } from '@/model/records';
import { noop } from '@/model/utilities';
import { mapConcurrently } from '@/services/request';

import { prefetchBoardingPasses } from '../boardingPasses/prefetchBoardingPasses';
import { getAirports } from '../reference/airports';
import { createShownCards, markAsLoading, type ShownCard, type TripCard } from './shownCards';
import { createTripInfoLoader, type TripInfoLoader } from './tripInfoLoader';

interface CardKind<Card extends TripCard> {
  /** What a card shows while it loads. */
  buildInitialCard: (trip: UserTrip, airports: readonly Airport[]) => Card | Promise<Card>;
  /** Called when a card returns to its former content. Adds the updates that the phone has received since. */
  updateCardFromCache?: (former: Card) => Card | Promise<Card>;
  /** Loads the rest of the card, and calls `show` whenever a part of it has arrived. */
  completeCard: (
    trip: UserTrip,
    airports: readonly Airport[],
    show: (card: Card) => void,
    loadTripInfo: TripInfoLoader,
  ) => Promise<void>;
  /** Whether a passenger may need a boarding pass. If so, it is prefetched. */
  hasPass: (card: Card) => boolean;
}

interface CardLoad {
  loadTripInfo: TripInfoLoader;
  /** False once the results of this load must no longer be shown. */
  isCurrent: () => boolean;
}

/** This many cards are completed while the other trips are still being found. */
export const FIRST_CARDS = 4;

/** Loads the cards of a screen that lists trips. */
export function createCardList<Card extends TripCard>({
  buildInitialCard,
  updateCardFromCache = card => card,
  completeCard,
  hasPass,
}: CardKind<Card>) {
  const { subscribe, getCards, findCard, show, replaceCard, list } = createShownCards<Card>();
  let loads = 0;

  async function buildInitialCards(trips: readonly UserTrip[]): Promise<Card[]> {
    const airports = getAirportsIfPossible(); // awaited only when there is a trip to describe
    return Promise.all(trips.map(async trip => buildInitialCard(trip, await airports)));
  }

  /** A card that is loading shows each part as it arrives. Any other card changes only once, at the end. */
  async function fillCard(trip: UserTrip, airports: readonly Airport[], load: CardLoad) {
    let newest: Card | undefined;
    const showNewest = () => newest && load.isCurrent() && replaceCard(newest);
    const updateCard = (card: Card) => {
      newest = card;
      if (findCard(trip)?.loading) showNewest();
    };
    await completeCard(trip, airports, updateCard, load.loadTripInfo).finally(showNewest);
  }

  /**
   * A loading card returns to its former content, with the latest version of its trip. A card without former content shows an
   * error.
   */
  async function revertCard(card: ShownCard<Card>, trip = card.trip): Promise<ShownCard<Card>> {
    if (!card.loading) return card;
    if (!card.former) return { ...card, loading: false, error: true };
    return updateCardFromCache({ ...card.former, trip });
  }

  /**
   * Throws if a card could not be loaded and has returned to its former content, because the card itself does not show the failure.
   */
  async function complete(
    trips: readonly UserTrip[],
    load: CardLoad = { loadTripInfo: createTripInfoLoader(), isCurrent: () => true },
  ) {
    if (trips.length === 0) return;
    const airports = await getAirportsIfPossible();
    const failures = await mapConcurrently(trips, async trip => {
      try {
        await fillCard(trip, airports, load);
      } catch (failure) {
        const card = findCard(trip);
        if (!card?.loading || !load.isCurrent()) return [];
        const former = await revertCard(card, trip);
        if (load.isCurrent()) replaceCard(former);
        if (!former.error) return [failure];
      }
      return [];
    });
    const [failure] = failures.flat();
    if (failure) throw failure;
  }

  /** Ignores failures. They are reported when these cards are completed again, together with all the others. */
  async function completeFirst(trips: readonly UserTrip[], load: CardLoad) {
    const airports = await getAirportsIfPossible();
    for (const trip of trips.slice(0, FIRST_CARDS)) fillCard(trip, airports, load).catch(noop);
  }

  function prefetchPasses() {
    const withPasses = getCards().filter(hasPass);
    void prefetchBoardingPasses(withPasses.map(({ trip }) => trip));
  }

  return {
    subscribe,
    getCards: (): readonly Card[] => getCards(),
    /** Call this regularly, because cards show how much time is left until the departure. */
    redraw: () => show(getCards().map(card => ({ ...card }))),

    /**
     * Loads all cards again. While `findTrips` is still searching, it can pass the trips that it has found so far to `list`, so
     * that their cards already appear. Only the latest load shows its results. If it fails, the cards return to their former
     * content.
     */
    async load(
      findTrips: (
        list: (trips: readonly UserTrip[]) => Promise<void>,
      ) => Promise<readonly UserTrip[]>,
    ) {
      const loadNumber = ++loads;
      const isLatest = () => loadNumber === loads;
      const loadTripInfo = createTripInfoLoader();
      let areAllFound = false;

      async function listTrips(trips: readonly UserTrip[]) {
        const initialCards = await buildInitialCards(trips.filter(isFirstOfItsTrip));
        if (isLatest()) list(initialCards);
      }

      show(getCards().map(markAsLoading));
      try {
        const trips = await findTrips(async found => {
          await listTrips(found);
          void completeFirst(found, { loadTripInfo, isCurrent: () => isLatest() && !areAllFound });
        });
        areAllFound = true;
        await listTrips(trips);
        await complete(trips, { loadTripInfo, isCurrent: isLatest });
      } catch (failure) {
        const former = await Promise.all(getCards().map(card => revertCard(card)));
        if (!isLatest()) return;
        show(former);
        throw failure;
      } finally {
        prefetchPasses(); // also if one of the trips could not be loaded
      }
    },

    async add(trips: readonly UserTrip[]) {
      const added = (await buildInitialCards(trips)).filter(({ trip }) => !findCard(trip));
      show([...getCards(), ...added]);
      await complete(added.map(({ trip }) => trip)).finally(prefetchPasses);
    },

    /** Loads a single card again, independently of the others. */
    async refreshCard(trip: UserTrip) {
      const card = findCard(trip);
      if (!card) return;
      replaceCard(markAsLoading(card));
      await complete([trip]);
    },
  };
}

const isFirstOfItsTrip = (trip: UserTrip, index: number, trips: readonly UserTrip[]) =>
  trips.findIndex(other => isSameTrip(other, trip)) === index;

/** If the airports cannot be loaded, the cards show no names of cities. */
const getAirportsIfPossible = (): Promise<Airport[]> => getAirports().catch(() => []);
