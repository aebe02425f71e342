import type { FeeType } from '../codes/fees';
import type {
  ChargeType,
  FeeCategory,
  PriceDetailsType,
  ShoppingCartType,
} from '../enumerations/charges';
import type { Booking } from './booking';

/**
 * What changes on a booking, and what that costs. All amounts are in the booking's currency and carry a sign: what comes
 * back to the traveller is negative. They are never rounded here.
 */
export interface ShoppingCart {
  booking: Booking;
  shoppingCartType: ShoppingCartType;
  /** Whether the journeys tell only of what is not saved yet. */
  onlyUnconfirmedFees: boolean;
  currencyCode?: string;
  feeCategories: readonly FeeCategory[];
  ancillariesBreakdown: readonly ShoppingCartBreakdownItem[];
  faresBreakdown: readonly ShoppingCartBreakdownItem[];
  othersBreakdown: readonly ShoppingCartBreakdownItem[];
  taxesAndFeesBreakdown: readonly ShoppingCartBreakdownItem[];
  /** Points, and what other charges contain already, such as included taxes. It belongs in no sum. */
  ignoredBreakdown: readonly ShoppingCartBreakdownItem[];
  /** What the traveller has added or removed on the screen; the airline does not know of it yet. */
  unsavedItemsBreakdown: readonly ShoppingCartBreakdownItem[];
  /** Those with charges or credits. */
  journeys: readonly ShoppingCartJourney[];
  hasShoppingCartJourneys: boolean;
  /** These two are as the cart was built: items that are not saved change only `amountDue`. */
  seatsTotal: number;
  unsavedItemsTotal: number;
  amountDue: number;
}

/** So many of something that costs `amount` each. */
export interface ShoppingCartBreakdownItem {
  amount: number;
  count: number;
  currencyCode?: string;
  description?: string;
  detail?: string;
  feeCode?: string;
  ticketCode?: string;
  type?: ChargeType | FeeType;
  fareCode?: string;
  passengerType?: string;
  journeyKey?: string;
  classOfService?: string;
  passengerKey?: string;
  ssrCode?: string;
  forInfant?: boolean;
  /** Whether an unsaved item is taken back. Of a free one, the amount does not tell. */
  isRemoval?: boolean;
}

export interface ShoppingCartJourney {
  /** Missing where a journey is cancelled and nothing takes its place. */
  journeyKey?: string;
  charges: readonly PriceDetails[];
  credits: readonly PriceDetails[];
  bundleCharges: readonly PriceDetails[];
  hasCharges: boolean;
  hasCredits: boolean;
  isDepartingJourney: boolean;
}

/** A section of a price breakdown: lines of the same kind, gathered by title. */
export interface PriceDetails {
  type: PriceDetailsType;
  items: readonly ShoppingCartBreakdownItem[];
  feeCategory: FeeCategory;
  children: readonly Price[];
}

export interface Price {
  /** The code of the fee or of the service. */
  title: string;
  priceAmounts: readonly PriceAmount[];
  totalAmount: number;
  count: number;
}

export interface PriceAmount {
  currencyCode?: string;
  amountPerItem: number;
  quantity: number;
  type?: ChargeType | FeeType;
  totalAmount: number;
}
