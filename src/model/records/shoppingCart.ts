import type { FeeType } from '../codes/fees';
import type {
  ChargeType,
  FeeCategory,
  PriceDetailsType,
  ShoppingCartType,
} from '../enumerations/charges';
import type { Booking } from './booking';

/**
 * The changes to a booking, and what they cost. Apart from points, amounts are in the booking's currency, and not rounded.
 * Amounts that the traveller gets back are negative.
 */
export interface ShoppingCart {
  booking: Booking;
  shoppingCartType: ShoppingCartType;
  /** Whether `journeys` lists only unsaved fees. */
  onlyUnconfirmedFees: boolean;
  currencyCode?: string;
  feeCategories: readonly FeeCategory[];
  ancillariesBreakdown: readonly ShoppingCartBreakdownItem[];
  faresBreakdown: readonly ShoppingCartBreakdownItem[];
  othersBreakdown: readonly ShoppingCartBreakdownItem[];
  taxesAndFeesBreakdown: readonly ShoppingCartBreakdownItem[];
  /** Points, and amounts that other charges already include, such as included taxes. Leave them out of all totals. */
  ignoredBreakdown: readonly ShoppingCartBreakdownItem[];
  /**
   * What the traveller has added or removed on the screen, before it is sent to the airline. Also lists unsaved bags that have no
   * fee.
   */
  unsavedItemsBreakdown: readonly ShoppingCartBreakdownItem[];
  /** The journeys with charges or credits. */
  journeys: readonly ShoppingCartJourney[];
  hasShoppingCartJourneys: boolean;
  /** Like `unsavedItemsTotal`, this stays as it was when the cart was built. Unsaved items change only one total, `amountDue`. */
  seatsTotal: number;
  unsavedItemsTotal: number;
  amountDue: number;
}

/** One or more equal items. `amount` is the price of one. */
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
  /** Whether the traveller has removed this item. The sign of `amount` does not show this for a free item. */
  isRemoval?: boolean;
}

export interface ShoppingCartJourney {
  /** Undefined if the journey is cancelled and not replaced. */
  journeyKey?: string;
  charges: readonly PriceDetails[];
  credits: readonly PriceDetails[];
  bundleCharges: readonly PriceDetails[];
  hasCharges: boolean;
  hasCredits: boolean;
  isDepartingJourney: boolean;
}

/** A section of a price breakdown. `children` groups its items by title. */
export interface PriceDetails {
  type: PriceDetailsType;
  items: readonly ShoppingCartBreakdownItem[];
  feeCategory: FeeCategory;
  children: readonly Price[];
}

export interface Price {
  /** The code of the fee or the service, or else "Fee". */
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
