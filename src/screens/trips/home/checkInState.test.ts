import { FlightStatus } from '@/model/enumerations';

import { getCheckInNotOpenTime, getGeneralCardData, type JourneyFacts } from './checkInState';

const HOUR = 3600;

const tomorrow: JourneyFacts = {
  status: FlightStatus.OnTime,
  brevanBusinessRulesCanCheckIn: true,
  brevanBusinessRulesCanViewBoardingPass: false,
  isBoardingPassReady: false,
  isPastCutOff: false,
  isFlyingIn24Hours: true,
  secondsUntilCheckin: 0,
  secondsUntilDeparture: 20 * HOUR,
  daysUntilDeparture: 1,
};
const checkedIn = { isBoardingPassReady: true, brevanBusinessRulesCanViewBoardingPass: true };
const closed = { isPastCutOff: true, secondsUntilDeparture: HOUR / 2 };

test.each<[what: string, Partial<JourneyFacts>, isActionRequired: boolean, offers: string[]]>([
  ['check-in is open', {}, false, ['check-in']],
  ['a passenger is checked in', checkedIn, false, ['boarding pass']],
  [
    'the boarding pass is withheld',
    { ...checkedIn, brevanBusinessRulesCanViewBoardingPass: false },
    false,
    ['no boarding pass'],
  ],
  ['check-in has closed, but the rules still allow it', closed, false, ['check-in']],
  [
    'check-in has closed',
    { ...closed, brevanBusinessRulesCanCheckIn: false },
    false,
    ['no check-in'],
  ],
  [
    'the flight has left, and no passenger was checked in',
    { isFlyingIn24Hours: false, secondsUntilDeparture: -1, brevanBusinessRulesCanCheckIn: false },
    false,
    ['no check-in'],
  ],
  ['the flight is cancelled', { status: FlightStatus.Cancelled }, false, ['no check-in']],
  [
    'the flight is cancelled after the check-in',
    { ...checkedIn, status: FlightStatus.Cancelled },
    false,
    ['no boarding pass'],
  ],
  ['a balance is due', checkedIn, true, []],
  [
    'check-in is not open yet',
    { isFlyingIn24Hours: false, secondsUntilDeparture: 30 * HOUR, secondsUntilCheckin: 6 * HOUR },
    false,
    ['notice'],
  ],
  [
    'check-in is not open yet and a balance is due',
    { isFlyingIn24Hours: false, secondsUntilDeparture: 30 * HOUR, secondsUntilCheckin: 6 * HOUR },
    true,
    [],
  ],
])('a card offers only what is possible when %s', (_what, facts, isActionRequired, offers) => {
  const card = getGeneralCardData({ ...tomorrow, ...facts }, isActionRequired);
  const shown = [
    card.showCheckIn && (card.canCheckIn ? 'check-in' : 'no check-in'),
    card.showBoardingPass && (card.canViewBoardingPass ? 'boarding pass' : 'no boarding pass'),
    card.checkInNotOpenTime && 'notice',
  ];
  expect(shown.filter(Boolean)).toEqual(offers);
});

test.each([
  [80, 56, 4, { time: 4 }],
  [72, 48, 3, { time: 3 }],
  [71.9, 47.9, 3, { days: 2, hours: 0 }],
  [49, 25, 2, { days: 1, hours: 0 }],
  [48, 24, 2, { days: 1, hours: 0 }],
  [47.9, 23.9, 2, { days: 0, hours: 23 }],
  [30, 6.3, 1, { days: 0, hours: 6 }],
  [24.5, 0.5, 1, { days: 0, hours: 1 }],
  [23.9, 0, 1, undefined],
])(
  'the waiting time on the card is right %s hours before departure and %s before check-in opens',
  (...row) => {
    const [hoursUntilDeparture, hoursUntilCheckin, daysUntilDeparture, expected] = row;
    const facts = {
      ...tomorrow,
      daysUntilDeparture,
      secondsUntilDeparture: hoursUntilDeparture * HOUR,
      secondsUntilCheckin: hoursUntilCheckin * HOUR,
    };
    expect(getCheckInNotOpenTime(facts)).toEqual(expected);
  },
);
