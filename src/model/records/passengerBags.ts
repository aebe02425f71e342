import type { BagTypeEnum } from '../enumerations/extras';
import type { BookingPassenger } from './bookingPassenger';

/** A bag that a passenger has on a journey. */
export interface AncillarySelection {
  /** The SSR code. For a checked bag, it contains the number of the bag, such as "2BAG". */
  code: string;
  inBundle: boolean;
  /** The key for removing the bag. */
  ssrKey?: string;
  /** May name the kind of sports equipment. */
  note?: string;
}

export interface PassengerSegmentAncillary {
  /** The saved bags. During a flight change, those on the replaced journey. */
  purchasedAncillarySelections: readonly AncillarySelection[];
  /** The unsaved bags. */
  ancillarySelections: readonly AncillarySelection[];
}

/** A passenger's bags on a journey, as the screens show them. */
export interface PassengerSegmentBagsState extends PassengerSegmentAncillary {
  passenger: BookingPassenger;
  /** The number of saved checked bags. */
  bagCount: number;
  /** The number of checked bags, saved or not. */
  checkedInBagCount: number;
  carryOnBagCount: number;
  /** How many saved checked bags there are of each kind. */
  displayBagTypes: Readonly<Partial<Record<BagTypeEnum, number>>>;
  isStarterBundlePurchased: boolean;
  isPlusBundlePurchased: boolean;
  /** Whether a carry-on bag was bought separately, and saved. */
  isDodudIruvovaBundlePurchased: boolean;
  /** Whether a carry-on bag comes with a bundle, saved or not. */
  isBasicPlusBundlePurchased: boolean;
}
