/*
 * Checks which buttons a traveller sees for a trip, which of them work, and when an unpaid
 * carry-on bag is reported. Both tests start from asUsual and override only what a case is about.
 * The button cases set the facts by hand instead of building bookings and rules that would produce
 * them.
 */
import { FareType, FlightStatus } from '@/model/enumerations';
import type { PassengerFee } from '@/model/records';

import {
  makeBooking,
  makeJourney,
  makePassenger,
  makePassengerFee,
  makeSegment,
  makeTrip,
} from '../../../tests/support/bookings';
import { type CheckInFacts, getCheckInFacts } from './checkInFacts';
import { getCheckInBoardingPassValues } from './checkInValues';

const trip = makeTrip({ journey: makeJourney({ segments: [makeSegment()] }) });
/**
 * The facts are computed without the airline's rules, so check-in is not available and no button
 * is shown unless a case changes that.
 */
const asUsual = {
  ...getCheckInFacts({ trip }),
  trip,
  fareType: FareType.Corvo,
  status: FlightStatus.OnTime,
  isNetworkConnected: true,
};

/**
 * Only the facts that differ from asUsual are listed here and below. Cases combine them by
 * spreading, and where two set the same fact, the later one wins.
 */
const open = { isFlyingIn24Hours: true, isAvailableForCheckin: true };
const closed = { isFlyingIn24Hours: true, isPastCutOff: true };
const withPass = { boardingPassAvailable: true, brevanBusinessRulesCanViewBoardingPass: true };
const done = { ...withPass, isFlyingIn24Hours: true, allPassengersCheckedIn: true };
const cancelled = { status: FlightStatus.Cancelled };
const offline = { isNetworkConnected: false };

/** A button in brackets is disabled. */
test.each<[when: string, Partial<CheckInFacts & typeof asUsual>, buttons: string]>([
  ['some days before departure', {}, ''],
  ['on the day before departure', open, 'check-in'],
  ['on the day before departure, without a network', { ...open, ...offline }, '(check-in)'],
  ['after the cut-off', closed, '(check-in)'],
  ['if some passengers are checked in', { ...open, ...withPass }, 'check-in pass'],
  ['if all passengers are checked in', done, 'pass'],
  ['at the gate, without a network', { ...done, ...offline }, 'pass'],
  ['after a cancellation', { ...open, ...withPass, ...cancelled }, '(check-in) (pass)'],
])('the right buttons are shown %s', (_when, story, buttons) => {
  const values = getCheckInBoardingPassValues({ ...asUsual, ...story });
  // A hidden button yields false and is filtered out below. After a cancellation both buttons stay
  // visible but disabled, which gives (check-in) (pass).
  const shown = [
    values.showCheckIn && (values.canCheckIn ? 'check-in' : '(check-in)'),
    values.showBoardingPass && (values.canViewBoardingPass ? 'pass' : '(pass)'),
  ];
  expect(shown.filter(Boolean).join(' ')).toBe(buttons);
});

// A bag is reported only if three things coincide: a Basic fare, a fee that is not confirmed, and
// a flight of the journey shown. Each of the last three rows changes one of them.
test.each<[bag: string, FareType, Partial<PassengerFee>, isOwed: boolean]>([
  ['that is unpaid on a Basic fare is reported', FareType.Basic, {}, true],
  ['that is unpaid on another fare is not reported', FareType.Corvo, {}, false],
  ['that is paid is not reported', FareType.Basic, { isConfirmed: true }, false],
  [
    'that is unpaid for the way back is not reported',
    FareType.Basic,
    { flightReference: 'back' },
    false,
  ],
])('a carry-on bag %s', (_bag, fareType, parts, isOwed) => {
  // The parts come last, so that a case can replace the flight or the confirmation.
  const bag = { code: 'BDL', flightReference: 'out', isConfirmed: false, ...parts };
  const journey = makeJourney({ segments: [makeSegment({ flightReference: 'out' })] });
  // The bag belongs to the second passenger, so looking at the first one alone would miss it.
  const passengers = [makePassenger(), makePassenger({ fees: [makePassengerFee(bag)] })];
  const booking = makeBooking({ journeys: [journey], passengers });
  // The fare type is passed in directly, so the product class of the journey does not have to
  // match it.
  const booked = { ...asUsual, trip: makeTrip({ journey, booking }), fareType };
  expect(getCheckInBoardingPassValues(booked)).toMatchObject({
    anyPassengerHasUnpaidDodudIruvova: isOwed,
  });
});
