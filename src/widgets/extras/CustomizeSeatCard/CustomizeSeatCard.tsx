/*
 * Turns a passenger's seats into text lines for `CustomizeCard`, in the order given. Each seat
 * gets a name built from whichever of its type, number and position are known, and its state
 * decides whether a sign or a second line is added.
 */
import { localize, type TextKey, useLocalization } from '@/localization';
import { CustomizationState, SeatProperty, SeatType } from '@/model/enumerations';
import type { ShownSeat } from '@/model/records';

import { type CardLine, CustomizeCard } from '../CustomizeCard';

interface CustomizeSeatCardProps {
  /** The passenger's seats in the order of the flights. */
  seatSelection: readonly ShownSeat[];
  onPress: () => void;
}

/** The seats of a passenger during check-in. */
export function CustomizeSeatCard({ seatSelection, onPress }: CustomizeSeatCardProps) {
  const { localize } = useLocalization();
  // The length check is needed because `every` is true for an empty list, which would show a
  // passenger without seats as disabled. One seat in another state is enough to keep the card
  // enabled.
  return (
    <CustomizeCard
      icon="seat_filled"
      title={localize('customizeYourTrip.seatSelection.title')}
      lines={seatSelection.flatMap(getSeatLines)}
      isDisabled={
        seatSelection.length > 0 &&
        seatSelection.every(({ state }) => state === CustomizationState.Disabled)
      }
      onPress={onPress}
    />
  );
}

/**
 * Returns a list, flattened by the caller, because a seat with `BundleAvailable` takes two lines:
 * its name without a sign, then the upgrade with the bundle sign.
 */
function getSeatLines(seat: ShownSeat): CardLine[] {
  const text = getSeatName(seat);
  switch (seat.state) {
    case CustomizationState.Upgraded:
      return [{ text, sign: 'added' }];
    case CustomizationState.BundleAvailable:
      return [
        { text },
        { text: localize('customizeYourTrip.seatSelection.seatUpgrade'), sign: 'bundle' },
      ];
    default:
      return [{ text }];
  }
}

const TYPES: Record<SeatType, TextKey> = {
  [SeatType.BrevanClassic]: 'customizeYourTrip.seatSelection.seatType.brevanClassic',
  [SeatType.BrevanClassicAmplo]: 'customizeYourTrip.seatSelection.seatType.brevanClassicAmplo',
  [SeatType.BrevanReserve]: 'customizeYourTrip.seatSelection.seatType.brevanReserve',
};

const PROPERTIES: Record<SeatProperty, TextKey> = {
  [SeatProperty.Aisle]: 'customizeYourTrip.seatSelection.seatProperty.aisle',
  [SeatProperty.Window]: 'customizeYourTrip.seatSelection.seatProperty.window',
};

/**
 * Missing parts become false or undefined and are filtered out, so no stray spaces remain: a full
 * seat gives "BrevanClassic Amplo seat: 3A (Window)", one with only a number gives "12B".
 */
const getSeatName = ({ seatType, unitDesignator, seatProperty }: ShownSeat) =>
  [
    seatType !== undefined && localize(TYPES[seatType]),
    unitDesignator,
    seatProperty !== undefined && localize(PROPERTIES[seatProperty]),
  ]
    .filter(Boolean)
    .join(' ');
