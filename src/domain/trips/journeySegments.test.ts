import { FlightDirection } from '@/model/enumerations';

import { makeBooking, makeJourney, makeSegment } from '../../../tests/support/bookings';
import { makeBusinessRules } from '../../../tests/support/businessRules';
import { getBusinessRule } from './journeySegments';

const { Inbound, Outbound } = FlightDirection;

test.each([
  ['all', [Outbound, Inbound, Inbound], [0, 1, 2]],
  ['those to come, after one that was flown', [Inbound, Inbound], [-1, 0, 1]],
  ['the last, after two that were flown', [Inbound], [-1, -1, 0]],
  ['the first', [Outbound], [0, -1, -1]],
])('when the airline has rules for %s, each journey goes by its own', (_which, listed, places) => {
  const rules = makeBusinessRules(listed.map(inboundOutbound => ({ inboundOutbound })));
  const journeys = ['out', 'on', 'home'].map(journeyKey =>
    makeJourney({ journeyKey, segments: [makeSegment()] }),
  );
  const booking = makeBooking({ journeys });
  const found = journeys.map(journey => getBusinessRule(booking, journey, rules));
  expect(found.map(rule => rules.result.accessRules.journeys.indexOf(rule!))).toEqual(places);
});
