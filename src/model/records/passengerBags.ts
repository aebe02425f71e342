import type { BagTypeEnum } from '../enumerations/extras';
import type { BookingPassenger } from './bookingPassenger';

/** A bag that a passenger has on a journey, or the right to one. */
export interface AncillarySelection {
  /** Of the SSR. That of a checked bag holds its number. */
  code: string;
  inBundle: boolean;
  /** Takes it off again. */
  ssrKey?: string;
  /** May say what sports equipment it is. */
  note?: string;
}

export interface PassengerSegmentAncillary {
  /** As last saved. While flights are being changed, those on the journey that is replaced. */
  purchasedAncillarySelections: readonly AncillarySelection[];
  /** Added since, and not saved yet. */
  ancillarySelections: readonly AncillarySelection[];
}

/** The same, as the screens tell it. */
export interface PassengerSegmentBagsState extends PassengerSegmentAncillary {
  passenger: BookingPassenger;
  /** Checked bags, as last saved. */
  bagCount: number;
  /** Checked bags, with those added since. */
  checkedInBagCount: number;
  carryOnBagCount: number;
  /** How many checked bags of each kind, as last saved. */
  displayBagTypes: Readonly<Partial<Record<BagTypeEnum, number>>>;
  isStarterBundlePurchased: boolean;
  isPlusBundlePurchased: boolean;
  /** Whether a carry-on bag was bought by itself, and saved. */
  isDodudIruvovaBundlePurchased: boolean;
  /** Whether a carry-on bag comes with a bundle, saved or not. */
  isBasicPlusBundlePurchased: boolean;
}
