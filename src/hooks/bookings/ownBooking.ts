import type { Booking } from '@/model';
import { createQueue } from '@/platform/queue';
import {
  bookingEndpoints,
  type BookingRetrieval,
  getHttpStatus,
  getRestErrorMessage,
  type RequestFailure,
  throwRestError,
  TOKEN_TIMED_OUT,
} from '@/services';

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

const inTurn = createQueue();

/** The record locator of the booking that a step is at work on. */
let bookingAtWork: string | undefined;

/**
 * Does a step of a flow that changes, prices, pays or saves the booking in state, if that is the flow's own: a notice
 * that the traveller pressed on the way may have put another one there. Otherwise nothing is done, and it fails with
 * `UnsavedChangesLost`.
 *
 * `own` is the booking as the flow last read it from the state. A payment and its commit are one step. Until the step
 * ends, no other booking can come between; so it must not retrieve one itself.
 */
export async function withOwnBooking<Result>(
  own: Booking,
  step: () => Promise<Result>,
): Promise<Result> {
  const isPartOfStep = bookingAtWork !== undefined && bookingAtWork === own.recordLocator;
  if (isPartOfStep) return step();

  return inTurn(async () => {
    const inState = await putInState(own);
    if (describeContents(inState) !== describeContents(own)) throw new UnsavedChangesLost(inState);
    bookingAtWork = own.recordLocator;
    try {
      return await step();
    } finally {
      bookingAtWork = undefined;
    }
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
function describeContents({ recordLocator, breakdown, journeys }: Booking): string {
  const contents = journeys.map(({ journeyKey, segments }) => [
    journeyKey,
    segments.flatMap(({ passengerSegment }) =>
      passengerSegment.map(({ seats, ssrs }) => [
        seats.map(({ unitDesignator }) => unitDesignator),
        ssrs.map(({ ssrCode, count }) => [ssrCode, count]),
      ]),
    ),
  ]);
  return JSON.stringify([recordLocator, breakdown?.balanceDue, contents]);
}

/** Puts a booking in state, as it was last saved, once no step is at work on the one that is there. */
export async function loadIntoState(retrieval: BookingRetrieval): Promise<Booking> {
  if (retrieval.recordLocator === bookingAtWork) {
    throw new Error('This booking is being changed. Retrieve it after that step');
  }
  return inTurn(() => retrieve(retrieval));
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
