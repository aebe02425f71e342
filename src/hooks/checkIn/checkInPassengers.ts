import {
  type Gender,
  LiftStatus,
  mapGenderNumberToGenderEnum,
  mapStringTypeToPassengerType,
  NavitairePhoneType,
  PassengerType,
} from '@/model/enumerations';
import type {
  Booking,
  BookingCheckInJourneyRequirements,
  BookingJourney,
  BookingPassenger,
  BookingPrimaryContact,
  PassengerAddress,
  PassengerInfo,
  PassengerName,
  PassengerTravelDocument,
} from '@/model/records';
import { isNullOrUndefinedOrEmptyObject } from '@/model/utilities';

import { getSessionUser } from '../account/memberSession';
import { getPrimaryContact } from '../passengers/primaryContact';

/** An entry of the list from which the traveller selects who checks in. */
export interface CheckInSelectionPassenger {
  passengerKey: string;
  firstName?: string;
  lastName?: string;
  lapInfantFirstName?: string;
  lapInfantLastName?: string;
  /** Counted from 1. */
  passengerNumber: number;
  passengerType: PassengerType;
  availableForCheckIn: boolean;
  checkedIn: boolean;
}

export const populatePassengersForSelection = (
  { passengers }: Booking,
  requirements: BookingCheckInJourneyRequirements,
  journey: BookingJourney,
): CheckInSelectionPassenger[] =>
  passengers.map(({ passengerKey, name, infant, passengerTypeCode }, index) => {
    if (!passengerKey) throw new Error('passengerKey must not be null');
    const hasInfant = !isNullOrUndefinedOrEmptyObject(infant);
    return {
      passengerKey,
      firstName: name?.first,
      lastName: name?.last,
      lapInfantFirstName: infant?.name?.first,
      lapInfantLastName: infant?.name?.last,
      passengerNumber: index + 1,
      passengerType: mapStringTypeToPassengerType(passengerTypeCode, hasInfant),
      availableForCheckIn: !hasRestrictedSsrs(passengerKey, requirements),
      checkedIn: isCheckedInOnAllFlights(passengerKey, journey),
    };
  });

/** Who needs one of these services has to see an agent. */
export function hasRestrictedSsrs(
  passengerKey: string,
  { passengers }: BookingCheckInJourneyRequirements,
): boolean {
  const requirements = passengers[passengerKey];
  return requirements?.isValid === false && requirements.invalidSsrs.length > 0;
}

/** Who has boarded already does not count here. */
const isCheckedInOnAllFlights = (passengerKey: string, { segments }: BookingJourney) =>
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
  email?: string;
  phoneNumber?: string;
  dateOfBirth?: string;
  gender?: Gender;
  quiloraNumber?: string;
  /** The place among the booking's passengers, counted from 0; of an infant, that which was asked for. */
  passengerNumber: number;
  passengerType: PassengerType;
  passengerTypeCode?: string;
  addresses: PassengerAddress[];
  travelDocuments: PassengerTravelDocument[];
  isInfant?: true;
}

export interface CheckInPassengers {
  selectedPassenger?: CheckInPassenger;
  paxList: CheckInPassenger[];
  totalPaxCount: number;
  primaryContact?: BookingPrimaryContact;
}

/** Those who check in, with their infants, and the one at a place of that list, counted from 0. */
export async function populatePassengers(
  selectedPaxKeys: readonly string[],
  { passengers }: Booking,
  selectedPaxIndex: number,
): Promise<CheckInPassengers> {
  const user = await getSessionUser();
  const primaryContact = user && (await getPrimaryContact().catch(() => undefined));
  const ofUser = primaryContact && {
    email: user.email?.address,
    phoneNumber: primaryContact.phoneNumbers.find(({ type }) => type === NavitairePhoneType.Home)
      ?.number,
  };

  const selected = passengers.filter(({ passengerKey = '' }) =>
    selectedPaxKeys.includes(passengerKey),
  );
  const paxList = selected.flatMap((passenger, index) => {
    const contact = (index === 0 && ofUser) || { email: '', phoneNumber: '' };
    const adult = { ...describePassenger(passenger, passengers.indexOf(passenger)), ...contact };
    const infant = describeInfant(passenger, selectedPaxIndex);
    return infant ? [adult, { ...infant, ...contact }] : [adult];
  });
  return {
    selectedPassenger: paxList[selectedPaxIndex],
    paxList,
    totalPaxCount: paxList.length,
    primaryContact,
  };
}

const describePassenger = (
  passenger: BookingPassenger,
  passengerNumber: number,
): CheckInPassenger => ({
  ...describePerson(passenger.name, passenger.info),
  passengerKey: passenger.passengerKey,
  quiloraNumber: passenger.customerNumber,
  passengerNumber,
  passengerType: mapStringTypeToPassengerType(passenger.passengerTypeCode),
  passengerTypeCode: passenger.passengerTypeCode,
  addresses: passenger.addresses,
  travelDocuments: passenger.travelDocuments,
});

/** Every passenger has an infant's record; only that of a real one knows a gender. */
function describeInfant(
  { passengerKey, infant, addresses }: BookingPassenger,
  passengerNumber: number,
): CheckInPassenger | undefined {
  if (infant?.gender === undefined) return undefined;
  return {
    ...describePerson(infant.name, infant),
    passengerKey,
    passengerNumber,
    passengerType: PassengerType.LapInfant,
    passengerTypeCode: 'INF',
    addresses,
    travelDocuments: infant.travelDocuments,
    isInfant: true,
  };
}

const describePerson = (name: PassengerName | undefined, info: PassengerInfo | undefined) => ({
  firstName: name?.first,
  middleName: name?.middle,
  lastName: name?.last,
  dateOfBirth: info?.dateOfBirth,
  gender: mapGenderNumberToGenderEnum(info?.gender),
});
