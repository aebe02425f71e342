import type { Booking } from '@/model/records';
import { createQueue } from '@/platform/queue';
import {
  getHttpStatus,
  getRestErrorMessage,
  type RequestFailure,
  throwRestError,
  TOKEN_TIMED_OUT,
} from '@/services/request';
import { bookingEndpoints, type BookingRetrieval } from '@/services/reservations';

import { read } from '../common/requests';

/** What was changed and not saved is gone: another booking was opened meanwhile, or the same one anew. */
export class UnsavedChangesLost extends Error {
  override name = 'UnsavedChangesLost';

  constructor(
    /** As it is in state now. The flow may make its changes anew from here. */
    readonly booking: Booking,
  ) {
    super('The booking in state is no longer as the traveller left it');
  }
}

/** The airline has answered, and has no such booking. */
export class BookingRefused extends Error {
  override name = 'BookingRefused';
}

/**
 * Does a step of a flow that changes, prices, pays or saves the booking in state, if that is still as the flow left it.
 * A notice pressed on the way may have put another booking there, or the same one without its unsaved changes: then
 * nothing is done, and it fails with `UnsavedChangesLost`. Where nothing was lost, it puts things right by itself.
 *
 * `own` is the booking as the flow last read it from the state. What must not be torn apart is one step, above all a
 * payment and its commit: nobody else gets at the booking until the step ends. So it must not retrieve one itself, or
 * contain another step.
 */
export async function withOwnBooking<Result>(
  own: Booking,
  step: () => Promise<Result>,
): Promise<Result> {
  return inTurn(async () => {
    const inState = await putInState(own);
    if (describeContents(inState) !== describeContents(own)) throw new UnsavedChangesLost(inState);
    return step();
  });
}

async function putInState({ recordLocator = '', passengers }: Booking): Promise<Booking> {
  const inState = await read(bookingEndpoints.getBooking, undefined, throwBookingError).catch(
    ignoreRefusal,
  );
  if (inState && (inState.recordLocator ?? '') === recordLocator) return inState;
  const { first, last } = passengers[0]?.name ?? {};
  return retrieve({ recordLocator, firstName: first, lastName: last });
}

/** What a flow can add, take away or change. Live facts, such as who has boarded, are no part of it. */
function describeContents(booking: Booking): string {
  const { recordLocator, breakdown, contacts, journeys, passengers } = booking;
  const people = passengers.map(passenger => [
    passenger.passengerKey,
    passenger.name,
    passenger.customerNumber,
    passenger.info,
    passenger.infant,
    passenger.addresses,
    passenger.travelDocuments,
  ]);
  const flights = journeys.map(({ journeyKey, segments }) => [
    journeyKey,
    segments.flatMap(({ passengerSegment }) =>
      passengerSegment.map(({ seats, ssrs }) => [
        seats.map(({ unitDesignator }) => unitDesignator),
        ssrs.map(({ ssrCode, count }) => [ssrCode, count]),
      ]),
    ),
  ]);
  return JSON.stringify([recordLocator, breakdown?.balanceDue, contacts, people, flights]);
}

/** Puts a booking in state as it was last saved, once no step is at work on the one that is there. */
export const loadIntoState = (retrieval: BookingRetrieval): Promise<Booking> =>
  inTurn(() => retrieve(retrieval));

const queue = createQueue();

/** Who waits longer than any step takes is waiting for itself. */
const PATIENCE_MS = 60_000;

function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
  return new Promise((resolve, reject) => {
    let hasGivenUp = false;
    const patience = setTimeout(() => {
      hasGivenUp = true;
      reject(new Error('The booking in state is in use'));
    }, PATIENCE_MS);

    void queue(async () => {
      clearTimeout(patience);
      if (!hasGivenUp) await job().then(resolve, reject);
    });
  });
}

const retrieve = (retrieval: BookingRetrieval) =>
  read(bookingEndpoints.getBookingRetrieve, retrieval, throwBookingError);

function throwBookingError(failure: RequestFailure | Error): never {
  const status = getHttpStatus(failure);
  const isRefused = status !== undefined && status < 500 && status !== TOKEN_TIMED_OUT;
  if (isRefused) throw new BookingRefused(getRestErrorMessage(failure));
  throwRestError(failure);
}

function ignoreRefusal(error: unknown): undefined {
  if (!(error instanceof BookingRefused)) throw error;
}
