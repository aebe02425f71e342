import { clock } from '@/platform/clock';
import { type SentMoney, sentMoney } from '@/platform/keychain';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';

/** One for each booking. The keychain has them too, for the next launch. */
let records: readonly SentMoney[] = [];
let loading: Promise<void> | undefined;

const DAY_MS = 86_400_000;

/**
 * What was lost waits for a press that tells the traveller, but no longer than a day. A keychain that cannot be read is asked
 * again next time.
 */
function load(): Promise<void> {
  loading ??= sentMoney.read().then(
    kept => {
      const yesterday = clock.now().getTime() - DAY_MS;
      const recent = (kept ?? []).filter(({ sentAt }) => sentAt > yesterday);
      records = [...recent.filter(({ recordLocator }) => !has(recordLocator)), ...records];
    },
    (failure: unknown) => {
      loading = undefined;
      report(failure);
    },
  );
  return loading;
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
  records = [...records.filter(it => it.recordLocator !== recordLocator), ...by];
  // The running app knows it all the same.
  await (records.length > 0 ? sentMoney.write([...records]) : sentMoney.clear()).catch(report);
}

/** Whether money was sent for the booking that may still be saved with it. */
export const isMoneyOnItsWay = ({ recordLocator = '' }: { recordLocator?: string }): boolean =>
  records.some(it => it.recordLocator === recordLocator && !it.isLost);

const report = (failure: unknown) => logger.log(convertErrorToLoggerEvent('sentMoney', failure));
