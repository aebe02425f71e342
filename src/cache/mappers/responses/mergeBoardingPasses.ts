import { isLiftStatusCheckedIn, getFlightKey } from '@/model/bookings';
import type {
  BoardingPass,
  BoardingPasses,
  BoardingPassSegment,
  BookingSegment,
} from '@/model/records';

/**
 * The airline issues the passes of one journey at a time. They replace the stored passes of the same flights; those
 * of the booking's other flights stay.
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

/** Of a booking's passes, those with which somebody can board the given segments of it: not after being checked out. */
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
