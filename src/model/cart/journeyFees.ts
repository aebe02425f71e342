import { isSameAmount, signOfAmount } from '../amounts/compareAmounts';
import { BUNDLE_FEE_CODES } from '../codes/bundles';
import {
  BAG_FEE_CODES,
  CARRY_ON_FEE_CODES,
  CHANGE_CANCEL_FEE_CODES,
  SEAT_FEE_CODES,
} from '../codes/fees';
import { ChargeType, FeeCategory } from '../enumerations/charges';
import type { Booking } from '../records/booking';
import type { BookingJourney } from '../records/bookingJourney';
import type { PassengerFee } from '../records/bookingPassenger';
import { creditItems, getFeePrice, getItems, type ItemGroup, sumAmounts } from './chargeItems';
import type { JourneyPair } from './journeyPairs';
import { doesFlightReferenceMatchSellKey } from './sellKeys';

const FEE_CODES: readonly { category: FeeCategory; codes: readonly string[] }[] = [
  { category: FeeCategory.Seats, codes: SEAT_FEE_CODES },
  { category: FeeCategory.Baggage, codes: BAG_FEE_CODES },
  { category: FeeCategory.BaggageCarryOn, codes: CARRY_ON_FEE_CODES },
  { category: FeeCategory.ChangeCancellationFees, codes: CHANGE_CANCEL_FEE_CODES },
  { category: FeeCategory.Bundles, codes: BUNDLE_FEE_CODES },
];

/** These fees have the flight reference of the replaced or cancelled flight. */
const JOURNEY_CHANGE_FEE_CODES: readonly string[] = ['CHGE', 'CXL', 'CXLB'];
/** The note of these fees contains the sell key of the new flights. */
const STANDBY_FEE_CODES: readonly string[] = ['STDBY'];

interface FeesRequest {
  booking: Booking;
  committedBooking: Booking;
  journeyPairs: readonly JourneyPair[];
  /**
   * If this contains `UncategorizedFees` together with other categories, fees without a category and fees that match no journey
   * are included, too.
   */
  feeCategories: readonly FeeCategory[];
  onlyUnconfirmedFees: boolean;
}

/**
 * The changed fees of each pair of journeys, grouped by category. If `feeCategories` requests none of the categories in
 * `FEE_CODES`, all fees of a pair are in one group.
 */
export function getFeeGroups(request: FeesRequest): ItemGroup[][] {
  const { journeyPairs, feeCategories } = request;
  const categories = getFeeCategories(feeCategories);
  const isByCategory = categories.length > 0;
  const onlyUnconfirmedFees = request.onlyUnconfirmedFees && isByCategory;
  const includesOthers = isByCategory && feeCategories.includes(FeeCategory.UncategorizedFees);
  const changes = listChangedFees({ ...request, onlyUnconfirmedFees }).map(change => ({
    ...change,
    pairIndex: Math.max(findPairIndex(change, journeyPairs), includesOthers ? 0 : -1),
  }));
  return journeyPairs.map((_pair, pairIndex) => {
    const ownChanges = changes.filter(change => change.pairIndex === pairIndex);
    if (!isByCategory) return [getFeeGroup(FeeCategory.UncategorizedFees, ownChanges)];
    const others = includesOthers ? ownChanges.filter(({ fee }) => !isCategorized(fee)) : [];
    return [
      getFeeGroup(FeeCategory.UncategorizedFees, others),
      ...categories.map(({ category, codes }) =>
        getFeeGroup(
          category,
          ownChanges.filter(({ fee }) => codes.includes(fee.code ?? '')),
        ),
      ),
    ];
  });
}

const isCategorized = ({ code = '' }: PassengerFee) =>
  FEE_CODES.some(({ codes }) => codes.includes(code));

const getFeeCategories = (requested: readonly FeeCategory[]) =>
  requested.includes(FeeCategory.All)
    ? FEE_CODES
    : FEE_CODES.filter(({ category }) => requested.includes(category));

interface ChangedFee {
  fee: PassengerFee;
  isRemoved: boolean;
}

function listChangedFees({
  booking,
  committedBooking,
  onlyUnconfirmedFees,
}: FeesRequest): ChangedFee[] {
  const fees = booking.passengers.flatMap(passenger => passenger.fees);
  if (onlyUnconfirmedFees) {
    return fees.filter(fee => fee.isConfirming).map(fee => ({ fee, isRemoved: false }));
  }
  const committedFees = committedBooking.passengers.flatMap(passenger => passenger.fees);
  return [
    ...omitSharedFees(fees, committedFees).map(fee => ({ fee, isRemoved: false })),
    ...omitSharedFees(committedFees, fees).map(fee => ({ fee, isRemoved: true })),
  ];
}

/** Leaves out fees that the other booking also has at the same price, even if they are for another flight there. */
function omitSharedFees(fees: readonly PassengerFee[], otherFees: readonly PassengerFee[]) {
  const otherPrices = new Map(otherFees.map(fee => [fee.passengerFeeKey, getFeePrice(fee)]));
  return fees.filter(fee => {
    const otherPrice = fee.passengerFeeKey ? otherPrices.get(fee.passengerFeeKey) : undefined;
    return otherPrice === undefined || !isSameAmount(otherPrice, getFeePrice(fee));
  });
}

/**
 * The first pair of journeys that the fee matches, or -1. An old and a new journey can have the same flight, so a fee may match
 * several pairs.
 */
const findPairIndex = ({ fee, isRemoved }: ChangedFee, journeyPairs: readonly JourneyPair[]) =>
  journeyPairs.findIndex(({ journey, committedJourney }) =>
    isFeeOfJourney(fee, isRemoved ? { journey: committedJourney } : { journey, committedJourney }),
  );

function isFeeOfJourney(fee: PassengerFee, { journey, committedJourney }: JourneyPair): boolean {
  const { code = '', flightReference, isConfirmed, note } = fee;
  const references = getFlightReferences(journey);
  if (flightReference && references.includes(flightReference)) return true;
  if (isConfirmed) return false;
  if (STANDBY_FEE_CODES.includes(code)) {
    return references.some(reference => doesFlightReferenceMatchSellKey(reference, note));
  }
  return (
    JOURNEY_CHANGE_FEE_CODES.includes(code) &&
    getFlightReferences(committedJourney).includes(flightReference ?? '')
  );
}

const getFlightReferences = (journey: BookingJourney | undefined) =>
  (journey?.segments ?? []).flatMap(({ flightReference }) => flightReference || []);

/** Puts the fees into one group, so that a new seat is shown next to the one that it replaces. Taxes come last. */
function getFeeGroup(category: FeeCategory, changes: readonly ChangedFee[]): ItemGroup {
  const allItems = changes.flatMap(({ fee, isRemoved }) => {
    const items = getItems(fee.serviceCharges);
    return isRemoved ? creditItems(items) : items;
  });
  const items = [
    ...allItems.filter(({ type }) => type !== ChargeType.Tax),
    ...allItems.filter(({ type }) => type === ChargeType.Tax),
  ];
  return { category, isCredit: signOfAmount(sumAmounts(items)) < 0, items };
}
