import { Cache, CacheWriteMode, mapCacheMarketToMemory, mapMarketsResponseToMemory } from '@/cache';
import { GetMarketV2BusinessModel } from '@/graphql';
import { getLocale } from '@/model/dates';
import { Locales } from '@/model/enumerations';
import type { Market } from '@/model/records';

import { loadOrUseStored, shareLoads, storeIfPossible } from '../common/loads';
import { readGraph } from '../common/requests';

/** The stations between which the airline sells flights. */
export async function getMarkets(isConnected: boolean | undefined): Promise<Market[]> {
  const stored = await Cache.objects('CacheMarket');
  const isExpired = stored.some(market => market.isExpired());
  const markets = stored.length > 0 ? stored.map(mapCacheMarketToMemory) : undefined;
  if (markets && (isConnected === false || !isExpired)) return markets;
  return loadOrUseStored(loadMarkets(), markets);
}

const loadMarkets = shareLoads(async () => {
  const response = await readGraph(GetMarketV2BusinessModel, {
    cultureCode: Locales.languageTag(getLocale()),
  });
  const markets = mapMarketsResponseToMemory(response);
  const storing = Cache.write(transaction => {
    transaction.deleteAll('CacheMarket');
    markets.forEach(market => transaction.create('CacheMarket', market, CacheWriteMode.STRICT));
  });
  await storeIfPossible(storing);
  return markets;
});
