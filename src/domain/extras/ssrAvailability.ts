import { Cache, CacheWriteMode, mapCacheSsrAvailabilityToMemory } from '@/cache';
import type { SsrAvailability, SsrDetail, SsrInfo } from '@/model/records';
import { clock } from '@/platform/clock';
import { getChangeCount } from '@/services/request';
import { ssrEndpoints } from '@/services/reservations';

import { storeIfPossible } from '../common/loads';
import { read } from '../common/requests';

/** The bags on sale for the session's booking, with a key and a price for each passenger. Empty `passengerKeys` mean all. */
export async function retrieveBagsSsrAvailabilityAsync(
  ssrInfo: SsrInfo,
  passengerKeys: readonly string[],
  recordLocator: string | undefined,
): Promise<SsrAvailability> {
  const bagCodes = Object.keys(ssrInfo.bagSsrs);
  if (bagCodes.length === 0) return { journeySsrs: [], segmentSsrs: [], legSsrs: [] };

  const changes = getChangeCount();
  const queryParts = [recordLocator ?? '', passengerKeys.join(), bagCodes.join()];
  // Keys and prices depend on flights and fares. The id contains the number of changes so far, so that no response from before a
  // change is found.
  const id = [...queryParts, APP_START, changes].join('_');
  const stored = await Cache.find('CacheSsrAvailability', id);
  if (stored && !stored.isExpired()) return mapCacheSsrAvailabilityToMemory(stored);

  const onOffer = await read(ssrEndpoints.postBookingSsrsAvailability, {
    trips: [],
    passengerKeys: [...passengerKeys],
  });
  const availability = filterBySsrCodes(onOffer, bagCodes);
  // Do not store a response from before a change or a sign-out. No later call would find it.
  if (changes === getChangeCount()) await store(id, availability);
  return availability;
}

/** Changes are counted from 0 after each launch. So the id also needs the time of the launch. */
const APP_START = clock.now().getTime();

async function store(id: string, availability: SsrAvailability): Promise<void> {
  const objects = await Cache.objects('CacheSsrAvailability');
  const storing = Cache.write(transaction => {
    objects.filter(stored => stored.isExpired()).forEach(stored => transaction.delete(stored));
    transaction.create('CacheSsrAvailability', { ...availability, id }, CacheWriteMode.LOOSE);
  });
  await storeIfPossible(storing);
}

function filterBySsrCodes(onOffer: SsrAvailability, ssrCodes: readonly string[]): SsrAvailability {
  const filterSsrs = <Place extends { ssrs: SsrDetail[] }>(place: Place): Place => ({
    ...place,
    ssrs: place.ssrs.filter(({ ssrCode = '' }) => ssrCodes.includes(ssrCode)),
  });
  return {
    journeySsrs: onOffer.journeySsrs.map(filterSsrs),
    segmentSsrs: onOffer.segmentSsrs.map(filterSsrs),
    legSsrs: onOffer.legSsrs.map(filterSsrs),
  };
}
