/*
 * Copies a market's stations, departure date and identifier, and builds the identifier object even
 * if the market is missing.
 */
import type { MarketInformation } from '@/model/records';

import { pick, type Sparse } from './sparseResponses';

export function mapMarketInformationToMemory(
  market: Sparse<MarketInformation> | null | undefined,
): MarketInformation {
  return {
    ...pick(market, 'destination', 'origin', 'departureDate'),
    identifier: pick(market?.identifier, 'identifier', 'carrierCode'),
  };
}
