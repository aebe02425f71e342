import type {
  ChangeReason,
  ChargeType,
  FareApplicationType,
  FeeType,
  Gender,
  LiftStatus,
  PaymentStatus,
  PaymentType,
  PhoneType,
  SegmentType,
} from './codes';

/**
 * A booking, from which the services build their responses. Times, terminals and the balance are not stored, but worked out for
 * each response.
 */
export interface Booking {
  recordLocator: string;
  bookedDate: string;
  expirationDate: string;
  currencyCode: string;
  passengers: Passenger[];
  contacts: Contact[];
  journeys: Journey[];
  payments: Payment[];
  comments: string[];
  partnerLocators: PartnerLocator[];
}

interface PartnerLocator {
  recordCode: string;
  owningSystemCode: string;
}

export interface Name {
  first: string;
  middle?: string;
  last: string;
  title?: string;
  suffix?: string;
}

export interface Passenger {
  passengerKey: string;
  typeCode: 'ADT' | 'CHD';
  name: Name;
  gender: Gender;
  dateOfBirth: string | null;
  residentCountry: string | null;
  customerNumber: string | null;
  programLevel: string | null;
  /**
   * The sandbox checks in a `Selectee`, but their boarding pass says that security wants to search them. An `Inhibited` passenger
   * can only be checked in by an agent.
   */
  screening: 'Clear' | 'Selectee' | 'Inhibited';
  fees: Fee[];
  addresses: PassengerAddress[];
  documents: TravelDocument[];
  infant: Infant | null;
}

export interface Infant {
  name: Name;
  gender: Gender;
  dateOfBirth: string;
  documents: TravelDocument[];
  fees: Fee[];
}

export interface Address {
  lineOne?: string;
  lineTwo?: string;
  lineThree?: string;
  city?: string;
  provinceState?: string;
  postalCode?: string;
  countryCode?: string;
}

interface PassengerAddress extends Address {
  addressKey: string;
  phone?: string;
  stationCode?: string;
  /** The kind of address. 0: residence, 1: in the country of destination, 2: emergency, 3: contact. */
  status?: number;
}

export interface TravelDocument {
  documentKey: string;
  documentTypeCode: string;
  number?: string;
  issuedByCode?: string;
  nationality?: string;
  birthCountry?: string;
  issuedDate?: string;
  expirationDate?: string;
  dateOfBirth?: string;
  name: Partial<Name>;
}

export interface PhoneNumber {
  type: PhoneType;
  number: string;
}

export interface Contact {
  /** "P" for the primary contact, "E" for the emergency contact. */
  typeCode: string;
  name: Partial<Name>;
  emailAddress: string | null;
  phoneNumbers: PhoneNumber[];
  address: Address | null;
  customerNumber: string | null;
  cultureCode: string | null;
  sourceOrganization: string | null;
  companyName: string | null;
  distributionOption?: number;
  notificationPreference?: number;
}

export interface Journey {
  journeyKey: string;
  segments: Segment[];
}

/** A segment always has a single leg: the flight that `flightKey` refers to. */
export interface Segment {
  segmentKey: string;
  flightKey: string;
  type: SegmentType;
  changeReason: ChangeReason;
  /** The cancelled flight that the passengers had before the airline moved them to this one. */
  replacedFlightKey?: string;
  isStandby: boolean;
  isSaved: boolean;
  fares: Fare[];
  passengers: PassengerSegment[];
}

export interface Fare {
  productClass: string;
  classOfService: string;
  fareBasisCode: string;
  applicationType: FareApplicationType;
  passengerFares: { passengerType: string; charges: Charge[] }[];
}

export interface Charge {
  type: ChargeType;
  code: string;
  detail: string;
  /** Depending on its type, a charge is in loyalty points or in the booking's currency. */
  amount: number;
}

export interface PassengerSegment {
  passengerKey: string;
  liftStatus: LiftStatus;
  boardingSequence: number | null;
  bundleCode: string | null;
  seat: Seat | null;
  ssrs: Ssr[];
}

interface Seat {
  designator: string;
  isSaved: boolean;
}

export interface Ssr {
  ssrKey: string;
  code: string;
  note: string;
  feeCode: string | null;
  isInBundle: boolean;
  isSaved: boolean;
}

export interface Fee {
  feeKey: string;
  code: string;
  type: FeeType;
  detail: string;
  note: string;
  ssrCode: string | null;
  flightReference: string | null;
  charges: Charge[];
  isSaved: boolean;
}

export interface Payment {
  paymentKey: string;
  /** For a refund, the key of the payment that it refunds. */
  parentKey: string | null;
  /** Whether responses name the payment that this refund belongs to. The real airline does not always do this. */
  revealsParent: boolean;
  methodCode: string;
  type: PaymentType;
  status: PaymentStatus;
  /** The amount of a refund is negative. */
  amount: number;
  accountName: string | null;
  accountNumber: string | null;
  expirationDate: string | null;
  createdDate: string;
}
