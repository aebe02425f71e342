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

/** The bundles that the booking in state can buy, described in the traveller's language. */
export const getAncillaryAvailability = (
  body: AvailableAncillariesRequest['body'],
): Promise<AvailableAncillaries> =>
  read(ancillaryEndpoints.getAvailableAncillaries, {
    params: { cultureCode: Locales.languageTag(getLocale()) },
    body,
  });

/** Takes back all bundles that nobody has saved, as part of a step of `withExpectedBooking`. */
export async function discardPendingBundles({ passengers }: Booking): Promise<void> {
  const pending = passengers.flatMap(({ fees }) => fees).filter(isPendingBundle);
  await deleteBundles(pending.flatMap(({ code }) => code ?? []));
}

/**
 * Puts the chosen bundles in the place of those that are not saved yet, as part of a step of `withExpectedBooking`. When it fails,
 * the former ones may be gone.
 */
export async function exchangeBundles(
  booking: Booking,
  journeyKey: string,
  choices: BundleChoices,
): Promise<void> {
  const pending = getPendingBundles(booking, journeyKey);
  if (compareBundles(pending, choices) === 'same') return;
  // Whoever keeps theirs buys it again.
  await deleteBundles(Object.values(pending));
  await sellBundles(booking, journeyKey, choices);
}

/** The airline takes each of them from everybody who has it. */
export async function deleteBundles(codes: readonly string[]): Promise<void> {
  const ancillaryDefinitions = [...new Set(codes)].map(buildBundleReference);
  if (ancillaryDefinitions.length === 0) return;
  await change(ancillaryEndpoints.deleteAncillary, { ancillaryDefinitions });
}

/** A bundle on a journey for each passenger who has chosen one. */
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
