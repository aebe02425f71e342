import type { BoardingPass, BookingJourney, BookingPassenger } from '@/model/records';
import { fanOut } from '@/services/request';
import { checkInEndpoints } from '@/services/reservations';

import { read } from '../common/requests';

interface WantedPasses {
  /** Of the booking in state. */
  journey: BookingJourney;
  passengers: readonly BookingPassenger[];
  /** For passes that nobody will see. */
  skipLogHistory: boolean;
}

/**
 * The passes as the airline issues them now; nothing is stored. The airline does not say whose a pass is, and two
 * passengers may bear the same name, so it is asked about one at a time.
 */
export async function requestBoardingPasses({
  journey,
  passengers,
  skipLogHistory,
}: WantedPasses): Promise<BoardingPass[]> {
  const { journeyKey = '', segments } = journey;
  const segmentKeys = segments.flatMap(({ segmentKey }) => segmentKey ?? []);
  const passes = await fanOut(passengers, async passenger => {
    const { passengerKey } = passenger;
    if (!passengerKey) return [];
    const body = { passengerKeys: [passengerKey], segmentKeys, skipLogHistory };
    const answer = await read(checkInEndpoints.postBoardingPassByJourneyKey, { journeyKey, body });
    return answer.boardingPasses.map(pass => ({
      ...pass,
      passengerKey,
      isInfant: isOfInfant(pass, passenger),
    }));
  });
  return passes.flat();
}

/** An infant's pass comes with that of the adult who carries it. */
function isOfInfant(
  { passenger: { name } }: BoardingPass,
  { name: adult, infant }: BookingPassenger,
) {
  return (
    name.first !== undefined && name.first === infant?.name?.first && name.first !== adult?.first
  );
}
