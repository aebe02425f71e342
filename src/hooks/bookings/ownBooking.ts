import { Cache, type Load } from '@/cache';
import type { RoleCode } from '@/model/enumerations';
import { ToldError } from '@/model/errors';
import type { Booking } from '@/model/records';
import type { SentMoney } from '@/platform/keychain';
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
import { listSentMoney, travellerTokens } from '@/services/session';
import { reduxStore, setToken } from '@/state';

import { renewRole, setRoleAsync } from '../businessRules/roles';
import { change, read } from '../common/requests';
import { moveAllMoneyOn } from './moneyOnItsWay';
import { describeContents, hasSameFlights } from './ownBookingContents';
import {
  getSavedBooking,
  hasUnsavedContents,
  isAnyBookingKnown,
  isInStateOvertaken,
  noteSaved,
} from './savedBooking';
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

/** Money is on its way for the booking. Whatever changed it now would be undone when the payment is saved. */
export class PaymentPending extends ToldError {
  override name = 'PaymentPending';

  constructor() {
    super({
      title: 'paymentDetails.modal.pending.title',
      message: 'paymentDetails.modal.pending.body',
    });
  }
}

/**
 * The airline finds no booking under the last name that the phone knows. Perhaps it is gone, perhaps only the name was
 * corrected: nobody knows, so what is stored stays.
 */
export class BookingNotFound extends ToldError {
  override name = 'BookingNotFound';

  constructor() {
    super({
      title: 'myTrips.retrieveBooking.modal.noBookingFoundTitle',
      message: 'myTrips.bookingNotFound.message',
    });
  }
}

/** The airline has answered, and has no booking in state, or does not save it as it is. */
export class BookingRefused extends Error {
  override name = 'BookingRefused';
}

/**
 * Does a step of a flow that changes, prices, pays or saves the booking in state. `own` is that booking as the flow last
 * read it. The step begins with it in state, gets it as it was just read, and acts in the given role, or else in the one that
 * was set last. If the booking is no longer the same, the step is not done, and `UnsavedChangesLost` is thrown.
 *
 * Until the step has ended, all other steps and retrievals wait. So a payment and its commit belong in one step, and a
 * step must neither contain another one nor retrieve a booking.
 */
export async function withOwnBooking<Result>(
  own: Booking,
  step: (inState: Booking) => Promise<Result>,
  roleCode?: RoleCode,
): Promise<Result> {
  return inTurn(async () => {
    const isOwn = ({ recordLocator }: SentMoney) => recordLocator === own.recordLocator;
    if (await isMoneyLeft(isOwn)) throw new PaymentPending();
    const inState = await putInState(own, roleCode);
    if (describeContents(inState) !== describeContents(own)) throw new UnsavedChangesLost(inState);
    return step(inState);
  });
}

async function putInState(own: Booking, roleCode?: RoleCode): Promise<Booking> {
  const [inState] = await Promise.all([
    readInState().catch(ignoreRefusal),
    roleCode === undefined ? undefined : setRoleAsync(roleCode),
  ]);
  const isOwn =
    inState &&
    !isInStateOvertaken() &&
    (inState.recordLocator ?? '') === (own.recordLocator ?? '') &&
    // Flights that were changed, and not confirmed, must not be saved with the next seat.
    hasSameFlights(inState, own);
  const booking = isOwn ? inState : await retrieve(nameBooking(own));
  // The token may be a new one: the former has timed out, or holds money on its way.
  await renewRole();
  return booking;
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

export const DEFAULT_COMMIT: BookingCommit = {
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

/** Whether the next retrieval drops something that was changed and not saved. Fails when the airline does not answer. */
export async function hasChangesInState(): Promise<boolean> {
  if (!isAnyBookingKnown()) return false;
  return inTurn(async () => {
    // What money was sent for is not dropped.
    if (await isMoneyLeft(isInState)) return false;
    const inState = await readInState().catch(ignoreRefusal);
    return !!inState && hasUnsavedContents(inState);
  });
}

/**
 * Part of a step that is about to move money. If somebody else has saved the booking meanwhile, it throws as a refused
 * commit does: after the payment or refund, the commit would go before their changes.
 */
export async function requireNotSavedElsewhere(inState: Booking): Promise<void> {
  const saved = getSavedBooking(inState.recordLocator);
  if (!saved || !(await isSavedElsewhere(saved))) return;
  const now = await retrieve(nameBooking(saved));
  if (describeContents(now) !== describeContents(inState)) throw new UnsavedChangesLost(now);
}

async function saveChanges(update: BookingCommitRequest): Promise<void> {
  try {
    await change(bookingEndpoints.putBooking, update, throwCommitError);
  } catch (error) {
    if (!(error instanceof SavedElsewhere)) throw error;
    await giveWay(await readInState());
  }
}

/** Part of a step, once others have saved the booking: it is put in state as they have left it. */
export async function giveWay(inState: Booking): Promise<never> {
  const now = await retrieve(nameBooking(inState)).catch((failure: unknown) => {
    throw failure instanceof BookingNotFound ? failure : new SavedElsewhere();
  });
  throw new UnsavedChangesLost(now);
}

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

/** Puts a booking in state as it was last saved, once no step is at work on the one that is there. Only then is it named. */
export function loadIntoState(
  name: () => BookingRetrieval | Promise<BookingRetrieval>,
): Promise<LoadedBooking> {
  return inTurnOfTraveller(async () => {
    const load = Cache.beginLoad();
    return { load, booking: await retrieve(await name()) };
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
    const isIdle = !inState || (isReplaceable(inState) && !hasUnsavedContents(inState));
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

/** Whether some of the money that is on its way is still so after a moment, though the airline was asked. */
async function isMoneyLeft(isMeant: (sent: SentMoney) => boolean): Promise<boolean> {
  await moveAllMoneyOn(isMeant);
  return (await listSentMoney()).some(sent => !sent.isLost && isMeant(sent));
}

const isInState = ({ token }: SentMoney): boolean => travellerTokens.isStored(token);

/** Only in turn: it drops what is not saved. Money on its way stays in the session that holds it, and the app takes a new one. */
async function retrieve(retrieval: BookingRetrieval): Promise<Booking> {
  const isWanted = ({ recordLocator }: SentMoney) => recordLocator === retrieval.recordLocator;
  await isMoneyLeft(sent => isInState(sent) || isWanted(sent));
  if ((await listSentMoney()).some(isInState)) await reduxStore.dispatch(setToken(undefined));
  const retrieving = read(bookingEndpoints.getBookingRetrieve, retrieval, throwRetrievalError);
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

function throwRetrievalError(failure: RequestFailure | Error): never {
  if (isBookingRefusal(failure)) throw new BookingNotFound();
  throwRestError(failure);
}

function ignoreRefusal(error: unknown): undefined {
  if (!(error instanceof BookingRefused)) throw error;
}
