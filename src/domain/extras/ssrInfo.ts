/*
 * Supplies the catalogue of SSRs, with its bags and meals picked out, from the cache or the
 * server. A stored copy is returned without a request until it expires. After that it is only the
 * fallback if a new load fails, and without any copy the error reaches the caller. A load reads
 * the catalogue and its groups together, sorts the SSRs by code and stores the result for later
 * calls.
 */
import {
  Cache,
  CacheWriteMode,
  mapCacheSsrInfoToMemory,
  mapSsrGroupResponseToMemory,
  mapSsrResponseToMemory,
} from '@/cache';
import { SsrBusinessModel, SsrGroupBusinessModel } from '@/graphql';
import { ALL_BAG_SSR_CODES, ALL_MEAL_SSR_CODES } from '@/model/codes';
import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import type { Ssr, SsrGroup, SsrInfo } from '@/model/records';

import { loadOrUseStored, shareLoads, storeIfPossible } from '../common/loads';
import { readGraph } from '../common/requests';

const BAG_GROUP_CODE = 'BAGS';
const MEAL_GROUP_CODE = 'MEALS';

/** The catalogue of special services (SSRs), and which of them are bags and meals. */
export async function fetchSsrInfoAsync(): Promise<SsrInfo> {
  const [stored] = await Cache.objects('CacheSsrInfo');
  if (!stored) return loadSsrInfo();
  const ssrInfo = mapCacheSsrInfoToMemory(stored);
  return stored.isExpired() ? loadOrUseStored(loadSsrInfo(), ssrInfo) : ssrInfo;
}

/**
 * Callers that arrive during a load get the result of that load.
 */
const loadSsrInfo = shareLoads(async (): Promise<SsrInfo> => {
  const culture = { cultureCode: Locales.languageTag(getLocale()) };
  const [catalogue, grouping] = await Promise.all([
    readGraph(SsrBusinessModel, culture),
    readGraph(SsrGroupBusinessModel, culture),
  ]);
  const ssrs = mapSsrResponseToMemory(catalogue?.resourceSsrs?.values);
  // Do not store an empty catalogue. It would look as if no bags were on sale.
  if (ssrs.length === 0) throw new Error('The SSR catalogue is missing');

  const groups = mapSsrGroupResponseToMemory(grouping?.resourceSsrGroups?.values);
  // The built-in codes are used only if the group is missing. A group that is present but empty
  // gives an empty list, and then no SSR counts as a bag.
  const bagCodes = findCodes(groups, BAG_GROUP_CODE) ?? ALL_BAG_SSR_CODES;
  const mealCodes = findCodes(groups, MEAL_GROUP_CODE) ?? ALL_MEAL_SSR_CODES;
  const ssrInfo = {
    ssrs: keyByCode(ssrs),
    bagSsrs: keyByCode(ssrs.filter(({ ssrCode = '' }) => bagCodes.includes(ssrCode))),
    mealSsrs: keyByCode(ssrs.filter(({ ssrCode = '' }) => mealCodes.includes(ssrCode))),
  };
  const storing = Cache.write(transaction =>
    transaction.create(
      'CacheSsrInfo',
      { ...ssrInfo, id: 'SsrInfoBusinessModel' },
      CacheWriteMode.LOOSE,
    ),
  );
  await storeIfPossible(storing);
  return ssrInfo;
});

/**
 * Only the code from the response is put in upper case, so `groupCode` must already be. A group
 * named `Bags` matches `BAGS`.
 */
function findCodes(groups: readonly SsrGroup[], groupCode: string) {
  const group = groups.find(({ ssrGroupCode }) => ssrGroupCode?.toUpperCase() === groupCode);
  return group?.ssrs.map(({ ssrCode }) => ssrCode);
}

/**
 * Leaves out SSRs without a code. If a code occurs twice, the later SSR replaces the earlier one.
 */
const keyByCode = (ssrs: readonly Ssr[]): Record<string, Ssr> =>
  Object.fromEntries(ssrs.flatMap(ssr => (ssr.ssrCode ? [[ssr.ssrCode, ssr]] : [])));
