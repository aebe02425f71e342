/** The bundles on offer for a booking. */
export interface AvailableAncillaries {
  ancillaryWrappers: AncillaryWrapper[];
  success: boolean;
}

export interface AncillaryWrapper {
  code?: string;
  baseAmount?: number;
  taxAmount?: number;
  journeyOrigin?: string;
  journeyDestination?: string;
  /** What its items cost when bought one by one. */
  unbundledPrice?: number;
  ancillaryItems: AncillaryItem[];
}

export interface AncillaryItem {
  code?: string;
  name?: string;
  description?: string;
}
