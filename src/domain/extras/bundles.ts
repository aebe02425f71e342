import {
  type BundleChoices,
  compareBundles,
  getPendingBundles,
  isPendingBundle,
} from '@/model/bundles';
import { getLocale } from '@/model/dates';
import { AncillaryAvailabilityType, Locales } from '@/model/enumerations';
import type { AvailableAncillaries, Booking } from '@/model/records';
import { ancillaryEndpoints, type AvailableAncillariesRequest } from '@/services/airline';

import { change, read } from '../common/requests';

/** The bundles that are on sale for the session's booking, in the traveller's language. */
export const getAncillaryAvailability = (
  body: AvailableAncillariesRequest['body'],
): Promise<AvailableAncillaries> =>
  read(ancillaryEndpoints.getAvailableAncillaries, {
    params: { cultureCode: Locales.languageTag(getLocale()) },
    body,
  });

/** Removes all unsaved bundles. Call this in a step of `withExpectedBooking`. */
export async function discardPendingBundles({ passengers }: Booking): Promise<void> {
  const pending = passengers.flatMap(({ fees }) => fees).filter(isPendingBundle);
  await deleteBundles(pending.flatMap(({ code }) => code ?? []));
}

/**
 * Replaces the unsaved bundles of a journey with the chosen ones. Call this in a step of `withExpectedBooking`. If it fails, the
 * former bundles may already be removed.
 */
export async function exchangeBundles(
  booking: Booking,
  journeyKey: string,
  choices: BundleChoices,
): Promise<void> {
  const pending = getPendingBundles(booking, journeyKey);
  if (compareBundles(pending, choices) === 'same') return;
  // This also removes the bundles of passengers who keep theirs, so these are sold again.
  await deleteBundles(Object.values(pending));
  await sellBundles(booking, journeyKey, choices);
}

/** Removes these bundles from all passengers. In the sandbox, saved bundles stay. Whether they stay at the airline is unknown. */
export async function deleteBundles(codes: readonly string[]): Promise<void> {
  const ancillaryDefinitions = [...new Set(codes)].map(buildBundleReference);
  if (ancillaryDefinitions.length === 0) return;
  await change(ancillaryEndpoints.deleteAncillary, { ancillaryDefinitions });
}

/** Sells a bundle on a journey to each passenger who has chosen one. */
export async function sellBundles(
  { journeys, passengers }: Booking,
  journeyKey: string,
  choices: BundleChoices,
): Promise<void> {
  const journey = journeys.find(it => it.journeyKey === journeyKey);
  const { origin = '', destination = '', departure = '' } = journey?.designator ?? {};
  const { identifier = '', carrierCode = '' } = journey?.segments[0]?.identifier ?? {};
  const flight = {
    departureDate: departure,
    destination,
    flightNumber: identifier.trim(),
    operatingCarrierCode: carrierCode,
    origin,
  };
  const buyers = passengers.flatMap((passenger, paxIndex) => {
    const { passengerKey = '', customerNumber = '', passengerTypeCode: paxType = '' } = passenger;
    const code = choices[passengerKey];
    if (!code) return [];
    const journeyToSell = { ...flight, ancillaryWrappersToPurchase: [buildBundleReference(code)] };
    return { customerNumber, paxIndex, paxType, journey: [journeyToSell] };
  });
  if (buyers.length === 0) return;
  const cultureCode = Locales.languageTag(getLocale());
  await change(ancillaryEndpoints.sellAncillary, { cultureCode, passengers: buyers });
}

const buildBundleReference = (code: string) => ({
  ancillaryType: AncillaryAvailabilityType.Bundle,
  code,
});
