import { clock } from '@/platform/clock';
import { type SentMoney, sentMoney } from '@/platform/keychain';
import { createListeners } from '@/platform/listeners';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';

/** One for each booking. The keychain has them too, for the next launch. */
let records: readonly SentMoney[] = [];
let loading: Promise<void> | undefined;

export const sentMoneyChanges = createListeners<void>();

const MONTH_MS = 30 * 86_400_000;

/**
 * What was lost waits until the traveller has read of it, but no longer than a month. A keychain that cannot be read is asked
 * again next time.
 */
function load(): Promise<void> {
  loading ??= sentMoney.read().then(
    kept => {
      const monthAgo = clock.now().getTime() - MONTH_MS;
      const recent = (kept ?? []).filter(({ sentAt }) => sentAt > monthAgo);
      know([...recent.filter(({ recordLocator }) => !has(recordLocator)), ...records]);
    },
    (failure: unknown) => {
      loading = undefined;
      report(failure);
    },
  );
  return loading;
}

function know(all: readonly SentMoney[]) {
  records = all;
  sentMoneyChanges.tell();
}

const has = (recordLocator: string) => records.some(it => it.recordLocator === recordLocator);

export async function listSentMoney(): Promise<readonly SentMoney[]> {
  await load();
  return records;
}

/** In the place of what was known of the same booking before. */
export async function keepSentMoney(record: SentMoney): Promise<SentMoney> {
  await replace(record.recordLocator, [record]);
  return record;
}

export const forgetSentMoney = ({ recordLocator }: SentMoney): Promise<void> =>
  replace(recordLocator, []);

async function replace(recordLocator: string, by: SentMoney[]): Promise<void> {
  await load();
  know([...records.filter(it => it.recordLocator !== recordLocator), ...by]);
  // The running app knows it all the same.
  await (records.length > 0 ? sentMoney.write([...records]) : sentMoney.clear()).catch(report);
}

/** Whether money was sent for the booking that may still be saved with it. */
export const isMoneyOnItsWay = ({ recordLocator = '' }: { recordLocator?: string }): boolean =>
  records.some(it => it.recordLocator === recordLocator && !it.isLost);

/** Whether nothing is left to do about it but to tell the traveller. */
export const isMoneyLost = ({ recordLocator }: { recordLocator?: string }): boolean =>
  records.some(it => it.recordLocator === recordLocator && it.isLost);

const report = (failure: unknown) => logger.log(convertErrorToLoggerEvent('sentMoney', failure));
