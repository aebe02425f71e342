/*
 * Checks carrier names, duration labels and flight statuses against a small `localize` that fills
 * placeholders from a fixed table of texts. Segments built by `makeSegment` go through
 * `getAirlinesText`, and a shared code-share segment serves both the carrier tests and the status
 * tests. The tables pair inputs with exact results, including the blanks in labels and the cases
 * where the result has to be undefined.
 */
import { FlightStatus, SegmentType } from '../enumerations/flights';
import type {
  FlightAvailabilityLegInfo,
  FlightAvailabilitySegment,
} from '../records/flightAvailability';
import type { Localize } from '../utilities/localize';
import { getAirlinesText, isOperatedByBrevan } from './carriers';
import { getDurationStopsLabels } from './durationLabels';
import { getFlightStatus, getRadarFlightStatus } from './flightInformation';

/**
 * Partner "AS" has no carrier text here, so that its name has to come from `defaultValue`.
 */
const TEXTS: Record<string, string> = {
  'flights.carrierCodeQB3': 'Brevan Regional',
  'flights.carrierCodeQB4': 'Brevan Jets',
  'changeFlight.operatedBy': 'Operated by {{carrierName}}',
  'changeFlight.includesFlightsOperatedBy': 'Operated by {{carrierNames}}',
  'changeFlight.includesFlightsOperatedBy.lastSeparator': ' and ',
  'flightCard.nonStop': 'non-stop',
  'flightCard.stops': '{{count}} stop',
  'flightCard.days': '{{days}}d',
  'flightCard.hours': ' {{hours}}h',
  'flightCard.minutes': ' {{minutes}}m',
  'flightCard.daysAccessibilityLabel': '{{count}} day,',
  'flightCard.hoursAccessibilityLabel': '{{count}} hours,',
  'flightCard.minutesAccessibilityLabel': '{{count}} minutes.',
};
/**
 * An unknown key yields `defaultValue`, or else the key itself. A placeholder without an option
 * becomes "undefined", which makes a forgotten option visible in the compared text.
 */
const localize: Localize = (key, options = {}) =>
  (TEXTS[key] ?? options.defaultValue ?? key).replace(
    /{{(\w+)}}/g,
    (_, name) => `${options[name]}`,
  );

/**
 * `carrierCode` goes into the flight designator, which counts only when `legInfo` has no
 * `operatingCarrier`. The spread comes after the empty `legSSRs`, and the segment has a single leg
 * because `getAirlinesText` reads only the first.
 */
const makeSegment = (
  carrierCode: string | undefined,
  legInfo: Omit<FlightAvailabilityLegInfo, 'legSSRs'>,
): FlightAvailabilitySegment => {
  const common = {
    departureStationAmenity: {},
    flightDesignator: { carrierCode },
    duration: {},
    layover: {},
  };
  const leg = {
    ...common,
    legInfo: { legSSRs: [], ...legInfo },
    estimatedDuration: {},
    estimatedLayover: {},
  };
  return { ...common, legs: [leg] };
};
/**
 * Without an operating carrier, the designator's QB is used, and equipment 295 turns it into the
 * key ending in QB4.
 */
const jet = makeSegment('QB', { equipmentType: '295' });
const turboprop = makeSegment('QB', { operatingCarrier: 'Q3', equipmentType: 'DH4' });
/**
 * Equipment 195 would give QB4 for the airline's own code, but AS is kept as it is.
 */
const partner = makeSegment('QB', { operatingCarrier: 'AS', equipmentType: '195' });

// In the second row, the repeated jet is dropped, which leaves Regional, Jets and AS in order of
// appearance. The last one is joined with " and ", the others with commas. In the third row, one
// segment lacks its equipment type and the other its carrier, so neither gives a name.
test.each([
  ['the only operator of a journey is named', [jet, jet], 'Operated by Brevan Jets'],
  [
    'several operators are each named once',
    [turboprop, jet, partner, jet],
    'Operated by Brevan Regional, Brevan Jets and AS',
  ],
  [
    'unknown operators are not named',
    [makeSegment('QB', {}), makeSegment(undefined, { equipmentType: '195' })],
    undefined,
  ],
  ['a journey without flights has no operator', [], undefined],
])('%s', (_whom, segments, expected) => {
  expect(getAirlinesText(localize, { segments })).toBe(expected);
});

// The odd blanks are intended: the label of the second row joins "1 day," with two empty parts,
// which leaves two blanks before the comma.
test.each([
  [{ days: 0, hours: 2, minutes: 5 }, 0, ' 2h 5m, non-stop', ' 2 hours, 5 minutes., non-stop'],
  [{ days: 1, hours: 0, minutes: 0 }, 1, '1d, 1 stop', '1 day,  , 1 stop'],
])(
  'a duration of %o with %d stops is shown and read out',
  (duration, stops, text, accessibilityLabel) => {
    const labels = getDurationStopsLabels(localize, duration, stops);
    expect(labels.durationStopText).toBe(text);
    expect(labels.durationStopAccessibilityLabel).toBe(accessibilityLabel);
  },
);

test('full hours can show their minutes', () => {
  const threeHours = { days: 0, hours: 3, minutes: 0 };
  expect(getDurationStopsLabels(localize, threeHours, 0, true).durationText).toBe(' 3h 00m');
  expect(getDurationStopsLabels(localize, threeHours).durationText).toBe(' 3h');
});

/**
 * With no legs to name an operator, the result depends on the two identifiers: QB sells the flight
 * and AS is the external carrier.
 */
const sharedWithPartner = {
  segmentType: SegmentType.CodeShareOperating,
  identifier: { carrierCode: 'QB', identifier: '123' },
  externalIdentifier: { carrierCode: 'AS', identifier: '9' },
  legs: [],
};

test('the operating carrier counts, unless the marketing carrier is preferred', () => {
  // A leg's operating carrier is checked before the identifiers, so Q2 decides here although the
  // external carrier is still AS.
  const flownByUs = { ...sharedWithPartner, legs: [{ legInfo: { operatingCarrier: 'Q2' } }] };
  expect(isOperatedByBrevan(sharedWithPartner)).toBe(false);
  expect(isOperatedByBrevan(sharedWithPartner, true)).toBe(true);
  expect(isOperatedByBrevan(flownByUs)).toBe(true);
  expect(isOperatedByBrevan(undefined)).toBe(false);
});

// `as const` keeps the names as literals, so that the third column can index `FlightStatus`. An
// empty departure status lets the arrival decide, and two empty ones give OnTime.
test.each([
  ['On Time', '', 'OnTime'],
  ['On Time', 'Arrived', 'Arrived'],
  ['Departed', 'Delayed', 'Departed'],
  ['Departed', 'Arrived', 'Arrived'],
  ['Cancelled', 'Arrived', 'Cancelled'],
  ['', 'Delayed', 'Delayed'],
  ['', '', 'OnTime'],
] as const)('departure "%s" and arrival "%s" mean %s', (departureStatus, arrivalStatus, status) => {
  expect(getFlightStatus({ departureStatus, arrivalStatus })).toBe(FlightStatus[status]);
  // The same statuses no longer matter once the segment belongs to another carrier.
  expect(getFlightStatus({ departureStatus, arrivalStatus }, sharedWithPartner)).toBe(
    FlightStatus.OtherAirline,
  );
});

const { Arrived, Cancelled, Completed, Delayed, Departed, Early, OnTime, OtherAirline } =
  FlightStatus;

// A departed first leg needs proof of arrival: either the last leg has arrived, or it belongs to
// another airline and the first leg has arrived. Otherwise the result is undefined, as it is for
// an early departure or a missing leg.
test.each([
  [{ departureStatus: OnTime }, { arrivalStatus: Arrived }, Completed],
  [{ departureStatus: OnTime }, { arrivalStatus: Delayed }, OnTime],
  [{ departureStatus: Cancelled }, { arrivalStatus: Arrived }, Cancelled],
  [{ departureStatus: Departed }, { arrivalStatus: Delayed }, undefined],
  [
    { departureStatus: Departed, arrivalStatus: Arrived },
    { arrivalStatus: OtherAirline },
    Completed,
  ],
  [
    { departureStatus: Departed, arrivalStatus: OnTime },
    { arrivalStatus: OtherAirline },
    undefined,
  ],
  [{ departureStatus: Early }, { arrivalStatus: Arrived }, undefined],
  [undefined, { arrivalStatus: Arrived }, undefined],
])(
  'a journey whose first leg is %o and whose last leg is %o has the status %s',
  (firstLeg, lastLeg, status) => {
    expect(getRadarFlightStatus(firstLeg, lastLeg)).toBe(status);
  },
);
