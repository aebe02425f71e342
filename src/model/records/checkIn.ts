import type { TravelDocument } from './navitaireUser';
import type { PassengerTypeAgeRange } from './passengerType';

export interface BookingCheckinSettings {
  /** Time spans before departure, like "1.00:00:00". */
  checkedInOpenOffset: string;
  checkedInCloseOffset: string;
  /** Passengers with one of these services cannot check in by themselves. */
  restrictedSsrCodes: string[];
}

export interface BookingCheckInJourneyRequirements {
  /** By passenger key. */
  passengers: Record<string, PassengerCheckInRequirements>;
}

interface PassengerCheckInRequirements {
  passengerKey: string;
  isValid?: boolean;
  invalidSsrs: string[];
}

/** By passenger key: the passenger's status on each segment of the journey. */
export type BookingCheckInJourneyStatus = Record<string, SegmentCheckInStatus[]>;

interface SegmentCheckInStatus {
  /** A `LiftStatus`. */
  status: number;
  identifier: { carrierCode: string; identifier: string; opSuffix?: string };
}

/** How the airline reaches the traveller about flight changes, as entered during the check-in. */
export interface ContactDetails {
  email: string;
  phoneNumber: string;
}

/**
 * What the steps of a check-in need besides the booking. `passengerTypes` and `memberDocuments` are empty if they could not be
 * loaded.
 */
export interface CheckInKnowledge {
  requirements: BookingCheckInJourneyRequirements;
  passengerTypes: PassengerTypeAgeRange[];
  /** From the signed-in member's profile. Empty for a guest. */
  memberDocuments: TravelDocument[];
  /** Whether one of the flights is international. */
  isTransborder: boolean;
  isTravellingToUS: boolean;
}
