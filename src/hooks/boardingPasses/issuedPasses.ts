import type { BoardingPass, Booking, BookingJourney, BookingPassenger } from '@/model/records';
import { checkInEndpoints } from '@/services/reservations';

import { read } from '../common/requests';

export interface WantedPasses {
  /** The one in state. */
  booking: Booking;
  journey: BookingJourney;
  passenger: BookingPassenger;
  /** For passes that nobody will see. */
  skipLogHistory: boolean;
}

/**
 * A passenger's passes as the airline issues them now, and those of the infant on their lap; nothing is stored. The
 * airline does not say whose a pass is, and two passengers may bear the same name, so it is asked about one at a time.
 */
export async function requestBoardingPasses({
  booking,
  journey,
  passenger,
  skipLogHistory,
}: WantedPasses): Promise<BoardingPass[]> {
  const { passengerKey } = passenger;
  if (!passengerKey) return [];
  const { journeyKey = '', segments } = journey;
  const segmentKeys = segments.flatMap(({ segmentKey }) => segmentKey ?? []);
  const body = { passengerKeys: [passengerKey], segmentKeys, skipLogHistory };
  const ask = () => read(checkInEndpoints.postBoardingPassByJourneyKey, { journeyKey, body });
  // Whoever has checked in just now has no other pass.
  const answer = await ask().catch(ask);
  // Another booking may have come into state meanwhile; on the same flight the keys are the same.
  if (answer.recordLocator !== booking.recordLocator) {
    throw new Error('These boarding passes are of another booking');
  }
  return answer.boardingPasses.map((pass, place) => ({
    ...pass,
    passengerKey,
    isInfant: isOfInfant(pass, place, passenger),
  }));
}

/** An infant's pass comes with that of the adult who carries it: behind it, which tells two of the same name apart. */
function isOfInfant(
  { passenger: { name } }: BoardingPass,
  place: number,
  { name: adult, infant }: BookingPassenger,
) {
  const isNamedLikeInfant = name.first !== undefined && name.first === infant?.name?.first;
  return isNamedLikeInfant && (name.first !== adult?.first || place > 0);
}
