import { BookingPaymentStatus } from '@/model/enumerations';
import type { Booking, BookingPayment } from '@/model/records';
import { sleep } from '@/model/utilities';
import { clock } from '@/platform/clock';
import type { MoneyRequest, SentMoney } from '@/platform/keychain';
import { networkState } from '@/platform/networkState';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import {
  moveMoney,
  MoneyRefused,
  readHeldBooking,
  readSavedBooking,
  saveHeldBooking,
} from '@/services/reservations';
import { forgetSentMoney, keepSentMoney, listSentMoney, travellerTokens } from '@/services/session';
import { reduxStore, tripsChanged } from '@/state';

import { noteSaved, noteSavedInOtherSession } from './savedBooking';

export type MoneyOutcome =
  /** All of it has moved, and the booking is saved. Without a booking it could not be read then. */
  | { kind: 'saved'; sent: SentMoney; booking?: Booking }
  /** Nobody knows yet, or the booking is not saved yet. Whoever asks again learns more. */
  | { kind: 'open'; isListed: boolean; failure?: unknown }
  /** No money has moved. */
  | { kind: 'unsent'; failure?: unknown }
  /** No money has moved, and others have saved the booking first: their changes win. */
  | { kind: 'overtaken' }
  /** The session that held the booking is over. Nobody knows what became of the money. */
  | { kind: 'lost' };

/** What has not arrived by then has never been sent. The airline may be at work on a card for a minute. */
const ARRIVAL_MS = 2 * 60_000;
/** The reservation system forgets a session that nobody has used for so long. Each question keeps it alive. */
const SESSION_MS = 20 * 60_000;

const underWay = new Map<string, Promise<MoneyOutcome>>();

/** Whoever comes meanwhile waits for the same outcome: two at once would send the same refund twice. */
function alone(recordLocator: string, work: () => Promise<MoneyOutcome>): Promise<MoneyOutcome> {
  const outcome = work()
    .then(finish(recordLocator))
    .finally(() => underWay.delete(recordLocator));
  underWay.set(recordLocator, outcome);
  return outcome;
}

const finish = (recordLocator: string) => async (outcome: MoneyOutcome) => {
  const record = await find(recordLocator);
  if (!record || outcome.kind === 'open') return outcome;
  if (outcome.kind === 'lost') {
    await keepSentMoney({ ...record, isLost: true });
    return outcome;
  }
  if (outcome.kind === 'saved') {
    if (isSentInThisSession(record)) noteSaved(outcome.booking);
    else noteSavedInOtherSession(recordLocator);
    reduxStore.dispatch(tripsChanged());
  }
  await forgetSentMoney(record);
  return outcome;
};

const find = async (recordLocator = '') =>
  (await listSentMoney()).find(record => record.recordLocator === recordLocator);

export interface MoneyToSend {
  /** In state, as it was just read. */
  booking: Booking;
  transfers: readonly (MoneyRequest | 'charge')[];
  /** With this the booking is saved. */
  commit: object;
  /** Sends the "charge". */
  charge?: () => Promise<unknown>;
}

/** Moves money for the booking in state and saves it. Only as part of a step of `withOwnBooking`, after a press. */
export async function sendMoney({ booking, charge, ...money }: MoneyToSend): Promise<MoneyOutcome> {
  const { recordLocator = '', passengers, payments } = booking;
  const token = await travellerTokens.get();
  const sending = alone(recordLocator, () =>
    complete(
      {
        recordLocator,
        lastName: passengers[0]?.name?.last,
        token,
        earlierKeys: payments.flatMap(({ paymentKey }) => paymentKey ?? []),
        transfers: [...money.transfers],
        commit: money.commit,
        arrived: 0,
        isInDoubt: false,
        sentAt: 0,
      },
      charge,
    ),
  );
  return endIfLost(recordLocator, await sending);
}

/**
 * Learns what became of the money that was sent for a booking, sends what is missing once a part of it has moved, and saves the
 * booking. Answers nothing when no money is on its way. Never fails.
 */
export async function moveMoneyOn(recordLocator = ''): Promise<MoneyOutcome | undefined> {
  const record = await find(recordLocator);
  return underWay.get(recordLocator) ?? (record && alone(recordLocator, () => follow(record)));
}

/** Longer, and whoever opens a booking or looks at their trips waits no more for the payment of another one. */
const PATIENCE_MS = 10_000;

/** The same for all bookings that are meant, as far as the airline answers within a moment. */
export async function moveAllMoneyOn(isMeant: (sent: SentMoney) => boolean = () => true) {
  const meant = (await listSentMoney()).filter(isMeant);
  if (meant.length === 0) return;
  const moving = Promise.all(meant.map(({ recordLocator }) => moveMoneyOn(recordLocator)));
  await Promise.race([moving, sleep(PATIENCE_MS)]);
}

/** Whether some is on its way even then. */
export async function isMoneyStillOnItsWay(
  isMeant: (sent: SentMoney) => boolean,
): Promise<boolean> {
  await moveAllMoneyOn(isMeant);
  return (await listSentMoney()).some(sent => !sent.isLost && isMeant(sent));
}

/** Then the booking in state has to stay there until it is saved with the money. */
export const isSentInThisSession = ({ token }: SentMoney): boolean =>
  travellerTokens.isStored(token);

/** The same for a press, which tells the traveller of it. */
export const askAboutMoney = async ({
  recordLocator,
}: Booking): Promise<MoneyOutcome | undefined> =>
  endIfLost(recordLocator, await moveMoneyOn(recordLocator));

/** The record of what is lost ends as soon as the traveller is told. */
async function endIfLost<Outcome>(recordLocator: string | undefined, outcome: Outcome) {
  const record = await find(recordLocator);
  if (record?.isLost) await forgetSentMoney(record);
  return outcome;
}

const now = () => clock.now().getTime();

async function follow(record: SentMoney): Promise<MoneyOutcome> {
  if (record.isLost) return { kind: 'lost' };
  const outcome = await resume(record);
  const isOver = now() - record.sentAt >= SESSION_MS && (await networkState.isOnline());
  return outcome.kind === 'open' && isOver ? { kind: 'lost' } : outcome;
}

async function resume(record: SentMoney): Promise<MoneyOutcome> {
  try {
    const held = await readHeldBooking(record.token);
    if (held?.recordLocator !== record.recordLocator) {
      const saved = await readSavedBooking(record.recordLocator, record.lastName);
      const isSaved = !!saved && countListed(record, saved) >= Math.max(record.arrived, 1);
      return isSaved ? { kind: 'saved', sent: record } : { kind: 'lost' };
    }

    const listed = countListed(record, held);
    const mayStillArrive = record.isInDoubt && now() - record.sentAt < ARRIVAL_MS;
    if (mayStillArrive && listed <= record.arrived) return stayOpen(record);
    const added = listAdded(record, held);
    const isDeclined = listed > 0 && listed === added.length && !added.some(hasMoved);
    const arrived = Math.max(record.arrived, listed);
    if (arrived === 0 || isDeclined) return { kind: 'unsent' };

    const sent = await keepSentMoney({ ...record, arrived, isInDoubt: false });
    if (arrived < sent.transfers.length) {
      // If others have saved the booking since, the airline may no longer owe the rest.
      const saving = await save(sent, {});
      if (saving !== 'saved') return conclude(sent, saving);
    }
    return await complete(sent);
  } catch (failure) {
    return stayOpen(record, failure);
  }
}

/** Sends what is missing, and saves the booking with all that has moved, also when the rest fails. */
async function complete(record: SentMoney, charge?: MoneyToSend['charge']): Promise<MoneyOutcome> {
  let sent = record;
  let failure: unknown;
  while (!failure && sent.arrived < sent.transfers.length) {
    ({ sent, failure } = await sendNext(sent, charge));
  }
  if (sent.arrived === 0) {
    return sent.isInDoubt ? stayOpen(sent, failure) : { kind: 'unsent', failure };
  }
  try {
    const saving = await save(sent, failure ? {} : sent.commit);
    return failure ? stayOpen(sent, failure) : await conclude(sent, saving);
  } catch (unsaved) {
    return stayOpen(sent, unsaved);
  }
}

async function sendNext(record: SentMoney, charge: MoneyToSend['charge']) {
  const transfer = record.transfers[record.arrived];
  const sent = await keepSentMoney({ ...record, isInDoubt: true, sentAt: now() });
  let failure: unknown;
  try {
    if (transfer === 'charge') await charge?.();
    else if (transfer) await moveMoney(sent.token, transfer);
  } catch (error) {
    failure = error;
    // It may have been done all the same.
    const held = await readIfPossible(sent);
    if (held && countListed(sent, held) > sent.arrived) failure = undefined;
  }
  const isInDoubt = !!failure && !(failure instanceof MoneyRefused);
  const arrived = sent.arrived + (failure ? 0 : 1);
  return { sent: await keepSentMoney({ ...sent, arrived, isInDoubt }), failure };
}

type Saving = Awaited<ReturnType<typeof save>>;

const conclude = async (sent: SentMoney, saving: Saving): Promise<MoneyOutcome> =>
  saving === 'lost' || saving === 'overtaken'
    ? { kind: saving }
    : { kind: 'saved', sent, booking: await readIfPossible(sent) };

const readIfPossible = ({ token }: SentMoney): Promise<Booking | undefined> =>
  readHeldBooking(token).catch(() => undefined);

function stayOpen({ arrived }: SentMoney, failure?: unknown): MoneyOutcome {
  if (failure) report(failure);
  return { kind: 'open', isListed: arrived > 0, failure };
}

const ATTEMPTS = 2;

/**
 * When others have saved the booking since, it is saved over their changes only if money would be lost otherwise. Vouchers that
 * were given back are whole again either way.
 */
async function save(
  sent: SentMoney,
  commit: object,
): Promise<'saved' | 'elsewhere' | 'overtaken' | 'lost'> {
  for (let attempt = 1; ; attempt++) {
    try {
      if ((await saveHeldBooking(sent.token, commit)) === 'saved') return 'saved';
      const held = await readHeldBooking(sent.token);
      if (!held || countListed(sent, held) < sent.arrived) return 'lost';
      const moved = listAdded(sent, held).filter(hasMoved);
      if (moved.length === 0) return 'overtaken';
      // The answer to an earlier attempt may have been lost.
      const saved = await readSavedBooking(sent.recordLocator, sent.lastName);
      const savedKeys = saved?.payments.map(({ paymentKey }) => paymentKey) ?? [];
      if (!moved.every(({ paymentKey }) => savedKeys.includes(paymentKey))) {
        await saveHeldBooking(sent.token, commit, { overOthers: true });
      }
      return 'elsewhere';
    } catch (failure) {
      if (attempt === ATTEMPTS) throw failure;
      report(failure);
    }
  }
}

const listAdded = ({ earlierKeys }: SentMoney, { payments }: Booking): BookingPayment[] =>
  payments.filter(({ paymentKey = '' }) => !earlierKeys.includes(paymentKey));

/** Payments and refunds, and vouchers that were given back, which are no longer listed. */
const countListed = (sent: SentMoney, booking: Booking): number =>
  listAdded(sent, booking).length +
  sent.earlierKeys.filter(key => !booking.payments.some(({ paymentKey }) => paymentKey === key))
    .length;

const hasMoved = ({ status }: BookingPayment): boolean => status !== BookingPaymentStatus.Declined;

/** What the airline answers names a card's fields, but never what stands in them. */
const report = (failure: unknown) =>
  logger.log(convertErrorToLoggerEvent('moneyOnItsWay', failure));
