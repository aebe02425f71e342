/*
 * Issues boarding passes for the two kinds of phone wallet. Both endpoints get the same JSON text
 * from `serializePass`, which finds the booking, the segment and the passenger in turn and refuses
 * if one is missing. For Google, the text is packed into the link that is returned, while for
 * Apple it is the body of the answer.
 */
import { z } from 'zod';

import { getPassengerSegment, requireFound } from '../airline/find';
import { getFlight, getFlightKey } from '../airline/schedule';
import { type Call, type Endpoint, endpoint, json, parseBody } from '../http/call';
import { InvalidRequest } from '../refusals';
import { withClient } from './access';

/**
 * The pattern for the flight number accepts ' 102' and '1023' but rejects '102', so that a client
 * that forgets the blank is noticed.
 */
const passRequest = z.strictObject({
  flight: z.strictObject({
    arrivalStation: z.string(),
    carrierCode: z.string(),
    departureDate: z.iso.datetime({ local: true }),
    departureStation: z.string(),
    flightNumber: z.string().regex(/^(?!\d{3}$) ?\d+$/, 'A blank stands before three digits'),
  }),
  passenger: z.strictObject({
    firstname: z.string(),
    lastname: z.string(),
    middleName: z.string(),
    suffix: z.string(),
    title: z.string(),
  }),
  recordlocator: z.string(),
});

export const wallet: Endpoint[] = withClient('identity', [
  endpoint('POST', 'v1/passes/boardingpasses/google', call => {
    // The pass becomes part of a path. Plain base64 could contain a slash or a plus sign, which
    // base64url avoids.
    const pass = Buffer.from(serializePass(call)).toString('base64url');
    return json(`http://${call.headers.host}/savedPass/${pass}`);
  }),

  // An iPhone only accepts passes that are signed by the airline. This one is not signed.
  endpoint('POST', 'v1/passes/boardingpasses/apple', call => ({
    contentType: 'application/vnd.apple.pkpass',
    body: serializePass(call),
  })),
]);

/** Refuses if the passenger is not checked in for the flight. For a lap infant, the adult must be checked in. */
function serializePass(call: Call<never>): string {
  const { flight: wanted, passenger, recordlocator } = parseBody(call, passRequest);
  const { firstname, lastname } = passenger;
  const { journeys, passengers } = requireFound(call.world.bookings.get(recordlocator), 'Booking');
  // The blank is needed in the request but not in the key: 'QB' and ' 102' give 'QB102'.
  const flightKey = getFlightKey(
    wanted.carrierCode + wanted.flightNumber.trim(),
    wanted.departureDate.slice(0, 10),
  );
  const segment = requireFound(
    journeys.flatMap(({ segments }) => segments).find(it => it.flightKey === flightKey),
    'Segment',
  );
  // A passenger who is not checked in adds nothing, which drops the infant too. An infant's pass
  // copies the adult's segment data, including the boarding sequence, but replaces the name and
  // has no seat.
  const passes = passengers.flatMap(({ passengerKey, name, infant }) => {
    const holder = getPassengerSegment(segment, passengerKey);
    const ofInfant = infant ? [{ ...holder, name: infant.name, seat: null }] : [];
    return holder.liftStatus === 'CheckedIn' ? [{ ...holder, name }, ...ofInfant] : [];
  });
  // Names must match exactly, including upper and lower case.
  const { seat, boardingSequence } = requireFound(
    passes.find(({ name }) => name.first === firstname && name.last === lastname),
    'BoardingPass',
  );
  const flight = getFlight(call.world.schedule, flightKey);
  const { origin, destination } = flight;
  // The key is built from flight number and date alone, so the stations still have to be compared
  // with the flight.
  if (wanted.departureStation !== origin || wanted.arrivalStation !== destination) {
    throw new InvalidRequest(400, `This flight leads from ${origin} to ${destination}.`);
  }
  // For a passenger without a seat, `seat` is undefined, and `JSON.stringify` omits the field.
  return JSON.stringify({
    recordLocator: recordlocator,
    passenger: `${firstname} ${lastname}`,
    flight: flight.carrierCode + flight.number,
    from: origin,
    to: destination,
    departure: flight.departure,
    gate: flight.departureGate,
    seat: seat?.designator,
    boardingSequence,
  });
}
