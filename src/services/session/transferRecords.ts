import { clock } from '@/platform/clock';
import { transferKeychain, type TransferRecord } from '@/platform/keychain';
import { createListeners } from '@/platform/listeners';

import { convertErrorToLoggerEvent, logger } from '../logger/logger';

/** At most one per booking. The keychain holds a copy for the next launch. */
let records: readonly TransferRecord[] = [];
let loading: Promise<void> | undefined;

export const transferRecordChanges = createListeners<void>();

const MONTH_MS = 30 * 86_400_000;

/**
 * Loads the records from the keychain, except those older than a month, such as a lost transfer that was never reported. If the
 * keychain cannot be read, the next call tries again.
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

/** Replaces the booking's earlier record. */
export async function storeTransferRecord(record: TransferRecord): Promise<TransferRecord> {
  await replace(record.recordLocator, [record]);
  return record;
}

export const deleteTransferRecord = ({ recordLocator }: TransferRecord): Promise<void> =>
  replace(recordLocator, []);

async function replace(recordLocator: string, newRecords: TransferRecord[]): Promise<void> {
  await load();
  setRecords([...records.filter(it => it.recordLocator !== recordLocator), ...newRecords]);
  // If the keychain fails, the running app still has the records.
  await (
    records.length > 0 ? transferKeychain.write([...records]) : transferKeychain.clear()
  ).catch(report);
}

/** Whether the booking has a transfer that is in doubt or not saved yet. */
export const hasPendingTransfer = ({ recordLocator = '' }: { recordLocator?: string }): boolean =>
  records.some(it => it.recordLocator === recordLocator && !it.isLost);

/** Whether the booking has a lost transfer that is still unreported. */
export const hasLostTransfer = ({ recordLocator }: { recordLocator?: string }): boolean =>
  records.some(it => it.recordLocator === recordLocator && it.isLost);

const report = (failure: unknown) => logger.log(convertErrorToLoggerEvent('sentMoney', failure));
