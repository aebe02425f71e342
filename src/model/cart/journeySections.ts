/*
 * Builds the charges and credits of each journey by comparing a booking with its saved state.
 * Journeys are first paired with the saved ones, then the fees of all pairs are grouped at once
 * and the fares pair by pair. The groups are split into charges and credits and put into sections
 * in a fixed order. The breakdown adds infants' fees to both bookings beforehand, while the cart
 * appends unsaved items afterwards and then drops journeys with nothing to show.
 */
import { isSameAmount } from '../amounts/compareAmounts';
import type { BookingSnapshot } from '../bookings/bookingSnapshot';
import { ALL_BAG_SSR_CODES } from '../codes/ssrs';
import { FeeCategory, PriceDetailsType } from '../enumerations/charges';
import type { Booking } from '../records/booking';
import type {
  PriceDetails,
  ShoppingCartBreakdownItem,
  ShoppingCartJourney,
} from '../records/shoppingCart';
import type { ItemGroup } from './chargeItems';
import { getFareGroups } from './journeyFares';
import { getFeeGroups } from './journeyFees';
import { pairJourneys } from './journeyPairs';
import { getPriceDetails } from './priceDetails';

/** The sections of a journey's prices, in the order in which they are shown. */
const SECTIONS: readonly { category: FeeCategory; type: PriceDetailsType }[] = [
  { category: FeeCategory.UncategorizedFees, type: PriceDetailsType.UncategorizedFees },
  { category: FeeCategory.Seats, type: PriceDetailsType.Seats },
  { category: FeeCategory.Baggage, type: PriceDetailsType.Baggage },
  { category: FeeCategory.BaggageCarryOn, type: PriceDetailsType.DodudIruvova },
  { category: FeeCategory.ChangeCancellationFees, type: PriceDetailsType.ChangeCancellationFees },
  { category: FeeCategory.Bundles, type: PriceDetailsType.Bundles },
  {
    category: FeeCategory.AirTransportationCharges,
    type: PriceDetailsType.AirTransportationCharges,
  },
  { category: FeeCategory.Taxes, type: PriceDetailsType.Taxes },
];

interface JourneysRequest {
  booking: Booking;
  snapshot: BookingSnapshot;
  /**
   * Also decides whether fares are compared, see `includesFares`.
   */
  feeCategories: readonly FeeCategory[];
  /** Includes only unsaved fees, and no removed ones. */
  onlyUnconfirmedFees: boolean;
}

interface CartJourneysRequest extends JourneysRequest {
  unsavedItems: readonly ShoppingCartBreakdownItem[];
}

/** The journeys of a cart that have charges or credits. */
export function getShoppingCartJourneys({
  unsavedItems,
  ...request
}: CartJourneysRequest): ShoppingCartJourney[] {
  // The filter has to come last, because a journey may have nothing but unsaved items.
  return generateShoppingCartJourneys(request)
    .map(journey => addUnsavedSections(journey, unsavedItems))
    .filter(({ hasCharges, hasCredits }) => hasCharges || hasCredits);
}

/** All journeys, including those without changes. Their amounts add up to the change of the balance. */
export function getJourneysFeeBreakDown(
  booking: Booking,
  snapshot: BookingSnapshot,
): ShoppingCartJourney[] {
  // Both bookings need the infants' fees, or unchanged ones would look added or removed. Naming
  // `UncategorizedFees` next to `All` keeps fees that have no category or match no journey, and
  // the latter go to the first journey. Without them the sum would be incomplete.
  return generateShoppingCartJourneys({
    booking: addInfantFees(booking),
    snapshot: { ...snapshot, committedSnapshot: addInfantFees(snapshot.committedSnapshot) },
    feeCategories: [FeeCategory.All, FeeCategory.UncategorizedFees],
    onlyUnconfirmedFees: false,
  });
}

/** A copy of the booking in which the infants' fees are added to those of their adults. */
function addInfantFees(booking: Booking): Booking {
  const passengers = booking.passengers.map(passenger => {
    // An unchanged fee gets the same key in both bookings and is therefore left out. Fees without
    // a key are not matched, so it would be listed as both added and removed.
    const infantFees = (passenger.infant?.fees ?? []).map(fee => ({
      ...fee,
      // Infant fees have no key, so this builds one.
      passengerFeeKey: [passenger.passengerKey, fee.code, fee.flightReference].join('|'),
    }));
    return { ...passenger, fees: [...passenger.fees, ...infantFees] };
  });
  return { ...booking, passengers };
}

function generateShoppingCartJourneys({
  booking,
  snapshot,
  feeCategories,
  onlyUnconfirmedFees,
}: JourneysRequest): ShoppingCartJourney[] {
  const committedBooking = snapshot.committedSnapshot;
  const committedKeys = committedBooking.journeys.map(({ journeyKey }) => journeyKey);
  const journeyPairs = pairJourneys(booking, snapshot);
  const feeGroups = getFeeGroups({
    booking,
    committedBooking,
    journeyPairs,
    feeCategories,
    onlyUnconfirmedFees,
  });
  return journeyPairs.map((pair, index) => {
    const journeyKey = pair.journey?.journeyKey;
    // A cancelled journey has no key and counts as new, so its old fares are credited in full and
    // there are no new ones to charge.
    const isNewJourney = !journeyKey || !committedKeys.includes(journeyKey);
    const fareGroups = includesFares(feeCategories)
      ? getFareGroups(pair, isNewJourney, booking.passengers)
      : [];
    // `feeGroups` follows the order of `journeyPairs`, so the index finds the fees of this pair.
    const groups = [...(feeGroups[index] ?? []), ...fareGroups];
    // A category can be on both sides. If one tax rises and another falls on the same flights,
    // there is a section for taxes in the charges and one in the credits.
    return getShoppingCartJourney({
      journeyKey,
      charges: getSections(groups.filter(({ isCredit }) => !isCredit)),
      credits: getSections(groups.filter(({ isCredit }) => isCredit)),
      isDepartingJourney: index === 0,
    });
  });
}

/**
 * Fares and taxes are listed together or not at all: a request for `Taxes` alone gives neither.
 */
const includesFares = (feeCategories: readonly FeeCategory[]) =>
  feeCategories.includes(FeeCategory.All) ||
  (feeCategories.includes(FeeCategory.AirTransportationCharges) &&
    feeCategories.includes(FeeCategory.Taxes));

/**
 * Merges the groups of a category into one section, for instance two taxes that have both risen.
 * Fee groups also exist for requested categories without any fees, and these get no section.
 */
const getSections = (groups: readonly ItemGroup[]): PriceDetails[] =>
  SECTIONS.flatMap(({ category, type }) => {
    const items = groups.filter(group => group.category === category).flatMap(group => group.items);
    return items.length > 0 ? getPriceDetails(type, items, category) : [];
  });

/**
 * Derives the bundles and the flags from the charges and credits, so a journey has to pass through
 * here again when its charges change. The derived values come after the spread and replace the old
 * ones.
 */
const getShoppingCartJourney = (
  journey: Pick<ShoppingCartJourney, 'journeyKey' | 'charges' | 'credits' | 'isDepartingJourney'>,
): ShoppingCartJourney => ({
  ...journey,
  bundleCharges: journey.charges.filter(({ feeCategory }) => feeCategory === FeeCategory.Bundles),
  hasCharges: journey.charges.length > 0,
  hasCredits: journey.credits.length > 0,
});

function addUnsavedSections(
  journey: ShoppingCartJourney,
  unsavedItems: readonly ShoppingCartBreakdownItem[],
): ShoppingCartJourney {
  // A free item that is being added stays in the list.
  const ownItems = unsavedItems.filter(
    ({ journeyKey, amount, isRemoval }) =>
      // Removed items that were free are not shown.
      journeyKey === journey.journeyKey && !(isRemoval && isSameAmount(amount, 0)),
  );
  const isBag = ({ ssrCode = '' }: ShoppingCartBreakdownItem) =>
    ALL_BAG_SSR_CODES.includes(ssrCode);
  const bags = ownItems.filter(isBag);
  const others = ownItems.filter(item => !isBag(item));
  // These sections are given no category and fall back to `UncategorizedFees`, so they do not end
  // up in `bundleCharges`.
  const sections = [
    ...(bags.length > 0 ? [getPriceDetails(PriceDetailsType.UnconfirmedBaggage, bags)] : []),
    ...(others.length > 0 ? [getPriceDetails(PriceDetailsType.UnconfirmedOtherItems, others)] : []),
  ];
  return getShoppingCartJourney({ ...journey, charges: [...journey.charges, ...sections] });
}
