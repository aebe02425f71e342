import { clock } from '@/platform/clock';
import { type TransferRecord, transferKeychain } from '@/platform/keychain';
import { createListeners } from '@/platform/listeners';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';

/** One for each booking. The keychain has them too, for the next launch. */
let records: readonly TransferRecord[] = [];
let loading: Promise<void> | undefined;

export const transferRecordChanges = createListeners<void>();

const MONTH_MS = 30 * 86_400_000;

/**
 * What was lost waits until the traveller has read of it, but no longer than a month. A keychain that cannot be read is asked
 * again next time.
 */
function load(): Promise<void> {
  loading ??= transferKeychain.read().then(
    kept => {
      const monthAgo = clock.now().getTime() - MONTH_MS;
      const recent = (kept ?? []).filter(({ sentAt }) => sentAt > monthAgo);
      setRecords([...recent.filter(({ recordLocator }) => !hasRecord(recordLocator)), ...records]);
    },
    (failure: unknown) => {
      loading = undefined;
      report(failure);
    },
  );
  return loading;
}

function setRecords(all: readonly TransferRecord[]) {
  records = all;
  transferRecordChanges.notify();
}

const hasRecord = (recordLocator: string) => records.some(it => it.recordLocator === recordLocator);

export async function getTransferRecords(): Promise<readonly TransferRecord[]> {
  await load();
  return records;
}

/** In the place of what was known of the same booking before. */
export async function storeTransferRecord(record: TransferRecord): Promise<TransferRecord> {
  await replace(record.recordLocator, [record]);
  return record;
}

export const deleteTransferRecord = ({ recordLocator }: TransferRecord): Promise<void> =>
  replace(recordLocator, []);

async function replace(recordLocator: string, newRecords: TransferRecord[]): Promise<void> {
  await load();
  setRecords([...records.filter(it => it.recordLocator !== recordLocator), ...newRecords]);
  // The running app knows it all the same.
  await (
    records.length > 0 ? transferKeychain.write([...records]) : transferKeychain.clear()
  ).catch(report);
}

/** Whether money was sent for the booking that may still be saved with it. */
export const hasPendingTransfer = ({ recordLocator = '' }: { recordLocator?: string }): boolean =>
  records.some(it => it.recordLocator === recordLocator && !it.isLost);

/** Whether nothing is left to do about it but to tell the traveller. */
export const hasLostTransfer = ({ recordLocator }: { recordLocator?: string }): boolean =>
  records.some(it => it.recordLocator === recordLocator && it.isLost);

const report = (failure: unknown) => logger.log(convertErrorToLoggerEvent('sentMoney', failure));
