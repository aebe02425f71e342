/*
 * Checks the period from which a traveller can choose a new day, and the pairing of journeys with
 * upcoming flights. The first test formats both ends of the period as ISO dates, so that each case
 * can state its result as one string. The second looks up every journey of one booking in the same
 * list of flights.
 */
import { makeBooking, makeJourney, makeSegment } from '../../../tests/support/bookings';
import { makeBusinessRules } from '../../../tests/support/businessRules';
import { DateFormatVariant } from '../dates/dateFormats';
import { getFormattedDate } from '../dates/formattedDate';
import { convertLocalToUtc } from '../dates/wallClock';
import {
  getBrevanBusinessRulesJourneyByJourneyKeyAsync,
  getChangeFlightDates,
} from './businessRules';

const departing = {
  canDoVoluntaryChange: false,
  iropMinDate: '2030-05-01T00:00:00',
  iropMaxDate: '2030-05-08T00:00:00',
};
/**
 * Both periods end on the same day and differ only in their first day, so the start of the result
 * shows which journey's rule was used.
 */
const returning = { ...departing, iropMinDate: '2030-05-05T00:00:00' };
const disrupted = { ...returning, isPotentialIROP: true };

// The number is the index of the journey's rule. In the last case index 1 is past the end of the
// list, so the first rule applies.
test.each([
  ['nothing is disrupted', [departing, returning], 1, '2032-02-29 to 2033-02-28'],
  ['the return is disrupted', [departing, disrupted], 1, '2030-05-05 to 2030-05-08'],
  ['only the other journey is disrupted', [departing, disrupted], 0, '2030-05-01 to 2030-05-08'],
  [
    'the journey is disrupted, but can still be moved to any day',
    [{ ...disrupted, canDoVoluntaryChange: true }],
    0,
    '2032-02-29 to 2033-02-28',
  ],
  [
    'the airline offers none after a disruption',
    [{ ...departing, iropMinDate: '', iropMaxDate: '' }, disrupted],
    0,
    '2032-02-29 to 2033-02-28',
  ],
  ['the rules do not list the journey', [disrupted], 1, '2030-05-05 to 2030-05-08'],
])('days to choose from when %s', (_case, journeys, index, expected) => {
  // Today is a leap day. As 2033 has no 29 February, the same day next year becomes 28 February.
  // At 23:00, a shift of one hour forward would already change the date.
  const { minDate, maxDate } = getChangeFlightDates(
    makeBusinessRules(journeys),
    index,
    convertLocalToUtc('2032-02-29T23:00'),
  );
  const days = [minDate, maxDate].map(day =>
    getFormattedDate(day, DateFormatVariant.ISO8601ShortDate),
  );
  expect(days.join(' to ')).toBe(expected);
});

test('journeys from the same station each get their own flight, and a flown journey gets none', () => {
  const makeFlight = (departureStationCode: string, sellKey: string) => ({
    departureStationCode,
    sellKey,
    flyingIn24Hours: false,
    isPastCutOff: false,
    canCheckIn: false,
  });
  const home = makeFlight('YUL', 'QB102 05/04/2030 YUL-YYZ');
  const sameDay = makeFlight('YYZ', 'QB7 05/04/2030 YYZ-YOW');
  const onward = makeFlight('YYZ', 'QB201 05/09/2030 YYZ-YVR');
  const businessRules = makeBusinessRules([]);
  businessRules.result.upComingFlights = [home, sameDay, onward];
  const makeLeaving = (journeyKey: string, origin: string, flightReference: string) =>
    makeJourney({
      journeyKey,
      designator: { origin },
      segments: [makeSegment({ flightReference })],
    });
  // The flown journey leaves from YYZ like two others, but no sell key matches it. Both flights
  // from YYZ belong to other journeys, so the fallback must not hand it one of them.
  const journeys = [
    makeLeaving('flown', 'YYZ', '20300501 QB 101'),
    makeLeaving('home', 'YUL', '20300504 QB 102'),
    makeLeaving('sameDay', 'YYZ', '20300504 QB 7'),
    makeLeaving('onward', 'YYZ', '20300509 QB 201'),
  ];
  const find = ({ journeyKey = '' }) =>
    getBrevanBusinessRulesJourneyByJourneyKeyAsync(
      businessRules,
      makeBooking({ journeys }),
      journeyKey,
    );
  expect(journeys.map(find)).toEqual([undefined, home, sameDay, onward]);
});
