import { findJourney, getPassengerListItem } from '@/model/bookings';
import {
  type Gender,
  LiftStatus,
  mapGenderNumberToGenderEnum,
  mapStringTypeToPassengerType,
  PassengerType,
} from '@/model/enumerations';
import type {
  Booking,
  BookingCheckInJourneyRequirements,
  BookingJourney,
  BookingPassenger,
  PassengerAddress,
  PassengerInfo,
  PassengerName,
  PassengerTravelDocument,
} from '@/model/records';
import type { getCheckIn } from '@/state';

/** All passengers of the booking, for the list in which the traveller selects who checks in. */
export function populatePassengersForSelection({
  booking,
  journeyKey = '',
  knowledge,
}: Pick<ReturnType<typeof getCheckIn>, 'booking' | 'journeyKey' | 'knowledge'>) {
  const journey = booking && findJourney(booking, journeyKey);
  if (!journey || !knowledge) return [];
  return booking.passengers.map((passenger, index) => {
    const { passengerKey } = passenger;
    if (!passengerKey) throw new Error('passengerKey must not be null');
    return {
      ...getPassengerListItem(passenger, index),
      passengerKey,
      availableForCheckIn: !hasRestrictedSsrs(passengerKey, knowledge.requirements),
      checkedIn: hasCheckedInStatusOnAllFlights(passengerKey, journey),
    };
  });
}

/** Whether the passenger has booked a service for which they have to see an agent. */
export function hasRestrictedSsrs(
  passengerKey: string,
  { passengers }: BookingCheckInJourneyRequirements,
): boolean {
  const requirements = passengers[passengerKey];
  return requirements?.isValid === false && requirements.invalidSsrs.length > 0;
}

/** Unlike in `isLiftStatusCheckedIn`, passengers who have boarded do not count as checked in. */
const hasCheckedInStatusOnAllFlights = (passengerKey: string, { segments }: BookingJourney) =>
  segments
    .flatMap(({ passengerSegment }) => passengerSegment)
    .filter(flight => flight.passengerKey === passengerKey)
    .every(({ liftStatus }) => liftStatus === LiftStatus.CheckedIn);

/** A person whose details are entered in the check-in: a selected passenger, or the infant on their lap. */
export interface CheckInPassenger {
  /** For an infant, the key of the adult who carries it. */
  passengerKey?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  dateOfBirth?: string;
  gender?: Gender;
  quiloraNumber?: string;
  /** The position in the booking's list of passengers, counted from 1. An infant has the number of its adult. */
  passengerNumber: number;
  passengerType: PassengerType;
  passengerTypeCode?: string;
  addresses: PassengerAddress[];
  travelDocuments: PassengerTravelDocument[];
  isInfant?: true;
}

/** The selected passengers, each followed by the infant on their lap. */
export const listCheckInPassengers = (
  { passengers }: Booking,
  selectedPaxKeys: readonly string[],
): CheckInPassenger[] =>
  passengers.flatMap((passenger, index) => {
    if (!selectedPaxKeys.includes(passenger.passengerKey ?? '')) return [];
    const passengerNumber = index + 1;
    const infant = findCheckInInfant(passenger, passengerNumber);
    return [buildCheckInPassenger(passenger, passengerNumber), ...(infant ? [infant] : [])];
  });

/** Finds the passenger in another reading of the booking. Throws if they are no longer in it. */
export function getCheckInPassenger(
  booking: Booking,
  { passengerKey = '', isInfant }: CheckInPassenger,
): CheckInPassenger {
  const found = listCheckInPassengers(booking, [passengerKey]).find(
    passenger => passenger.isInfant === isInfant,
  );
  if (!found) throw new Error('The passenger has left the booking');
  return found;
}

const buildCheckInPassenger = (
  passenger: BookingPassenger,
  passengerNumber: number,
): CheckInPassenger => ({
  ...getPersonFields(passenger.name, passenger.info),
  passengerKey: passenger.passengerKey,
  quiloraNumber: passenger.customerNumber,
  passengerNumber,
  passengerType: mapStringTypeToPassengerType(passenger.passengerTypeCode),
  passengerTypeCode: passenger.passengerTypeCode,
  addresses: passenger.addresses,
  travelDocuments: passenger.travelDocuments,
});

/** Passengers without an infant may have an infant record too, but one without a gender. */
function findCheckInInfant(
  { passengerKey, infant, addresses }: BookingPassenger,
  passengerNumber: number,
): CheckInPassenger | undefined {
  if (infant?.gender === undefined) return undefined;
  return {
    ...getPersonFields(infant.name, infant),
    passengerKey,
    passengerNumber,
    passengerType: PassengerType.LapInfant,
    passengerTypeCode: 'INF',
    addresses,
    travelDocuments: infant.travelDocuments,
    isInfant: true,
  };
}

const getPersonFields = (name: PassengerName | undefined, info: PassengerInfo | undefined) => ({
  firstName: name?.first,
  middleName: name?.middle,
  lastName: name?.last,
  dateOfBirth: info?.dateOfBirth,
  gender: mapGenderNumberToGenderEnum(info?.gender),
});
