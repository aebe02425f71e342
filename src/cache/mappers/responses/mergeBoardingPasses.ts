import { getFlightKey, isLiftStatusCheckedIn } from '@/model/bookings';
import type {
  BoardingPass,
  BoardingPasses,
  BoardingPassSegment,
  BookingSegment,
} from '@/model/records';

/**
 * Adds newly issued passes to the stored ones. The airline issues the passes of one journey at a time, so only the stored passes
 * for the same flights are replaced.
 */
export function mergeBoardingPasses(
  stored: BoardingPasses,
  issued: BoardingPasses,
): BoardingPasses {
  const issuedFlights = issued.boardingPasses.flatMap(({ segments }) => segments.map(getFlightKey));
  const others = filterBoardingPasses(
    stored,
    segment => !issuedFlights.includes(getFlightKey(segment)),
  );
  return { ...issued, boardingPasses: [...others, ...issued.boardingPasses] };
}

/** The booking's passes for the given segments, without those of passengers who are no longer checked in. */
export function getBoardingPassesOfSegments(
  passes: BoardingPasses,
  segments: readonly BookingSegment[],
): BoardingPasses {
  const isOfHolder = (flight: BoardingPassSegment, { passengerKey }: BoardingPass) =>
    segments
      .filter(segment => getFlightKey(segment) === getFlightKey(flight))
      .flatMap(segment => segment.passengerSegment)
      .some(it => it.passengerKey === passengerKey && isLiftStatusCheckedIn(it.liftStatus));
  return { ...passes, boardingPasses: filterBoardingPasses(passes, isOfHolder) };
}

function filterBoardingPasses(
  { boardingPasses }: BoardingPasses,
  isWanted: (segment: BoardingPassSegment, pass: BoardingPass) => boolean,
): BoardingPass[] {
  return boardingPasses
    .map(pass => ({ ...pass, segments: pass.segments.filter(it => isWanted(it, pass)) }))
    .filter(({ segments }) => segments.length > 0);
}
