/*
 * Works out a passenger's fare bundle on a segment from the segment's fare and the passenger's
 * bundle code. A check-in code decides alone; any other code first selects a table, in which the
 * fare family then finds the type. A fare and code that match nothing give `FareBundleType.None`.
 */
import {
  BagBundleFeeCode,
  BASIC_PLUS_CHECKIN_BINDLE_CODE,
  FLEXIBLE_MAX_CHECKIN_BINDLE_CODE,
  MAX_BINDLE_BUNDLE_FEE_CODES,
  PLUS_BINDLE_BUNDLE_FEE_CODES,
  STANDARD_PLUS_CHECKIN_BINDLE_CODE,
  STANDARD_STARTER_CHECKIN_BINDLE_CODE,
  STARTER_BINDLE_BUNDLE_FEE_CODES,
} from '../codes/bundles';
import { BrevanProductClasses, getProductIdentifierByCode } from '../codes/products';
import { FareBundleType } from '../enumerations/extras';
import type { BookingSegment } from '../records/bookingJourney';
import { findPassengerSegment } from './seatSelection';

type BundleTypes = Readonly<Record<string, FareBundleType>>;

/**
 * These values are the keys of the tables below, and `findByFare` looks for them inside the fare's
 * identifier.
 */
const { Basic, Holdra, Flexible, Corvo, Pinnar, Wendle } = BrevanProductClasses;

/** By fare family. */
const WITHOUT_BUNDLE: BundleTypes = {
  [Flexible]: FareBundleType.BrevanClassicFlexible,
  [Corvo]: FareBundleType.BrevanReserveCorvo,
  [Pinnar]: FareBundleType.BrevanReservePinnar,
  [Wendle]: FareBundleType.BrevanReserveWendle,
};

/**
 * A listed code with a fare family that its table lacks, such as `Corvo`, gives `None`. There is
 * no second look in `WITHOUT_BUNDLE`.
 */
const BUNDLES: readonly { codes: readonly string[]; types: BundleTypes }[] = [
  {
    codes: STARTER_BINDLE_BUNDLE_FEE_CODES,
    types: {
      [Basic]: FareBundleType.BasicStarterBindle,
      [Holdra]: FareBundleType.StandardStarterBindle,
      [Flexible]: FareBundleType.FlexibleStarterBindle,
    },
  },
  {
    codes: PLUS_BINDLE_BUNDLE_FEE_CODES,
    types: {
      [Basic]: FareBundleType.BasicPlusBindle,
      [Holdra]: FareBundleType.StandardPlusBindle,
      [Flexible]: FareBundleType.FlexiblePlusBindle,
    },
  },
  {
    codes: MAX_BINDLE_BUNDLE_FEE_CODES,
    types: {
      [Basic]: FareBundleType.BasicMaxBindle,
      [Holdra]: FareBundleType.StandardMaxBindle,
      [Flexible]: FareBundleType.FlexibleMaxBindle,
    },
  },
];

/** The bundles that are sold at check-in, by bundle code. The fare does not matter. */
const CHECK_IN_BUNDLES: BundleTypes = {
  [BASIC_PLUS_CHECKIN_BINDLE_CODE]: FareBundleType.BasicPlusCheckinBindle,
  [STANDARD_STARTER_CHECKIN_BINDLE_CODE]: FareBundleType.StandardStarterCheckinBindle,
  [STANDARD_PLUS_CHECKIN_BINDLE_CODE]: FareBundleType.StandardPlusCheckInBindle,
  [FLEXIBLE_MAX_CHECKIN_BINDLE_CODE]: FareBundleType.FlexibleMaxCheckinBindle,
};

/** The passenger's fare and bundle, which determine the seats that are included. */
export function getCurrentFareBundle(
  segment: BookingSegment,
  passengerKey: string,
): FareBundleType {
  // The first fare alone decides, even if the segment has several.
  const fare = getProductIdentifierByCode(segment.fares[0]?.productClass);
  const bundleCode = findPassengerSegment(segment, passengerKey)?.bundleCode ?? '';
  // The carry-on bag for a basic fare is sold like a bundle, but includes no seat.
  if (bundleCode.toUpperCase() === BagBundleFeeCode.BasicBundle) return FareBundleType.None;
  // For a fare that matches just `Flexible`, a code from the plus list gives `FlexiblePlusBindle`,
  // and a code in no list gives `BrevanClassicFlexible`. A `Basic` fare with an unlisted code ends
  // as `None`, because `WITHOUT_BUNDLE` has no entry for it.
  const bundle = BUNDLES.find(({ codes }) => codes.includes(bundleCode));
  return (
    CHECK_IN_BUNDLES[bundleCode] ??
    findByFare(bundle ? bundle.types : WITHOUT_BUNDLE, fare) ??
    FareBundleType.None
  );
}

/**
 * The family only has to occur somewhere in the identifier. If several do, the first entry of the
 * table wins, so the order of entries can matter.
 */
const findByFare = (types: BundleTypes, fare: string) =>
  Object.entries(types).find(([family]) => fare.includes(family))?.[1];
