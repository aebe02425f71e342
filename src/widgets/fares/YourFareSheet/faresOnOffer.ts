/*
 * Works out from the raw fare data which fare type and which tag a card in the sheet shows.
 */
import { BREVAN_FARE_TYPE_CODES, BrevanProductClasses } from '@/model/codes';
import { FareType } from '@/model/enumerations';
import type { AvailableFlight, ChangeFlightFare } from '@/model/records';

import { FareTag } from '../FareCard';

export function getFareTypeOnOffer({ productIdentifier, productClass = '' }: ChangeFlightFare) {
  // The product identifier is checked first because a re-accommodation fare can carry the product
  // class of an ordinary fare.
  return productIdentifier === BrevanProductClasses.Reaccommodation
    ? FareType.ReAccommodation
    : (BREVAN_FARE_TYPE_CODES[productClass] ?? FareType.Unavailable);
}

export function getFareTag(fare: ChangeFlightFare, flight: AvailableFlight): FareTag {
  const { classicFares, reserveFares, currencyCode } = flight;
  if (fare.isPurchasedFare) {
    // Counts both categories: one classic and two reserve fares make 3, so the purchased fare gets
    // the plain tag.
    const isOnlyFare = classicFares.length + reserveFares.length === 1;
    return isOnlyFare ? FareTag.PurchasedAndOneFareTag : FareTag.PurchasedTag;
  }
  // Only reached if the fare is not purchased, so a fare with both flags is tagged as purchased.
  if (fare.isRebookedFare) return FareTag.RebookedTag;
  return currencyCode ? FareTag.PriceTag : FareTag.NoTag;
}
