import { BrevanProgramLevel, LiftStatus, SegmentType } from '@/model/enumerations';

import {
  makeBoardingJourney,
  makeBooking,
  makeJourney,
  makePassenger,
  makeSegment,
} from '../../../tests/support/bookings';
import { makeBusinessRules, makeUpcomingFlight } from '../../../tests/support/businessRules';
import type { BoardingPassDetails } from './boardingPassDetails';
import { selectViewablePasses } from './viewablePasses';

interface Circumstances {
  productClass?: string;
  comment?: string;
  /** Another airline's flight from London connects to the first flight. */
  isFromLondon?: boolean;
  /** The tier of a companion who has not checked in. */
  tier?: BrevanProgramLevel;
  /** The airline has moved the booking to another cabin. */
  isUpgraded?: boolean;
  isSelectee?: boolean;
  isBlocked?: boolean;
  liftStatus?: LiftStatus;
}

/** Two passengers are called Ann Reed. The first one carries an infant. For the second flight, no passenger is checked in yet. */
function select(circumstances: Circumstances) {
  const { productClass = 'FI', comment, tier, isUpgraded = false, isSelectee } = circumstances;
  const name = { first: 'Ann', last: 'Reed' };
  const infant = { name: { first: 'Ivy' }, travelDocuments: [], fees: [] };
  const passengers = [
    makePassenger({ passengerKey: 'first', name, infant }),
    makePassenger({ passengerKey: 'second', name, infant: { travelDocuments: [], fees: [] } }),
    makePassenger({ passengerKey: 'absent', program: { levelCode: tier } }),
  ];
  const liftStatuses = [
    circumstances.liftStatus ?? LiftStatus.CheckedIn,
    LiftStatus.Boarded,
    LiftStatus.Default,
  ];
  const journey = makeBoardingJourney(passengers, liftStatuses, {
    fares: [{ productClass }],
    designator: { origin: 'YYZ', departure: '2030-05-02T18:00:00' },
  });
  journey.segments.push(makeSegment({ designator: { origin: 'YUL' } }));
  const journeys = circumstances.isFromLondon ? [fromLondon, journey] : [journey];
  const booking = makeBooking({ passengers, journeys, comments: [{ text: comment }] });

  const rules = makeBusinessRules([{}]);
  rules.result.accessRules.showUpgradeDowngrade = isUpgraded;
  const hasBlockBoardingPassSSRs = circumstances.isBlocked ?? false;
  rules.result.upComingFlights = [
    makeUpcomingFlight([[{ isCheckedIn: true, hasBlockBoardingPassSSRs }]]),
  ];
  const passes = [
    { passengerKey: 'first', passengerFullName: 'Ann Reed', isSelectee },
    { passengerKey: 'first', passengerFullName: 'Ivy Reed', isSelectee: false },
    { passengerKey: 'second', passengerFullName: 'Ann Reed', isSelectee: false },
  ] as BoardingPassDetails[];
  const viewable = selectViewablePasses(passes, { booking, journey, businessRules: rules });
  return viewable.passes.map(({ passengerKey, passengerFullName }) =>
    [passengerKey, passengerFullName].join(': '),
  );
}

const designator = { origin: 'LHR', destination: 'YYZ', arrival: '2030-05-02T16:00:00' };
const fromLondon = makeJourney({
  designator,
  segments: [makeSegment({ designator, segmentType: SegmentType.Passive })],
});

const own = ['first: Ann Reed', 'first: Ivy Reed'];
const ofNamesake = ['second: Ann Reed'];
const everybody = [...own, ...ofNamesake];
const illness = 'COVID MOBILE QUESTIONNAIRE answered Yes. Pax:[first] Dep:';

test.each<[string, Circumstances, string[]]>([
  ['is shown on a standard fare', {}, everybody],
  ['is not shown if a service needs an agent', { isBlocked: true }, ofNamesake],
  ['is not shown after an illness', { comment: `${illness}[YYZ]` }, ofNamesake],
  ['is shown after an illness before another flight', { comment: `${illness}[YUL]` }, everybody],
  [
    "is not shown after an illness before another airline's first flight",
    { comment: `${illness}[LHR]`, isFromLondon: true },
    ofNamesake,
  ],
  [
    "is not shown after an illness before our own flight behind another airline's",
    { comment: `${illness}[YYZ]`, isFromLondon: true },
    ofNamesake,
  ],
  ['is not shown if she is selected for a search', { isSelectee: true }, ofNamesake],
  [
    'is not shown if she is not checked in for the first flight',
    { liftStatus: LiftStatus.Default },
    ofNamesake,
  ],
  ['is not shown on a Basic fare', { productClass: 'BS' }, []],
  ['is not shown on a Basic fare in another cabin', { productClass: 'BS', isUpgraded: true }, []],
  ['is shown on a discounted Basic fare', { productClass: 'SS' }, everybody],
  [
    'is shown on a Basic fare if a companion has a high tier',
    { productClass: 'BS', tier: BrevanProgramLevel.Zalen },
    everybody,
  ],
])('the pass of the first passenger %s', (_who, circumstances, expected) => {
  expect(select(circumstances)).toEqual(expected);
});
