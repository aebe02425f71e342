import type { TravelDocument } from './navitaireUser';
import type { PassengerTypeAgeRange } from './passengerType';

export interface BookingCheckinSettings {
  /** Time spans before departure, like "1.00:00:00". */
  checkedInOpenOffset: string;
  checkedInCloseOffset: string;
  /** Passengers with one of these cannot check in by themselves. */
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

/** Where the airline tells passengers of changes to their flights, as entered on a step. */
export interface ContactDetails {
  email: string;
  phoneNumber: string;
}

/** What the steps of a check-in want to know besides the booking. What could not be had is empty. */
export interface CheckInKnowledge {
  requirements: BookingCheckInJourneyRequirements;
  passengerTypes: PassengerTypeAgeRange[];
  /** In the profile of the member who is signed in. */
  memberDocuments: TravelDocument[];
  /** Whether a flight crosses the border of Canada. */
  isTransborder: boolean;
  isTravellingToUS: boolean;
}
