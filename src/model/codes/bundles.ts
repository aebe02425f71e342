/**
 * The fee codes of the bundles on sale. In codes such as "BB02", the first letter stands for the fare family (Basic, Standard,
 * Flexible), and the number for the level (1 starter, 2 plus, 4 max) or for a variant that is sold at check-in (3 and 5).
 */
export enum BagBundleFeeCode {
  BasicBundle = 'BDL',
  BasicStarterBindle = 'BB01',
  BasicPlusBindle = 'BB02',
  BasicPlusCheckInBindle = 'BB05',
  BasicMaxBindle = 'BB04',
  StandardStarterBindle = 'SB01',
  StandardPlusBindle = 'SB02',
  StandardStarterCheckInBindle = 'SB03',
  StandardMaxBindle = 'SB04',
  StandardPlusCheckInBindle = 'SB05',
  FlexibleStarterBindle = 'FB01',
  FlexiblePlusBindle = 'FB02',
  FlexibleMaxBindle = 'FB04',
  FlexibleMaxCheckInBindle = 'FB05',
  /** A part of bundles, not a bundle itself. */
  BoardingPass = 'PASS',
}

export const STARTER_BINDLE_BUNDLE_FEE_CODES: readonly string[] = [
  BagBundleFeeCode.BasicStarterBindle,
  BagBundleFeeCode.StandardStarterBindle,
  BagBundleFeeCode.StandardStarterCheckInBindle,
  BagBundleFeeCode.FlexibleStarterBindle,
];

export const PLUS_BINDLE_BUNDLE_FEE_CODES: readonly string[] = [
  BagBundleFeeCode.BasicPlusBindle,
  BagBundleFeeCode.BasicPlusCheckInBindle,
  BagBundleFeeCode.StandardPlusBindle,
  BagBundleFeeCode.StandardPlusCheckInBindle,
  BagBundleFeeCode.FlexiblePlusBindle,
];

export const MAX_BINDLE_BUNDLE_FEE_CODES: readonly string[] = [
  BagBundleFeeCode.BasicMaxBindle,
  BagBundleFeeCode.StandardMaxBindle,
  BagBundleFeeCode.FlexibleMaxBindle,
  BagBundleFeeCode.FlexibleMaxCheckInBindle,
];

export const ALL_BASIC_CARRY_ON_BUNDLE_CODES: readonly string[] = [
  BagBundleFeeCode.BasicPlusBindle,
  BagBundleFeeCode.BasicMaxBindle,
  BagBundleFeeCode.BasicPlusCheckInBindle,
];

export const ALL_BASIC_CARRY_ON_BUNDLE_CODE = ALL_BASIC_CARRY_ON_BUNDLE_CODES;

export const BUNDLE_FEE_CODES: readonly string[] = [
  ...STARTER_BINDLE_BUNDLE_FEE_CODES,
  ...PLUS_BINDLE_BUNDLE_FEE_CODES,
  ...MAX_BINDLE_BUNDLE_FEE_CODES,
];

export const BASIC_PLUS_CHECKIN_BINDLE_CODE = BagBundleFeeCode.BasicPlusCheckInBindle;
export const STANDARD_STARTER_CHECKIN_BINDLE_CODE = BagBundleFeeCode.StandardStarterCheckInBindle;
export const STANDARD_PLUS_CHECKIN_BINDLE_CODE = BagBundleFeeCode.StandardPlusCheckInBindle;
export const FLEXIBLE_MAX_CHECKIN_BINDLE_CODE = BagBundleFeeCode.FlexibleMaxCheckInBindle;

/** With one of these fees, a passenger on a Basic fare can see their boarding pass in the app. */
export const ALLOWED_BOARDING_PASS_SSRS: readonly string[] = [
  BagBundleFeeCode.BasicBundle,
  BagBundleFeeCode.BasicPlusBindle,
  BagBundleFeeCode.BasicPlusCheckInBindle,
];
