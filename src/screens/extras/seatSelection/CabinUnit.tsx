/*
 * Chooses what to draw for one cell of the cabin by its unit type. Seats get all the props,
 * including the current passenger and the tap handler. The fixtures get a few plain values about
 * their place and the aircraft, from which they derive mirroring, pictures and spoken texts. Those
 * values stay equal when a seat is chosen, which is what makes the memoized fixtures skip the
 * redraw.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { Icon, Picture } from '@/assets';
import { CompactText } from '@/components';
import { useLocalization } from '@/localization';
import { UnitType } from '@/model/enumerations';
import type { PassengerSeatState, SeatRowUnit } from '@/model/records';
import { useTheme } from '@/theme';
import { SeatMapButton } from '@/widgets/seats';

import { getLavatoryText } from './cabinTexts';
import { SpokenLabel } from './SpokenLabel';
import { getCabinStyles } from './styles';

/**
 * Units in a column above this one count as the right side: column 3 is right, column 2 is not.
 */
const AISLE = 2;

/** The props that all units of the cabin have in common. */
export interface CabinAppearance {
  /**
   * If false, the cabin is treated as that of a Q400.
   */
  isE195Aircraft: boolean;
  /** True if the airline assigns the current passenger's seat. */
  isGrey: boolean;
  /**
   * Whether a seat is still to be had. Used for marking the last seat that was taken.
   */
  isAnySeatOpen: boolean;
  /**
   * If undefined, no seat is marked as the passenger's own.
   */
  currentPassenger?: PassengerSeatState;
  /**
   * Should keep its identity between renders if the seat buttons are to profit from memoization.
   */
  onSeatTap: (unitKey: string) => void;
}

interface CabinUnitProps extends CabinAppearance {
  unit: SeatRowUnit;
  /** The position of the unit's row, counted from the nose. */
  position: number;
}

/** Draws seats, exits, labels, lavatories and galleys. All other units stay empty. */
export function CabinUnit(props: CabinUnitProps) {
  const { unit, position, isE195Aircraft, isGrey } = props;
  // This object is new on each render, but it is spread into single props. The fixtures' memo
  // compares those one by one, so it still works. Passing the object as one prop would defeat it.
  const place = { position, isRight: unit.column > AISLE, isE195Aircraft, isGrey };
  // Closets and resizable areas are drawn like galleys.
  switch (unit.type) {
    case UnitType.NormalSeat:
    case UnitType.LargeSeat:
      return <Seat {...props} />;
    case UnitType.Exit:
      return <Exit {...place} />;
    case UnitType.LabelRuler:
      return <Label {...place} text={unit.text} />;
    case UnitType.Lavatory:
    case UnitType.LavatoryWithHandicappedFacilities:
      return <Lavatory {...place} />;
    case UnitType.GenericUnitResizableArea:
    case UnitType.Closet:
    case UnitType.Galley:
      return <Galley {...place} />;
    default:
      return null;
  }
}

/** Everything except seats is memoized and gets only props that rarely change, so that a press on a seat does not redraw it. */
interface FixtureProps extends Pick<CabinAppearance, 'isE195Aircraft' | 'isGrey'> {
  position: number;
  isRight: boolean;
}

/**
 * A unit without a key falls back to an empty one, which is kept from counting as the passenger's
 * own seat. A seat counts as the last available one if no other is open and it carries both names
 * of a passenger.
 */
function Seat({ unit, currentPassenger, isAnySeatOpen, onSeatTap }: CabinUnitProps) {
  const { unitKey = '', passengerFirstName, passengerLastName } = unit;
  return (
    <SeatMapButton
      unitKey={unitKey}
      seatNumber={unit.designator ?? ''}
      seatFareType={unit.seatFareType}
      price={unit.price}
      isAvailable={unit.isAvailable}
      isWindowSeat={unit.isWindowSeat}
      isSSRAssigned={unit.isSSRAssigned}
      wasSSRAssigned={unit.wasSSRAssigned}
      passengerFirstName={passengerFirstName}
      passengerLastName={passengerLastName}
      isOwnSeat={unitKey !== '' && unitKey === currentPassenger?.selectedUnitKey}
      isLastAvailableSeat={!isAnySeatOpen && !!passengerFirstName && !!passengerLastName}
      onTap={onSeatTap}
    />
  );
}

/**
 * The rows at positions 0 to 3 are the front ones. From position 4 on, an exit's icon gets a door
 * style for its side of the cabin.
 */
const FRONT_ROWS = 4;

const Exit = memo(function Exit({ position, isRight, isE195Aircraft, isGrey }: FixtureProps) {
  const { localize } = useLocalization();
  const styles = getCabinStyles(useTheme(), isE195Aircraft, isGrey);
  const isAtWall = position >= FRONT_ROWS;
  const icon = (
    <Icon
      name="exit"
      color={styles.exitText.color}
      style={[
        isRight && styles.mirrored,
        isAtWall && (isRight ? styles.rightDoor : styles.leftDoor),
      ]}
    />
  );
  // The icon goes on the outer side of the text: before it on the left, after it on the right,
  // where it is also mirrored.
  const style = [styles.exit, isRight && styles.rightExit];
  const content = (
    <>
      {!isRight && icon}
      <CompactText style={styles.exitText}>{localize('seatSelection.exit')}</CompactText>
      {isRight && icon}
    </>
  );
  // On the Q400, the text of the first exit describes both front exits. All other exits are described by the text of their row.
  return !isE195Aircraft && position === 0 ? (
    <SpokenLabel text={localize('seatSelection.q400.exits1')} style={style}>
      {content}
    </SpokenLabel>
  ) : (
    <View aria-hidden style={style}>
      {content}
    </View>
  );
});

const Galley = memo(function Galley({ position, isRight, isE195Aircraft, isGrey }: FixtureProps) {
  const styles = getCabinStyles(useTheme(), isE195Aircraft, isGrey);
  // There are two drawings. At position 0, the top right one is used as it is. Further back, the
  // bottom left one is used, mirrored on the right side. A grey galley at position 0 is thus
  // galley_top_right_grey.
  const isInNose = position === 0;
  const place = isInNose ? 'top_right' : 'bottom_left';
  return (
    <Picture
      name={`galley_${place}${isGrey ? '_grey' : ''}`}
      style={!isInNose && isRight && styles.mirrored}
    />
  );
});

const Label = memo(function Label({
  text,
  isE195Aircraft,
  isGrey,
}: FixtureProps & Pick<SeatRowUnit, 'text'>) {
  const styles = getCabinStyles(useTheme(), isE195Aircraft, isGrey);
  // Tells column letters from row numbers: Number('A') is NaN, so it gets the letter style, while
  // '12' does not. The label is hidden from screen readers.
  const isLetter = Number.isNaN(Number(text));
  return (
    <CompactText aria-hidden style={[styles.label, isLetter && styles.letter]}>
      {text}
    </CompactText>
  );
});

/**
 * Takes its spoken text from the position and the aircraft. The icon shares its colour with the
 * exit texts.
 */
const Lavatory = memo(function Lavatory({ position, isE195Aircraft, isGrey }: FixtureProps) {
  const { localize } = useLocalization();
  const styles = getCabinStyles(useTheme(), isE195Aircraft, isGrey);
  return (
    <SpokenLabel text={localize(getLavatoryText(position, isE195Aircraft))} style={styles.lavatory}>
      <Icon name="washroom" size={40} color={styles.exitText.color} />
    </SpokenLabel>
  );
});
