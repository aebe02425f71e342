import type { BundleItemIconType, BundleType } from '../enumerations/extras';

/** A bundle on sale for one direction of a trip. Amounts are per person. */
export interface BundleOffer {
  code: string;
  type?: BundleType;
  baseAmount: number;
  taxAmount: number;
  /** What its items cost when bought one by one. */
  unbundledPrice: number;
  items: readonly BundleOfferItem[];
  passengers: readonly BundlePassenger[];
}

export interface BundleOfferItem {
  name: string;
  /** In Markdown. */
  description: string;
  iconType: BundleItemIconType;
}

interface BundlePassenger {
  key: string;
  name: string;
  selected: boolean;
  /** Saved before: it cannot be taken back. */
  purchased: boolean;
  /** The passenger has another bundle. */
  disabled: boolean;
}
