import { FlightDirection } from '@/model/enumerations';

import { makeBooking, makeJourney, makeSegment } from '../../../tests/support/bookings';
import { makeBusinessRules } from '../../../tests/support/businessRules';
import { getBusinessRule } from './journeySegments';

const { Inbound, Outbound } = FlightDirection;

test.each([
  ['all journeys', [Outbound, Inbound, Inbound], [0, 1, 2]],
  ['the remaining journeys, after one was flown', [Inbound, Inbound], [-1, 0, 1]],
  ['the last journey, after two were flown', [Inbound], [-1, -1, 0]],
  ['the first journey', [Outbound], [0, -1, -1]],
])('when the airline has rules for %s, each journey gets its own', (_which, listed, places) => {
  const rules = makeBusinessRules(listed.map(inboundOutbound => ({ inboundOutbound })));
  const journeys = ['out', 'on', 'home'].map(journeyKey =>
    makeJourney({ journeyKey, segments: [makeSegment()] }),
  );
  const booking = makeBooking({ journeys });
  const found = journeys.map(journey => getBusinessRule(booking, journey, rules));
  expect(found.map(rule => rules.result.accessRules.journeys.indexOf(rule!))).toEqual(places);
});
