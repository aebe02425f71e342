import { LiftStatus } from '@/model/enumerations';
import type { BoardingPasses } from '@/model/records';
import type { BookingBoardingPassesResponse } from '@/model/responses';

import { makePassengerSegment, makeSegment } from '../../../../tests/support/bookings';
import { mapBookingBoardingPassesResponseToMemory } from './mapBoardingPasses';
import { getBoardingPassesOfSegments, mergeBoardingPasses } from './mergeBoardingPasses';

const OUT = { origin: 'YYZ', departure: '2030-05-02T09:00:00' };
const NEXT_DAY = { origin: 'YYZ', departure: '2030-05-03T09:00:00' };
const ONWARDS = { origin: 'YUL', departure: '2030-05-02T12:00:00' };

/** All flights have the same number, as the legs of a through flight do. */
const identifier = { carrierCode: 'QB', identifier: '123' };

/** The passes of one journey, each with its barcode and the flights that it is for. */
function issue(...passes: [barCode: string, ...flights: (typeof OUT)[]][]) {
  const answer: BookingBoardingPassesResponse = {
    data: {
      recordLocator: 'ABC123',
      boardingPasses: passes.map(([barCode, ...flights]) => ({
        passenger: { barCode },
        segments: flights.map(designator => ({ identifier, designator })),
      })),
    },
  };
  return mapBookingBoardingPassesResponseToMemory(answer);
}

test('newly issued passes replace all stored passes for the same flights, and no others', () => {
  const stored = issue(['Ada out', OUT], ['Ben out', OUT], ['Ada next day', NEXT_DAY]);
  const merged = mergeBoardingPasses(stored, issue(['Ada again', OUT, ONWARDS]));
  expect(barcodes(merged)).toEqual(['Ada next day', 'Ada again']);
});

test('a journey has only the passes for its own flights, and only of passengers who are still checked in', () => {
  const { boardingPasses } = issue(['Ada', OUT], ['Ben', OUT], ['Ada next day', NEXT_DAY]);
  const stored = {
    boardingPasses: boardingPasses.map((pass, index) => ({ ...pass, passengerKey: `P-${index}` })),
  };
  const passengerSegment = [LiftStatus.Boarded, LiftStatus.Default, LiftStatus.CheckedIn].map(
    (liftStatus, index) => makePassengerSegment({ passengerKey: `P-${index}`, liftStatus }),
  );
  const segments = [makeSegment({ identifier, designator: OUT, passengerSegment })];
  expect(barcodes(getBoardingPassesOfSegments(stored, segments))).toEqual(['Ada']);
});

const barcodes = ({ boardingPasses }: BoardingPasses) =>
  boardingPasses.map(({ passenger }) => passenger.barcode);
