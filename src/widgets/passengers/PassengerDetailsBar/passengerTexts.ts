/*
 * Turns a passenger's data into the localized texts of the passenger bar. Name and state are
 * computed separately and shown by `PassengerBlock`, while `getPassengerLabel` combines them into
 * one sentence for screen readers, so what is seen and what is heard stay in step.
 */
import { localize, type TextKey } from '@/localization';
import { PassengerType } from '@/model/enumerations';
import { accessibleAbbreviation, removeWhitepaces } from '@/model/utilities';

export interface ShownPassenger {
  firstName?: string;
  lastName?: string;
  lapInfantFirstName?: string;
  lapInfantLastName?: string;
  passengerType: PassengerType;
  /** Starts at 1. */
  passengerNumber: number;
  /**
   * May contain spaces, which are removed before it is read out.
   */
  quiloraNumber?: string;
  /** Whether the passenger can check in online. True by default. */
  availableForCheckIn?: boolean;
  checkedIn?: boolean;
}

/** The label for screen readers. */
export function getPassengerLabel(passenger: ShownPassenger): string {
  const { passengerNumber, quiloraNumber } = passenger;
  // Without a name the number takes its place, so passenger 3 is announced as 'Passenger 3,
  // Adult'.
  const label = localize('passengerDetailsBar.accessibilityLabel', {
    name: getPassengerName(passenger) || passengerNumber,
    type: getPassengerState(passenger),
  });
  if (!quiloraNumber) return label;
  // Separates the digits so that they are read one by one: '1234567890' becomes '1 2 3 4 5 6 7 8 9
  // 0'.
  const number = accessibleAbbreviation(removeWhitepaces(quiloraNumber));
  return `${label}, ${localize('passengerDetailsBar.quiloraNumber.accessibilityLabel', { number })}`;
}

/**
 * Infants get a text without their number. For passenger 3, an adult with a lap infant gives '3+'
 * and the remaining types give '3'.
 */
export function getPassengerBadge({ passengerType, passengerNumber }: ShownPassenger): string {
  switch (passengerType) {
    case PassengerType.Infant:
    case PassengerType.LapInfant:
      return localize('passengerDetailsBar.number.infant');
    case PassengerType.AdultWithLapInfant:
      return localize('passengerDetailsBar.number.adultWithLapInfant', { number: passengerNumber });
    default:
      return String(passengerNumber);
  }
}

/** Empty if the booking does not contain the name. */
export function getPassengerName(passenger: ShownPassenger): string {
  const name = joinNames(passenger.firstName, passenger.lastName);
  const lapInfantName = joinNames(passenger.lapInfantFirstName, passenger.lapInfantLastName);
  // Only two non-empty names are combined, as in 'Fay + Ivy'; otherwise the one that exists is
  // used alone.
  return name && lapInfantName
    ? localize('passengerDetailsBar.name.adultWithLapInfant', { name, lapInfantName })
    : name || lapInfantName;
}

/**
 * Drops missing and empty parts before joining, so a last name alone gives 'Reed' without a
 * leading space.
 */
const joinNames = (...names: (string | undefined)[]) => names.filter(Boolean).join(' ');

/**
 * The `Record` type makes the compiler demand a text for each passenger type, including any added
 * later.
 */
const TYPES: Record<PassengerType, TextKey> = {
  [PassengerType.Adult]: 'passengerDetailsBar.type.adult',
  [PassengerType.Child]: 'passengerDetailsBar.type.child',
  [PassengerType.Infant]: 'passengerDetailsBar.type.infant',
  [PassengerType.LapInfant]: 'passengerDetailsBar.type.lapInfant',
  [PassengerType.AdultWithLapInfant]: 'passengerDetailsBar.type.adultWithLapInfant',
};

/** The type, and whether check-in is done or impossible. */
export function getPassengerState(passenger: ShownPassenger): string {
  const { passengerType, availableForCheckIn = true, checkedIn = false } = passenger;
  const type = localize(TYPES[passengerType]);
  // Tested first, so a checked-in passenger is never described as unavailable, whatever
  // `availableForCheckIn` says. `SelectablePassenger` follows the same order.
  if (checkedIn) return `${type} ${localize('passengerDetailsBar.checkedIn')}`;
  return availableForCheckIn ? type : `${type} ${localize('passengerDetailsBar.unavailable')}`;
}
