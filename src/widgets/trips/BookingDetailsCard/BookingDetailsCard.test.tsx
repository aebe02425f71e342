/*
 * Checks the times, the buttons and the date of the booking card. The first table calls
 * getCardTime directly and compares both the visible and the spoken text. The other tests render
 * the whole card, then click its buttons or look for its date. All cards come from makeCard, which
 * describes a punctual evening flight on December 30 unless a test overrides something.
 */
import { fireEvent, render, screen } from '@testing-library/react';

import { BREVAN_FARE_CATEGORIES } from '@/model/codes';
import { convertLocalToUtc } from '@/model/dates';
import { FareType, FlightStatus } from '@/model/enumerations';
import type { BookingCardModel } from '@/model/records';

import { makeTrip } from '../../../../tests/support/bookings';
import { getCardTime } from './bookingCardTexts';
import { BookingDetailsCard } from './BookingDetailsCard';

/**
 * The plain names are the scheduled times, those ending in "Now" the current ones.
 */
interface Times {
  boards?: string;
  boardsNow?: string;
  departs?: string;
  departsNow?: string;
  arrives?: string;
  arrivesNow?: string;
}

/**
 * The parts are spread last, so they can replace any field, including those computed from the
 * times.
 */
function makeCard(times: Times = {}, parts: Partial<BookingCardModel> = {}): BookingCardModel {
  // The current time defaults to the scheduled one just read. Giving only departs moves both, and
  // the flight stays on time; giving only departsNow makes it late or early.
  const { departs = '2030-12-30T20:00', departsNow = departs } = times;
  // Later days are counted from the day of boarding. With this default, an arrival on January 1 is
  // "+2".
  const { boards = '2030-12-30T19:30', boardsNow = boards } = times;
  const { arrives = '2030-12-30T22:10', arrivesNow = arrives } = times;
  return {
    trip: makeTrip(),
    flightIds: ['QB123'],
    boardingTimeEstimated: convertLocalToUtc(boards),
    boardingTimeActual: convertLocalToUtc(boardsNow),
    departureAirportId: 'YYZ',
    departureCity: 'Toronto',
    departureTimeEstimated: convertLocalToUtc(departs),
    departureTimeActual: convertLocalToUtc(departsNow),
    arrivalAirportId: 'YUL',
    arrivalCity: 'Montreal',
    arrivalTimeEstimated: convertLocalToUtc(arrives),
    arrivalTimeActual: convertLocalToUtc(arrivesNow),
    stopsCount: 0,
    duration: { days: 0, hours: 2, minutes: 10 },
    fareType: FareType.Corvo,
    fareCategory: BREVAN_FARE_CATEGORIES.BrevanReserve,
    confirmationNumbers: [{ confirmationNumber: 'ABC123' }],
    isAgencyBooking: false,
    isLegacyBooking: false,
    isAnyJourneyIrop: false,
    ...parts,
  };
}

/**
 * Makes the last column of the table readable. Rows that leave it out count as not cancelled.
 */
const CANCELLED = true;

// The shown text has the current time first and the replaced one after "not". "Next Day" is
// expected only if the last time read out is exactly one day later: not for "+2", and not if just
// the replaced time was on the next day. The cancelled flight shows both times but reads out only
// the original one.
test.each<
  [
    what: string,
    'departure' | 'arrival',
    Times,
    shown: string,
    label: string,
    isCancelled?: boolean,
  ]
>([
  ['on time', 'departure', {}, '8:00pm', 'Departing time: 8:00pm.'],
  [
    'delayed past midnight',
    'departure',
    { departsNow: '2030-12-31T00:20' },
    '12:20am +1, not 8:00pm',
    'Original departing time: 8:00pm. Revised departing time: 12:20am. Next Day',
  ],
  [
    'moved to the evening of the day before',
    'departure',
    {
      boards: '2030-12-31T07:30',
      boardsNow: '2030-12-30T21:30',
      departs: '2030-12-31T08:00',
      departsNow: '2030-12-30T22:00',
    },
    '10:00pm, not 8:00am +1',
    'Original departing time: 8:00am. Revised departing time: 10:00pm.',
  ],
  [
    'boarding before midnight and departing after it',
    'departure',
    { boards: '2030-12-30T23:50', departs: '2030-12-31T00:20' },
    '12:20am +1',
    'Departing time: 12:20am. Next Day',
  ],
  [
    'arriving two days later',
    'arrival',
    { arrives: '2031-01-01T06:00' },
    '6:00am +2',
    'Arrival time: 6:00am.',
  ],
  [
    'arriving before midnight instead of after it',
    'arrival',
    { arrives: '2030-12-31T00:10', arrivesNow: '2030-12-30T23:50' },
    '11:50pm, not 12:10am +1',
    'Original arrival time: 12:10am. Revised arrival time: 11:50pm.',
  ],
  [
    'cancelled after a delay past midnight',
    'arrival',
    { arrivesNow: '2030-12-31T00:40' },
    '12:40am +1, not 10:10pm',
    'Original arrival time: 10:10pm.',
    CANCELLED,
  ],
])(
  'the card shows and reads out the time of a flight that is %s',
  (_what, event, times, shown, expectedLabel, isCancelled = false) => {
    const { current, replaced, label } = getCardTime(makeCard(times), event, isCancelled);
    // Zero or undefined days add nothing, so "+0" cannot appear.
    const formatTime = ({ time, daysLater }: typeof current) =>
      time + ((daysLater && ` +${daysLater}`) || '');
    // Without a replaced time flatMap yields a single entry, and the text has no "not" part.
    expect([current, replaced].flatMap(time => (time ? formatTime(time) : [])).join(', not ')).toBe(
      shown,
    );
    expect(label).toBe(expectedLabel);
  },
);

const PARTNERS = [
  { carrierName: 'Brevan', confirmationNumber: 'ABC123' },
  { carrierName: 'Corvane', confirmationNumber: 'XYZ789' },
];

// With SeeDetails there are two ways to the details, one in the header and one in the footer.
// Cancelling removes the one in the footer, an unavailable fare has no button, and a second
// confirmation number adds the info button.
test.each<[FlightStatus | undefined, Partial<BookingCardModel>, buttons: string[]]>([
  [FlightStatus.OnTime, {}, ['details', 'fare Corvo Fare']],
  [FlightStatus.SeeDetails, {}, ['details', 'details', 'fare Corvo Fare']],
  [FlightStatus.Cancelled, {}, ['fare Corvo Fare']],
  [undefined, { fareType: FareType.Unavailable }, ['details']],
  [undefined, { confirmationNumbers: PARTNERS }, ['details', 'fare Corvo Fare', 'numbers']],
])('with status %s and %o, the buttons of the card open %j', (status, parts, expected) => {
  // All handlers write to this one list, so the comparison covers which buttons exist, what they
  // open and their order.
  const opened: string[] = [];
  render(
    <BookingDetailsCard
      cardData={makeCard({}, parts)}
      status={status}
      onPress={() => opened.push('details')}
      onFareTypeTap={fareType => opened.push(`fare ${fareType}`)}
      onConfirmationNumberPress={() => opened.push('numbers')}
    />,
  );
  screen.getAllByRole('button').forEach(button => fireEvent.click(button));
  expect(opened).toEqual(expected);
});

test('if boarding is moved to the day before, the card shows the date of that day', () => {
  // Departure keeps its default, which is before the scheduled boarding. That does not matter
  // here, because the date in the header comes from the boarding times alone.
  const cardData = makeCard({ boards: '2030-12-31T00:10', boardsNow: '2030-12-30T23:55' });
  render(
    <BookingDetailsCard
      cardData={cardData}
      onPress={() => {}}
      onFareTypeTap={() => {}}
      onConfirmationNumberPress={() => {}}
    />,
  );
  // This is the assertion: getByText throws unless exactly one element has this text.
  screen.getByText('December 30');
});
