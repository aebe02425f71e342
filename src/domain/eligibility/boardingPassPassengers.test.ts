/*
 * Checks into which group each checked-in passenger falls, and who is named as having to get a
 * pass at the airport. All tests use the same three passengers, built by makeJourneyOfThree from a
 * few circumstances. The sort helper adds the airline's rules, runs the grouping and turns its
 * lists into one group name per passenger, which keeps the expectations short.
 */
import { LiftStatus } from '@/model/enumerations';
import type { BookingPassenger } from '@/model/records';

import {
  makeBoardingJourney,
  makeBooking,
  makePassenger,
  makePassengerFee,
  makeTrip,
} from '../../../tests/support/bookings';
import { makeBusinessRules, makeUpcomingFlight } from '../../../tests/support/businessRules';
import {
  getBoardingPassMessages,
  getBrevanBusinessRulesBoardingPassPassengers,
} from './boardingPassPassengers';

/**
 * Whatever is left out takes its plain form: a Basic fare, no upgrade and nobody blocked.
 */
interface Circumstances {
  productClass?: string;
  /** Bob's tier. */
  tier?: string;
  /**
   * An amount here cancels the effect of Ann's paid bag, so with 10 due she falls into the
   * basicFare group like Bob.
   */
  balanceDue?: number;
  comment?: string;
  isUpgraded?: boolean;
  /** The index of the passenger who has booked a service that needs an agent. */
  blocked?: number;
}

/**
 * The bag and the flight share this reference, because a fee counts only if it belongs to the
 * journey's first flight.
 */
const flightReference = '20300502 QB100';

/** Ann has paid for a carry-on bag. Cat is not checked in. */
function makeJourneyOfThree({ productClass = 'BS', tier, balanceDue, comment }: Circumstances) {
  const bag = makePassengerFee({ code: 'BB02', flightReference, isConfirmed: true });
  const passengers = [
    makePassenger({ passengerKey: 'Ann', fees: [bag], name: { first: 'Ann', last: 'Reed' } }),
    makePassenger({
      passengerKey: 'Bob',
      program: { levelCode: tier },
      name: { first: 'Bob', last: 'Reed' },
      infant: { name: { first: 'Isa', last: 'Reed' }, travelDocuments: [], fees: [] },
    }),
    makePassenger({ passengerKey: 'Cat' }),
  ];
  // In the order of the passengers. Boarded counts as checked in, too, while Default keeps Cat out
  // of the groups and messages.
  const liftStatuses = [LiftStatus.CheckedIn, LiftStatus.Boarded, LiftStatus.Default];
  const flight = { flightReference, fares: [{ productClass }] };
  const journey = makeBoardingJourney(passengers, liftStatuses, flight);
  const booking = makeBooking({
    journeys: [journey],
    passengers,
    breakdown: { balanceDue, totalPoints: 0, journeys: {} },
    comments: [{ text: comment }],
  });
  return { journey, booking };
}

/**
 * Returns the group of each passenger by key, such as Ann: boardingPassAvailable, Bob: basicFare.
 * Passengers who are in no group are missing, so toEqual also proves that Cat was left out.
 */
function sort(circumstances: Circumstances, passengerKeys?: string[]) {
  const { isUpgraded = false, blocked } = circumstances;
  const { journey, booking } = makeJourneyOfThree(circumstances);
  const rules = makeBusinessRules([]);
  rules.result.accessRules.showUpgradeDowngrade = isUpgraded;
  // One row per passenger, in booking order, each with a single flight. The rules have to report
  // the passenger as checked in, or a blocking service would have no effect.
  const flight = makeUpcomingFlight(
    [0, 1, 2].map(place => [{ isCheckedIn: true, hasBlockBoardingPassSSRs: place === blocked }]),
  );
  rules.result.upComingFlights = [flight];
  const sorted = getBrevanBusinessRulesBoardingPassPassengers(
    { booking, journey, businessRules: rules },
    passengerKeys,
  );
  // The suffix is cut off, so basicFarePassengers becomes basicFare.
  const groups = Object.entries<BookingPassenger[]>({ ...sorted }).flatMap(([group, passengers]) =>
    passengers.map(({ passengerKey }) => [passengerKey, group.replace('Passengers', '')]),
  );
  return Object.fromEntries(groups);
}

const pass = 'boardingPassAvailable';
const standard = { productClass: 'FI' };
/**
 * The comment is compared as a whole, including the passenger key and the station, so it affects
 * Ann but not Bob.
 */
const illness = 'COVID MOBILE QUESTIONNAIRE answered Yes. Pax:[Ann] Dep:[YYZ]';

test.each([
  ['a standard fare, both passes are available', standard, pass, pass],
  ['a Basic fare, only the pass of Ann is available', {}, pass, 'basicFare'],
  [
    'a Basic fare and a balance due, no pass is available',
    { balanceDue: 10 },
    'basicFare',
    'basicFare',
  ],
  [
    'a Basic fare and a low tier, only the pass of Ann is available',
    { tier: 'TVN' },
    pass,
    'basicFare',
  ],
  [
    'a Basic fare that was moved to another cabin, both passes are available',
    { isUpgraded: true },
    pass,
    pass,
  ],
  [
    'a service for which Bob needs an agent, only the pass of Ann is available',
    { ...standard, blocked: 1 },
    pass,
    'blockBoardingPassSsr',
  ],
  [
    'an illness of Ann, only the pass of Bob is available',
    { ...standard, comment: illness },
    'healthQuestionnaireYes',
    pass,
  ],
])('with %s', (_what, circumstances, ann, bob) => {
  expect(sort(circumstances)).toEqual({ Ann: ann, Bob: bob });
});

// The tier is Bob's, yet Ann benefits as well. It is checked before bags and balances, so the 10
// due does not matter.
test.each(['KDO', 'MRW', 'MRX', 'ZLN'])(
  'if one passenger has the tier %s, all passes on a Basic fare are available',
  tier => {
    expect(sort({ tier, balanceDue: 10 })).toEqual({ Ann: pass, Bob: pass });
  },
);

// The rules identify passengers by their index in the whole booking. Bob has index 1 there even
// when he is the only one selected. Counting within the selection would give him index 0 and swap
// the two results.
test('only the selected passengers are grouped, by the rules for their position in the booking', () => {
  expect(sort({ ...standard, blocked: 1 }, ['Bob'])).toEqual({ Bob: 'blockBoardingPassSsr' });
  expect(sort({ ...standard, blocked: 0 }, ['Bob'])).toEqual({ Bob: pass });
});

test('passengers who must get their boarding pass at the airport are named, with their infants', () => {
  const trip = makeTrip(makeJourneyOfThree({}));
  // Ann is taken from the trip itself because passengers are compared by identity. An equal copy
  // would still be listed as pending.
  const [ann] = trip.booking.passengers;
  expect(getBoardingPassMessages([], trip)).toEqual({
    somePassengersAreInelegibleForOnlineBoardPass: true,
    pendingPassengerMessage: 'Ann Reed, Bob Reed + Isa Reed',
  });
  expect(getBoardingPassMessages(ann ? [ann] : [], trip).pendingPassengerMessage).toBe(
    'Bob Reed + Isa Reed',
  );
});
