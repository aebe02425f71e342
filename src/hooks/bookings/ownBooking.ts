import { Cache, type Load } from '@/cache';
import { leaveOutUnpaidFees } from '@/model/cart';
import { BookingPaymentStatus } from '@/model/enumerations';
import { isBalanceDue } from '@/model/questions';
import type { Booking } from '@/model/records';
import { createQueue } from '@/platform/queue';
import {
  getRestErrorMessage,
  isBookingRefusal,
  isRefusedWith,
  noteChange,
  type RequestFailure,
  throwRestError,
} from '@/services/request';
import {
  type BookingCommit,
  type BookingCommitRequest,
  bookingEndpoints,
  type BookingRetrieval,
} from '@/services/reservations';
import { travellerTokens } from '@/services/session';

import { renewRole } from '../businessRules/roles';
import { change, read } from '../common/requests';
import { describeContents, isSameButForMoney, listPayments } from './ownBookingContents';
import { isSavedElsewhere } from './savedElsewhere';

/**
 * The booking in state is no longer as the flow left it: the traveller has opened another one, or the same one anew,
 * somebody else has saved it, or it holds a payment whose answer never came. Or the airline has cancelled one of its flights,
 * and its changes are to be made on better terms.
 */
export class UnsavedChangesLost extends Error {
  override name = 'UnsavedChangesLost';

  constructor(
    /** As it is in state now. The flow may make its changes anew from here. */
    readonly booking: Booking,
  ) {
    super('The booking in state is no longer as the traveller left it');
  }
}

/** The airline has answered, and has no such booking, or does not save it as it is. */
export class BookingRefused extends Error {
  override name = 'BookingRefused';
}

/**
 * Does a step of a flow that changes, prices, pays or saves the booking in state. `own` is that booking as the flow last
 * read it. The step begins with it in state, and in the role that was set last. If it is no longer the same, the step is
 * not done, and `UnsavedChangesLost` is thrown.
 *
 * Until the step has ended, all other steps and retrievals wait. So a payment and its commit belong in one step, and a
 * step must neither contain another one nor retrieve a booking.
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

async function putInState(own: Booking): Promise<Booking> {
  const inState = await readInState().catch(ignoreRefusal);
  // If the token had timed out, this reading has brought a new one.
  await renewRole();
  const isOwn = inState && (inState.recordLocator ?? '') === (own.recordLocator ?? '');
  return isOwn ? inState : retrieve(nameBooking(own));
}

/** For a read about a booking that has to be in state, whatever has become of it meanwhile. */
export const withBookingInState = <Result>(
  own: Booking,
  read: () => Promise<Result>,
): Promise<Result> =>
  inTurn(async () => {
    await putInState(own);
    return read();
  });

/** The booking in state with its unsaved changes, unless it is no longer the named one. */
export function readOwnBooking(recordLocator: string): Promise<Booking | undefined> {
  return inTurn(async () => {
    const inState = await readInState().catch(ignoreRefusal);
    return inState?.recordLocator === recordLocator ? inState : undefined;
  });
}

const DEFAULT_COMMIT: BookingCommit = {
  receivedBy: '',
  restrictionOverride: false,
  notifyContacts: false,
  comments: [],
  contactTypesToNotify: [],
};

/**
 * Saves the booking in state, as part of a step; without a record locator it is a new one. Resolves to the booking as it
 * is then, or to nothing if it was saved but cannot be read.
 */
export async function commitBooking(
  recordLocator?: string,
  newBooking = DEFAULT_COMMIT,
  update: BookingCommitRequest = {
    params: { allowConcurrentChanges: false },
    body: DEFAULT_COMMIT,
  },
): Promise<Booking | undefined> {
  await (recordLocator ? saveChanges(update) : change(bookingEndpoints.postBooking, newBooking));
  const booking = await readInState().catch(() => undefined);
  noteSaved(booking);
  return booking;
}

/** The one in state as it was when it was last retrieved or saved. Nobody knows it when it could not be read then. */
let savedBooking: Booking | undefined;
let savedPayments: ReturnType<typeof listPayments> = [];
/** The last one that had no debts, or else the saved one without them. */
let settledBooking: Booking | undefined;

function noteSaved(booking: Booking | undefined): void {
  savedBooking = booking;
  if (!booking) return;
  savedPayments = listPayments(booking);
  if (!isBalanceDue(booking)) {
    settledBooking = booking;
  } else if (!settledBooking || !isPaidAlike(booking, settledBooking)) {
    // What has been added since the last one without debts may be paid by now.
    settledBooking = leaveOutUnpaidFees(booking);
  }
}

function isPaidAlike(one: Booking, other: Booking): boolean {
  const listReceived = ({ recordLocator, payments }: Booking) => [
    recordLocator,
    payments
      .filter(({ status }) => status === BookingPaymentStatus.Approved)
      .map(({ paymentKey }) => paymentKey),
  ];
  return JSON.stringify(listReceived(one)) === JSON.stringify(listReceived(other));
}

export const getSavedBooking = (recordLocator: string | undefined): Booking | undefined =>
  savedBooking?.recordLocator === recordLocator ? savedBooking : undefined;

/** Whether all that was added or changed is saved, be it paid or not. */
export function isSavedBooking(booking: Booking): boolean {
  const saved = getSavedBooking(booking.recordLocator);
  return !saved || isSameButForMoney(saved, booking);
}

/** What the booking has beyond this is unpaid, be it saved or not. */
export const getSettledBooking = (recordLocator: string | undefined): Booking | undefined =>
  settledBooking?.recordLocator === recordLocator ? settledBooking : undefined;

/** Whether the next retrieval drops something that was changed and not saved. Fails when the airline does not answer. */
export async function hasChangesInState(): Promise<boolean> {
  if (!savedBooking) return false;
  return inTurn(async () => {
    const inState = await readInState().catch(ignoreRefusal);
    return !!inState && hasChanges(inState);
  });
}

function hasChanges(inState: Booking): boolean {
  const saved = getSavedBooking(inState.recordLocator);
  return !!saved && describeContents(inState) !== describeContents(saved);
}

/**
 * Part of a step that is about to move money. If somebody else has saved the booking meanwhile, it throws as a refused
 * commit does: after the payment or refund, the commit would go before their changes.
 */
export async function requireNotSavedElsewhere(inState: Booking): Promise<void> {
  const saved = getSavedBooking(inState.recordLocator);
  if (!saved || hasNewPayment(inState) || !(await isSavedElsewhere(saved))) return;
  const now = await retrieve(nameBooking(saved));
  if (describeContents(now) !== describeContents(inState)) throw new UnsavedChangesLost(now);
}

/** When somebody else has saved the booking meanwhile, their changes win, unless money would be lost with ours. */
async function saveChanges(update: BookingCommitRequest): Promise<void> {
  try {
    await change(bookingEndpoints.putBooking, update, throwCommitError);
  } catch (error) {
    if (!(error instanceof SavedElsewhere)) throw error;
    const inState = await readInState();
    if (!hasNewPayment(inState)) {
      const now = await retrieve(nameBooking(inState)).catch(() => {
        throw error;
      });
      throw new UnsavedChangesLost(now);
    }
    const params = { ...update.params, allowConcurrentChanges: true };
    await change(bookingEndpoints.putBooking, { ...update, params });
  }
}

const hasNewPayment = (inState: Booking): boolean =>
  listPayments(inState).some(payment => !savedPayments.includes(payment));

/**
 * The airline refuses a commit because somebody else has saved the booking since it was put in state. When theirs cannot be
 * read, nobody knows which of the two is there now: another commit could save nothing, and seem to save the changes.
 */
export class SavedElsewhere extends Error {}

const SAVED_ELSEWHERE = 409;

function throwCommitError(failure: RequestFailure | Error): never {
  if (isRefusedWith([SAVED_ELSEWHERE], failure)) throw new SavedElsewhere();
  throwBookingError(failure);
}

export interface LoadedBooking {
  booking: Booking;
  /** With this it is stored. */
  load: Load;
}

/** Puts a booking in state as it was last saved, once no step is at work on the one that is there. */
export function loadIntoState(retrieval: BookingRetrieval): Promise<LoadedBooking> {
  return inTurnOfTraveller(async () => {
    const load = Cache.beginLoad();
    return { load, booking: await retrieve(retrieval) };
  });
}

/**
 * For work behind the traveller's back: puts a booking in state as it was last saved, if that takes the place of none or of
 * a `replaceable` one without changes. Otherwise the traveller may be busy with it, and nothing is done.
 */
export function loadIfIdle(
  wanted: Booking,
  replaceable: readonly Booking[],
): Promise<Booking | undefined> {
  return inTurnOfTraveller(async () => {
    const inState = await readInState().catch(ignoreRefusal);
    const isReplaceable = ({ recordLocator }: Booking) =>
      replaceable.some(booking => booking.recordLocator === recordLocator) &&
      getSavedBooking(recordLocator) !== undefined; // or else nobody knows what has changed
    const isIdle = !inState || (isReplaceable(inState) && !hasChanges(inState));
    return isIdle ? retrieve(nameBooking(wanted)) : undefined;
  });
}

const queue = createQueue();

/** A step that starts another one inside would wait for it for ever: after this time the inner one fails. */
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

/** Otherwise a booking of whoever has signed out would stay with the one who uses the phone next. */
function inTurnOfTraveller<Result>(job: () => Promise<Result>): Promise<Result> {
  const traveller = travellerTokens.countTravellers();
  return inTurn(async () => {
    if (travellerTokens.countTravellers() !== traveller) {
      throw new Error('Whoever asked for the booking has signed in or out');
    }
    return job();
  });
}

/** Only in turn: it drops what is not saved. */
async function retrieve(retrieval: BookingRetrieval): Promise<Booking> {
  const retrieving = read(bookingEndpoints.getBookingRetrieve, retrieval, throwBookingError);
  // It is a read, but afterwards another booking is in state.
  const booking = await retrieving.finally(noteChange);
  noteSaved(booking);
  return booking;
}

const readInState = () => read(bookingEndpoints.getBooking, undefined, throwBookingError);

/** The last name finds it. The first name may have been changed, and not saved. */
function nameBooking({ recordLocator = '', passengers }: Booking): BookingRetrieval {
  return { recordLocator, lastName: passengers[0]?.name?.last };
}

function throwBookingError(failure: RequestFailure | Error): never {
  if (isBookingRefusal(failure)) throw new BookingRefused(getRestErrorMessage(failure));
  throwRestError(failure);
}

function ignoreRefusal(error: unknown): undefined {
  if (!(error instanceof BookingRefused)) throw error;
}
