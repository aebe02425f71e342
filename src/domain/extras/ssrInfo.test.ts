/** @sandbox */
import { phone } from '@/platform/phone.web';

import {
  clearFaultsAndRequests,
  fetchRecordedRequests,
  injectFault,
} from '../../../tests/support/airline';
import { fetchSsrInfoAsync } from './ssrInfo';

const PATH = 'graph/SsrBusinessModel';
const MINUTE_MS = 60_000;

// The clock is set to 4 and then 6 minutes, on either side of the five-minute limit.
test('the catalogue is requested once, loaded again after five minutes, and kept if that fails', async () => {
  await clearFaultsAndRequests();
  // Neither call finds a stored catalogue, so the two must share one load.
  const [ssrInfo] = await Promise.all([fetchSsrInfoAsync(), fetchSsrInfoAsync()]);
  expect(Object.keys(ssrInfo.bagSsrs)).toEqual(
    expect.arrayContaining(['CABG', '1BAG', '2BAG', '3BAG']),
  );
  expect(ssrInfo.mealSsrs).toEqual({});
  expect(ssrInfo.bagSsrs).not.toHaveProperty('WCHR');
  expect(ssrInfo.ssrs).toHaveProperty('WCHR');

  phone.clockAheadMs = 4 * MINUTE_MS;
  expect(await fetchSsrInfoAsync()).toEqual(ssrInfo);
  expect(await fetchRecordedRequests(PATH)).toHaveLength(1);

  phone.clockAheadMs = 6 * MINUTE_MS;
  await injectFault({ path: PATH, kind: 'status', status: 400 });
  expect(await fetchSsrInfoAsync()).toEqual(ssrInfo);
  expect(await fetchSsrInfoAsync()).toEqual(ssrInfo);
  await fetchSsrInfoAsync();
  // The first load, the refresh that failed and the refresh by the next call. The failure did not
  // renew the old copy, so that call tried again. The last call used the new copy.
  expect(await fetchRecordedRequests(PATH)).toHaveLength(3);
});
