/*
 * Checks the messages for six kinds of information, above all that unknown details leave no
 * traces. Each row gives the information and the expected beginnings of the texts: first the
 * headline, or the title if there is none, then one text for each paragraph. Only beginnings are
 * compared, but the number of paragraphs has to match exactly.
 */
import { convertLocalToUtc } from '@/model/dates';
import type { IropInfo } from '@/model/records';

import { getIropMessage } from './iropMessage';

const flight = { flightNumber: 'QB124', arrivalStationName: 'Halifax' };
/**
 * A local clock time, which the expected texts show unchanged as March 6 at 7:00am.
 */
const departureTime = convertLocalToUtc('2030-03-06T07:00');

test.each<[what: string, IropInfo, beginning: string[]]>([
  [
    'an advisory without a reason',
    { ...flight, kind: 'travelAdvisory', isBrevanJauntra: false },
    ['Flight Advisory', 'Should you wish to change your flight(s)'],
  ],
  [
    'a rebooking',
    {
      ...flight,
      kind: 'rebooked',
      departureTime,
      originalFlightNumber: 'QB120',
      originalDepartureTime: convertLocalToUtc('2030-03-05T20:30'),
      isIropDowngrade: false,
    },
    [
      'Your Brevan flight QB120 to Halifax on March 5 at 8:30pm has been cancelled.',
      'You’ve been rebooked on the next available flight, QB124 on March 6 at 7:00am.',
      'All passengers arriving to or departing from Toronto',
    ],
  ],
  [
    'a rebooking without its original departure',
    { ...flight, kind: 'rebooked', departureTime, isIropDowngrade: false },
    ['Flight change notification', 'You’ve been rebooked', 'All passengers'],
  ],
  [
    'a cancellation with a reason but no category',
    { ...flight, kind: 'cancelled', reason: 'Weather' },
    [
      'Flight QB124 to Halifax has been cancelled.',
      'Reason*: Weather',
      'We are in the process of rebooking you',
      '*This is the latest reason',
    ],
  ],
  [
    'a delay with only its new time',
    { ...flight, kind: 'delayed', departureTime },
    ['Flight QB124 to Halifax has been delayed.\nNEW departure time: 7:00am.'],
  ],
  [
    'a delay without any details',
    { ...flight, kind: 'delayed' },
    ['Flight QB124 to Halifax has been delayed.'],
  ],
])('the message about %s contains only what is known', (_what, info, beginning) => {
  // Uses the same fallback as the banner, so a message without a headline begins with its title.
  const { title, headline = title, paragraphs } = getIropMessage(info);
  // Joining the pieces makes a paragraph that is divided by a link count as one text.
  const texts = [headline, ...paragraphs.map(({ pieces }) => pieces.map(p => p.text).join(''))];
  // Each text is cut to the length of its expected beginning, for example to 20 characters for
  // "You’ve been rebooked". A surplus paragraph has no such length, so `slice` keeps it whole and
  // the comparison fails.
  expect(texts.map((text, index) => text.slice(0, beginning[index]?.length))).toEqual(beginning);
});
