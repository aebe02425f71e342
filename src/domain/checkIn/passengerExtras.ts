/*
 * Lists the seats and bags of the selected passengers, with a state that tells whether something
 * was added, came from a bundle or cannot be changed. The state of the bags comes from the
 * selections that `getPassengerBags` returns, that of the seats from the fees in a cart made of
 * the booking and its snapshot.
 */
import { getPassengerBags } from '@/model/bags';
import { type BookingSnapshot, findJourney } from '@/model/bookings';
import { getBundlesTotal, getCart } from '@/model/cart';
import { CHECKED_BAG_SSR, SEAT_FEE_CODES } from '@/model/codes';
import {
  CustomizationState,
  SeatProperties,
  SeatProperty,
  SeatType,
  ShoppingCartType,
} from '@/model/enumerations';
import type {
  Booking,
  BookingJourney,
  PassengerExtras,
  PassengerSeat,
  PassengerSegmentBagsState,
  ShoppingCart,
  ShownSeat,
} from '@/model/records';

interface ExtrasOfCheckIn {
  booking: Booking;
  /** The booking as it was last saved during the check-in, or else as it was when the check-in began. */
  snapshot: BookingSnapshot;
  journeyKey: string;
  selectedPaxKeys: readonly string[];
  isBagsEnabled: boolean;
  isSeatsEnabled: boolean;
}

/**
 * The seats and bags of the selected passengers on the journey. Their `state` shows what was added since the snapshot, and what
 * cannot be changed.
 */
export function listPassengerExtras(checkIn: ExtrasOfCheckIn): PassengerExtras[] {
  const { booking, snapshot, journeyKey, selectedPaxKeys } = checkIn;
  const journey = findJourney(booking, journeyKey);
  if (!journey) throw new Error('The journey is no longer in its booking');
  const shoppingCartType = ShoppingCartType.BookingManagement;
  // One cart serves all passengers, so `getSeatState` has to pick out the items of each by
  // passenger key.
  const cart = getCart({ booking, snapshot, shoppingCartType });

  // The result follows the order of `getPassengerBags`, not that of `selectedPaxKeys`.
  return getPassengerBags(checkIn).flatMap(bags => {
    const { passengerKey = '' } = bags.passenger;
    if (!selectedPaxKeys.includes(passengerKey)) return [];
    const seatState = checkIn.isSeatsEnabled ? getSeatState(cart, passengerKey) : Disabled;
    return {
      passengerKey,
      passengerSeats: getSeats(journey, passengerKey).map(seat => getShownSeat(seat, seatState)),
      passengerBags: {
        checkedBags: bags.checkedInBagCount,
        carryOnBag: bags.carryOnBagCount > 0 ? 1 : 0,
        state: checkIn.isBagsEnabled ? getBagState(bags) : Disabled,
      },
    };
  });
}

/**
 * Read when the functions run, not when they are defined. It may therefore stand below
 * `listPassengerExtras`, provided that nothing calls that while the module loads.
 */
const { Default, Disabled, BundleAvailable, Upgraded } = CustomizationState;

function getBagState({ ancillarySelections }: PassengerSegmentBagsState): CustomizationState {
  const added = ancillarySelections.filter(({ code }) => code in CHECKED_BAG_SSR);
  // Has to come first, because `every` returns true for an empty list and would report a bundle.
  if (added.length === 0) return Default;
  return added.every(({ inBundle }) => inBundle) ? BundleAvailable : Upgraded;
}

function getSeatState(cart: ShoppingCart, passengerKey: string): CustomizationState {
  // Looks at the code of the fee and not at its amount, so a seat that costs 0 within a bundle
  // counts as added too.
  const isSeatAdded = cart.ancillariesBreakdown.some(
    item => item.passengerKey === passengerKey && SEAT_FEE_CODES.includes(item.feeCode ?? ''),
  );
  if (!isSeatAdded) return Default;
  return getBundlesTotal(cart) > 0 ? BundleAvailable : Upgraded;
}

/**
 * Follows the order of the flights. A flight on which the passenger has no seat adds nothing, so
 * the list can be shorter than the journey.
 */
const getSeats = ({ segments }: BookingJourney, passengerKey: string) =>
  segments
    .flatMap(({ passengerSegment }) => passengerSegment)
    .filter(flight => flight.passengerKey === passengerKey)
    .flatMap(({ seats }) => seats);

function getShownSeat(
  { unitDesignator, seatInformation }: PassengerSeat,
  state: CustomizationState,
): ShownSeat {
  const is = (property: SeatProperties) =>
    seatInformation.propertyList[property] === SeatProperties.True;
  // The first match in each table wins, so the order of the entries decides if a seat has several
  // of the properties. Without a match the field is undefined.
  return {
    seatType: SEAT_TYPES.find(([property]) => is(property))?.[1],
    seatProperty: SEAT_PROPERTIES.find(([property]) => is(property))?.[1],
    unitDesignator,
    state,
  };
}

const SEAT_TYPES: [SeatProperties, SeatType][] = [
  [SeatProperties.BrevanClassic, SeatType.BrevanClassic],
  [SeatProperties.BrevanClassicAmplo, SeatType.BrevanClassicAmplo],
  [SeatProperties.BrevanReserve, SeatType.BrevanReserve],
];

const SEAT_PROPERTIES: [SeatProperties, SeatProperty][] = [
  [SeatProperties.Aisle, SeatProperty.Aisle],
  [SeatProperties.Window, SeatProperty.Window],
];
