import { BrevanProductClasses } from '../codes/products';
import { countDaysBetween } from '../dates/calendar';
import type { WallClock } from '../dates/wallClock';
import type { FlightAvailabilityItem } from '../records/flightAvailability';
import type { DayOfFlights } from '../records/flightOffers';
import { createAvailableFlight, type Offer } from './availableFlight';
import type { CurrentFlight } from './currentFlight';
import type { Move } from './offeredFares';
import { parseStationTime } from './parseStationTime';

interface DayOnOffer extends Omit<Offer, 'move' | 'isBookedDay'> {
  date: WallClock;
  /** What the airline offers on that day. */
  items: readonly FlightAvailabilityItem[];
}

export function createAvailableFlights(offer: DayOnOffer): DayOfFlights {
  const { date, items, current } = offer;
  const isThisDay = (time: WallClock | undefined) => !!time && countDaysBetween(date, time) === 0;
  const isFreeDay = items
    .flatMap(({ lowFareAvailability }) => lowFareAvailability)
    .some(day => day.isIROPFreeMove && isThisDay(parseStationTime(day.departureDate)));
  const isBookedDay = isThisDay(current.departure);
  const move = getMove(current, isFreeDay, isBookedDay);
  return {
    date,
    flights: items
      .flatMap(({ availableJourneys }) => availableJourneys)
      .flatMap(journey => createAvailableFlight(journey, { ...offer, isBookedDay, move }) ?? []),
    isBookedDay,
    isOutsideFreeMove: current.isComplimentaryChange && !isFreeDay,
    isAdditionalChargesApplicable: hasChangeFee(current, move),
  };
}

/**
 * Whether the traveller pays a change fee, according to the conditions that the app shows for each fare. With a `Flexible` fare,
 * only a move to another flight on the day of departure costs a fee.
 */
function hasChangeFee({ isIROP, productIdentifier = '' }: CurrentFlight, move: Move): boolean {
  if (isIROP || move === 'complimentary') return false;
  return (
    productIdentifier.includes(BrevanProductClasses.Holdra) ||
    (productIdentifier.includes(BrevanProductClasses.Flexible) && move === 'sameDay')
  );
}

function getMove(
  { isIROP, isComplimentaryChange, isSameDayChange }: CurrentFlight,
  isFreeDay: boolean,
  isBookedDay: boolean,
): Move {
  if (isFreeDay && (isIROP || isComplimentaryChange)) return 'complimentary';
  return isBookedDay && isSameDayChange ? 'sameDay' : 'paid';
}
