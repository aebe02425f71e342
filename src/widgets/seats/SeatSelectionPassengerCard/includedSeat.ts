/*
 * Finds the note about the seat that a passenger's fare or bundle includes. `getIncludedSeat`
 * first handles the cases that override the table, then looks up the bundle in `INCLUDED_SEATS`
 * and picks the entry for the aircraft. The constants and helpers in between build that table.
 * They have to stay above it, because it is filled while the module loads.
 */
import type { TextKey } from '@/localization';
import { FareBundleType, SeatFareType } from '@/model/enumerations';

/** A seat that is included in the fare or the bundle. */
interface IncludedSeat {
  text: TextKey;
  /** Sets the colour of the seat icon. If undefined, a bundle icon is shown instead. */
  seatFareType?: SeatFareType;
}

interface FareAndFlight {
  fareBundleType?: FareBundleType;
  isE195Aircraft: boolean;
  isIROPDowngrade?: boolean;
  isDayOfDeparture?: boolean;
}

export function getIncludedSeat({
  fareBundleType,
  isE195Aircraft,
  isIROPDowngrade,
  isDayOfDeparture,
}: FareAndFlight): IncludedSeat | undefined {
  // Comes before the check for a missing bundle, so a downgraded passenger gets this note whatever
  // the bundle, the aircraft or the day.
  if (isIROPDowngrade) {
    return { text: 'seatSelection.cart.passenger.fare.irop', seatFareType: SeatFareType.Classic };
  }
  if (fareBundleType === undefined) return undefined;
  // On the day of departure these three bundles give no note, although the table has entries for
  // them.
  if (isDayOfDeparture && ONLY_BEFORE_DAY_OF_DEPARTURE.includes(fareBundleType)) return undefined;
  const included = INCLUDED_SEATS[fareBundleType];
  // The table is partial, so a bundle without an entry gives undefined and the card shows no note.
  return included && (isE195Aircraft ? included.onE195 : included.onQ400);
}

const ONLY_BEFORE_DAY_OF_DEPARTURE: readonly FareBundleType[] = [
  FareBundleType.BasicStarterBindle,
  FareBundleType.StandardPlusBindle,
  FareBundleType.FlexiblePlusBindle,
];

interface IncludedSeats {
  onE195: IncludedSeat;
  onQ400: IncludedSeat;
}

const STARTER_CLASSIC: IncludedSeats = {
  onE195: { text: 'seatSelection.cart.passenger.bundle.starterBindle.classic' },
  onQ400: { text: 'seatSelection.cart.passenger.bundle.starterBindle.q400.classic' },
};
const PLUS_CLASSIC: IncludedSeats = {
  onE195: { text: 'seatSelection.cart.passenger.bundle.plusBindle.classic' },
  onQ400: { text: 'seatSelection.cart.passenger.bundle.plusBindle.q400.classic' },
};
/**
 * The E195 text names Amplo. The Q400 uses the same text key as `STARTER_CLASSIC` does on the
 * E195.
 */
const STARTER_AMPLO: IncludedSeats = {
  onE195: { text: 'seatSelection.cart.passenger.bundle.starterBindle.e195.amplo' },
  onQ400: { text: 'seatSelection.cart.passenger.bundle.starterBindle.classic' },
};
const PLUS_AMPLO: IncludedSeats = {
  onE195: { text: 'seatSelection.cart.passenger.bundle.plusBindle.e195.amplo' },
  onQ400: { text: 'seatSelection.cart.passenger.bundle.plusBindle.classic' },
};
const WENDLE: IncludedSeats = {
  onE195: { text: 'seatSelection.cart.passenger.fare.wendle.e195' },
  onQ400: { text: 'seatSelection.cart.passenger.fare.wendle.q400' },
};

/**
 * Without `seatFareType` the field stays undefined, and the card shows the bundle icon.
 */
const onBoth = (text: TextKey, seatFareType?: SeatFareType): IncludedSeats => ({
  onE195: { text, seatFareType },
  onQ400: { text, seatFareType },
});

/** The smaller aircraft has no Amplo seats. */
const withBestClassicSeats = ({ onE195, onQ400 }: IncludedSeats): IncludedSeats => ({
  onE195: { ...onE195, seatFareType: SeatFareType.Amplo },
  onQ400: { ...onQ400, seatFareType: SeatFareType.Classic },
});

/**
 * `FlexiblePlusBindle` and `BasicPlusCheckinBindle` share the texts of `PLUS_AMPLO` but differ in
 * the icon. For the second one, `withBestClassicSeats` adds a fare type: on the Q400 it yields the
 * "plusBindle.classic" text with a seat icon in the Classic colour, where the first one shows the
 * bundle icon.
 */
const INCLUDED_SEATS: Partial<Record<FareBundleType, IncludedSeats>> = {
  [FareBundleType.BasicStarterBindle]: STARTER_CLASSIC,
  [FareBundleType.BasicPlusBindle]: PLUS_CLASSIC,
  [FareBundleType.StandardStarterBindle]: STARTER_CLASSIC,
  [FareBundleType.StandardPlusBindle]: PLUS_CLASSIC,
  [FareBundleType.FlexibleStarterBindle]: STARTER_AMPLO,
  [FareBundleType.FlexiblePlusBindle]: PLUS_AMPLO,
  [FareBundleType.BrevanClassicAmplo]: onBoth(STARTER_AMPLO.onE195.text),
  [FareBundleType.BrevanClassicFlexible]: onBoth(
    'seatSelection.cart.passenger.fare.flexible',
    SeatFareType.Classic,
  ),
  [FareBundleType.BrevanReserveCorvo]: onBoth(
    'seatSelection.cart.passenger.fare.corvo',
    SeatFareType.Reserve,
  ),
  [FareBundleType.BrevanReservePinnar]: onBoth(
    'seatSelection.cart.passenger.fare.pinnar',
    SeatFareType.Reserve,
  ),
  [FareBundleType.BrevanReserveWendle]: withBestClassicSeats(WENDLE),
  [FareBundleType.BasicPlusCheckinBindle]: withBestClassicSeats(PLUS_AMPLO),
  [FareBundleType.StandardStarterCheckinBindle]: withBestClassicSeats(STARTER_AMPLO),
  [FareBundleType.StandardPlusCheckInBindle]: withBestClassicSeats(PLUS_AMPLO),
};
