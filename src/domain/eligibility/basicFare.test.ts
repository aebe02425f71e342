/*
 * Checks when a Basic fare still allows a boarding pass in the app. Each case varies the fees, the
 * balance or the tier privilege, and runs against a journey with one flight.
 */
import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makeSegment,
} from '../../../tests/support/bookings';
import { passengerCanViewBoardingPassForBasicFare } from './basicFare';

const onFlight = { flightReference: '20300501 QB123', isConfirmed: true };
const carryOnBag = makePassengerFee({ ...onFlight, code: 'BDL' });
const seat = makePassengerFee({ ...onFlight, code: 'SET' });

// In floating point, 0.1 + 0.2 - 0.3 is about 0.00000000000000006 instead of 0, and must not count
// as a debt, whereas 0.01 must. The unconfirmed seat shows that a paid bag is not enough while
// another fee on the same flight is open.
test.each([
  { who: 'has paid for a carry-on bag', fees: [carryOnBag, seat], isShown: true },
  { who: 'has paid for a seat only', fees: [seat], isShown: false },
  {
    who: 'has another fee on the flight that is not confirmed',
    fees: [carryOnBag, { ...seat, isConfirmed: false }],
    isShown: false,
  },
  {
    who: 'has the bag on another flight',
    fees: [{ ...carryOnBag, flightReference: '20300508 QB124' }],
    isShown: false,
  },
  { who: 'still owes something', fees: [carryOnBag], balanceDue: 0.01, isShown: false },
  {
    who: 'owes only a rounding error',
    fees: [carryOnBag],
    balanceDue: 0.1 + 0.2 - 0.3,
    isShown: true,
  },
  { who: 'holds a higher tier', fees: [], hasTierPrivilege: true, isShown: true },
])(
  'on a Basic fare, the boarding pass of a passenger who $who is shown: $isShown',
  ({ fees, balanceDue = 0, hasTierPrivilege = false, isShown }) => {
    // The passenger in question comes second, after one without fees, so a lookup that ignored the
    // key would fail the cases that depend on the bag.
    const booking = makeBooking({
      passengers: [
        makePassenger({ passengerKey: 'first', fees: [] }),
        makePassenger({ passengerKey: 'second', fees }),
      ],
      breakdown: { balanceDue, totalPoints: 0, journeys: {} },
    });
    const journey = makeJourney({ segments: [makeSegment(onFlight)] });

    expect(
      passengerCanViewBoardingPassForBasicFare(booking, hasTierPrivilege, journey, 'second'),
    ).toBe(isShown);
  },
);
