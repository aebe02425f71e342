import {
  type BundleChoices,
  compareBundles,
  getPendingBundles,
  isPendingBundle,
} from '@/model/bundles';
import { getLocale } from '@/model/dates';
import { AncillaryAvailabilityType, Locales } from '@/model/enumerations';
import type { AvailableAncillaries, Booking } from '@/model/records';
import {
  type AncillaryDeleteRequest,
  ancillaryEndpoints,
  type AncillarySellRequest,
  type AvailableAncillariesRequest,
} from '@/services/airline';

import { change, read } from '../common/requests';

/** Names every bundle once. */
export const createAncillaryDeleteRequest = (
  bundleCodes: readonly string[],
): AncillaryDeleteRequest => ({
  ancillaryDefinitions: [...new Set(bundleCodes)].map(nameBundle),
});

const nameBundle = (code: string) => ({ ancillaryType: AncillaryAvailabilityType.Bundle, code });

/** A bundle on a journey for each passenger who has chosen one. */
export function createAncillarySellRequest(
  { journeys, passengers }: Booking,
  journeyKey: string,
  choices: BundleChoices,
): AncillarySellRequest {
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
  return {
    cultureCode: Locales.languageTag(getLocale()),
    passengers: passengers.flatMap((passenger, paxIndex) => {
      const { passengerKey = '', customerNumber = '', passengerTypeCode: paxType = '' } = passenger;
      const code = choices[passengerKey];
      if (!code) return [];
      const journeyToSell = { ...flight, ancillaryWrappersToPurchase: [nameBundle(code)] };
      return { customerNumber, paxIndex, paxType, journey: [journeyToSell] };
    }),
  };
}

/** The bundles that the booking in state can buy, described in the traveller's language. */
export const getAncillaryAvailability = (
  body: AvailableAncillariesRequest['body'],
): Promise<AvailableAncillaries> =>
  read(ancillaryEndpoints.getAvailableAncillaries, {
    params: { cultureCode: Locales.languageTag(getLocale()) },
    body,
  });

export const sellAncillary = (request: AncillarySellRequest): Promise<unknown> =>
  change(ancillaryEndpoints.sellAncillary, request);

export const deleteAncillary = (request: AncillaryDeleteRequest): Promise<unknown> =>
  change(ancillaryEndpoints.deleteAncillary, request);

/** Takes back all bundles that nobody has saved, as part of a step of `withOwnBooking`. */
export async function dropPendingBundles({ passengers }: Booking): Promise<void> {
  const pending = passengers.flatMap(({ fees }) => fees).filter(isPendingBundle);
  const codes = pending.flatMap(({ code }) => code ?? []);
  if (codes.length > 0) await deleteAncillary(createAncillaryDeleteRequest(codes));
}

/**
 * Puts the chosen bundles in the place of those that are not saved yet, as part of a step of `withOwnBooking`. When it fails,
 * the former ones may be gone.
 */
export async function exchangeBundles(
  booking: Booking,
  journeyKey: string,
  choices: BundleChoices,
): Promise<void> {
  const pending = getPendingBundles(booking, journeyKey);
  if (compareBundles(pending, choices) === 'same') return;
  // The airline takes a bundle from everybody who has it. Whoever keeps theirs buys it again.
  const codes = Object.values(pending);
  if (codes.length > 0) await deleteAncillary(createAncillaryDeleteRequest(codes));
  const request = createAncillarySellRequest(booking, journeyKey, choices);
  if (request.passengers.length > 0) await sellAncillary(request);
}
