import type { BundleItemIconType, BundleType } from '../enumerations/extras';

/** A bundle on sale for one journey. Amounts are for one passenger. */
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
  /** The bundle is already saved, so it cannot be removed. */
  purchased: boolean;
  /** Another bundle is selected for the passenger. */
  disabled: boolean;
}
