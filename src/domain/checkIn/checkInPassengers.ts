import {
  type Gender,
  LiftStatus,
  mapGenderNumberToGenderEnum,
  mapStringTypeToPassengerType,
  PassengerType,
} from '@/model/enumerations';
import { getPassengerListItem, findJourney } from '@/model/bookings';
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

/** Everybody on the journey of a check-in, for the list from which the traveller selects who checks in. */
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

/** Who needs one of these services has to see an agent. */
export function hasRestrictedSsrs(
  passengerKey: string,
  { passengers }: BookingCheckInJourneyRequirements,
): boolean {
  const requirements = passengers[passengerKey];
  return requirements?.isValid === false && requirements.invalidSsrs.length > 0;
}

/** Who has boarded already does not count here. */
const hasCheckedInStatusOnAllFlights = (passengerKey: string, { segments }: BookingJourney) =>
  segments
    .flatMap(({ passengerSegment }) => passengerSegment)
    .filter(flight => flight.passengerKey === passengerKey)
    .every(({ liftStatus }) => liftStatus === LiftStatus.CheckedIn);

/** Somebody whose details the traveller goes through: a selected passenger, or the infant on their lap. */
export interface CheckInPassenger {
  /** Of an infant, that of the adult who carries it. */
  passengerKey?: string;
  firstName?: string;
  middleName?: string;
  lastName?: string;
  dateOfBirth?: string;
  gender?: Gender;
  quiloraNumber?: string;
  /** The place among the booking's passengers, counted from 1. An infant has that of its adult. */
  passengerNumber: number;
  passengerType: PassengerType;
  passengerTypeCode?: string;
  addresses: PassengerAddress[];
  travelDocuments: PassengerTravelDocument[];
  isInfant?: true;
}

/** Those who check in, each followed by the infant on their lap. */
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

/** The same passenger as a booking has them. */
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

/** Every passenger has an infant's record; only that of a real one knows a gender. */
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
