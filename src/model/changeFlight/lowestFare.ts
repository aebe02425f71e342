import { BREVAN_FARE_CATEGORIES } from '../codes/products';
import type { ChangeFlightFare, LowestFare } from '../records/flightOffers';
import type { CurrentFlight } from './currentFlight';
import type { Move } from './offeredFares';

const { BrevanClassic, BrevanReserve } = BREVAN_FARE_CATEGORIES;

interface FaresForSale {
  fares: readonly ChangeFlightFare[];
  current: CurrentFlight;
  move: Move;
  /** The traveller is booked on this flight. */
  isCurrent: boolean;
}

/** Summarizes one of a flight's two fare categories. */
export function getLowestFare(
  category: BREVAN_FARE_CATEGORIES,
  { fares, current, move, isCurrent }: FaresForSale,
): LowestFare {
  const isReserve = category === BrevanReserve;
  const isReserveBooked = current.fareCategory === BrevanReserve;
  const isBooked = isCurrent && isReserve === isReserveBooked;
  const prices = fares
    .filter(({ fareCategory }) => fareCategory === category)
    .map(({ totalAmount }) => totalAmount);
  const reason = getReason({ current, move, isCurrent, isReserve });
  return {
    startingPrice: prices.length > 0 ? Math.min(...prices) : undefined,
    isPurchased: isBooked && !current.isDisrupted,
    isRebooked: isBooked && current.isDisrupted,
    isUnavailable: isReserve ? isReserveClosed(current, move) : isReserveBooked,
    fareUnavailableMessageId: reason
      ? `changeFlightCard.modal.fareUnavailable.${reason}.message`
      : 'changeFlightCard.modal.fareUnavailable.message',
  };
}

/**
 * A traveller who pays no fare difference stays in the cabin that they have booked. After a downgrade by the airline, they may
 * return to the better one.
 */
const isReserveClosed = ({ fareCategory, isIROPDowngrade }: CurrentFlight, move: Move): boolean =>
  move !== 'paid' && fareCategory === BrevanClassic && !isIROPDowngrade;

interface ClosedCategory extends Omit<FaresForSale, 'fares'> {
  isReserve: boolean;
}

/** The reason to show if there is no fare to choose. */
function getReason({ current, move, isCurrent, isReserve }: ClosedCategory) {
  if (move === 'complimentary') {
    if (!current.isIROPDowngrade || !isReserve) return 'complimentaryMove';
    if (current.isMixedFares) return 'mixedIROPDowngrade';
    return isCurrent && current.isDisrupted ? 'rebookedIROPDowngrade' : 'otherIROPDowngrade';
  }
  if (move === 'sameDay') return 'sameDayChange';
  return isReserve ? undefined : 'originalClass';
}
