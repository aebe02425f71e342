import { BrevanProductClasses } from '../codes/products';
import { countMidnights } from '../dates/calendar';
import type { WallClock } from '../dates/wallClock';
import type { FlightAvailabilityItem } from '../records/flightAvailability';
import type { DayOfFlights } from '../records/flightOffers';
import { createAvailableFlight, type Offer } from './availableFlight';
import type { CurrentFlight } from './currentFlight';
import type { Move } from './offeredFares';
import { readStationTime } from './readStationTime';

interface DayOnOffer extends Omit<Offer, 'move' | 'isBookedDay'> {
  date: WallClock;
  /** What the airline offers on that day. */
  items: readonly FlightAvailabilityItem[];
}

export function createAvailableFlights(offer: DayOnOffer): DayOfFlights {
  const { date, items, current } = offer;
  const { isIROP, isComplimentaryChange, productIdentifier = '' } = current;
  const isThisDay = (time: WallClock | undefined) => !!time && countMidnights(date, time) === 0;
  const isFreeDay = items
    .flatMap(({ lowFareAvailability }) => lowFareAvailability)
    .some(day => day.isIROPFreeMove && isThisDay(readStationTime(day.departureDate)));
  const isBookedDay = isThisDay(current.departure);
  const move = getMove(current, isFreeDay, isBookedDay);
  return {
    date,
    flights: items
      .flatMap(({ availableJourneys }) => availableJourneys)
      .flatMap(journey => createAvailableFlight(journey, { ...offer, isBookedDay, move }) ?? []),
    isBookedDay,
    isOutsideFreeMove: isComplimentaryChange && !isFreeDay,
    isAdditionalChargesApplicable:
      !isIROP &&
      !isComplimentaryChange &&
      [BrevanProductClasses.Holdra, BrevanProductClasses.Flexible].some(name =>
        productIdentifier.includes(name),
      ),
  };
}

function getMove(
  { isIROP, isComplimentaryChange, isSameDayChange }: CurrentFlight,
  isFreeDay: boolean,
  isBookedDay: boolean,
): Move {
  if (isFreeDay && (isIROP || isComplimentaryChange)) return 'complimentary';
  return isBookedDay && isSameDayChange ? 'sameDay' : 'paid';
}
