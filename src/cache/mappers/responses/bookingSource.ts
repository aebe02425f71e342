import { memberByName } from '@/model/enumerations';
import type {
  BookingBreakdownJourney,
  BookingComment,
  BookingContactName,
  BookingDesignator,
  BookingPaymentAmount,
  BookingPaymentDetail,
  BookingRecordLocator,
  BookingRetrieveInfo,
  BookingSegmentIdentifier,
  LegInformation,
  PassengerAddress,
  PassengerName,
  PassengerProgram,
  PassengerSegmentPassengerSsr,
  PassengerTravelDocument,
} from '@/model/records';
import { mapRecordValues } from '@/model/utilities';

import { itemsOf, type Sparse } from './answers';

/**
 * A booking as the reservation system describes it, in REST or in GraphQL. The two use the same names and differ only
 * in how they write a member of an enumeration and items that have keys.
 */
export type BookingSource = Sparse<{
  recordLocator: string;
  currencyCode: string;
  bookingKey: string;
  info: BookingRetrieveInfo;
  breakdown: {
    balanceDue: number;
    pointsBalanceDue: number;
    authorizedBalanceDue: number;
    totalPoints: number;
    journeys: Keyed<BookingBreakdownJourney>;
  };
  comments: BookingComment[];
  contacts: Keyed<ContactSource>;
  passengers: Keyed<PassengerSource>;
  journeys: JourneySource[];
  locators: BookingRecordLocator;
  payments: PaymentSource[];
}>;

export type ContactSource = Sparse<{
  contactTypeCode: string;
  customerNumber: string;
  emailAddress: string;
  name: BookingContactName;
  phoneNumbers: { type: Member; number: string }[];
}>;

export type PaymentSource = Sparse<{
  paymentKey: string;
  code: string;
  accountId: number;
  createdDate: string;
  status: Member;
  type: Member;
  details: BookingPaymentDetail;
  amounts: BookingPaymentAmount;
}>;

export type PassengerSource = Sparse<{
  passengerKey: string;
  customerNumber: string;
  passengerTypeCode: string;
  name: PassengerName;
  info: { gender: Member; dateOfBirth: string };
  program: PassengerProgram;
  fees: FeeSource[];
  infant: InfantSource;
  addresses: PassengerAddress[];
  travelDocuments: TravelDocumentSource[];
}>;

type InfantSource = Sparse<{
  gender: Member;
  dateOfBirth: string;
  name: PassengerName;
  fees: FeeSource[];
  travelDocuments: TravelDocumentSource[];
}>;

export type FeeSource = Sparse<{
  flightReference: string;
  code: string;
  detail: string;
  isConfirmed: boolean;
  isConfirming: boolean;
  serviceCharges: ServiceChargeSource[];
  type: Member;
  ssrCode: string;
  note: string;
  passengerFeeKey: string;
}>;

export type ServiceChargeSource = Sparse<{
  amount: number;
  code: string;
  detail: string;
  type: Member;
  currencyCode: string;
  foreignAmount: number;
  foreignCurrencyCode: string;
  ticketCode: string;
}>;

export type TravelDocumentSource = Sparse<Omit<PassengerTravelDocument, 'key'>>;

export type JourneySource = Sparse<{
  flightType: Member;
  stops: number;
  designator: BookingDesignator;
  journeyKey: string;
  segments: SegmentSource[];
}>;

export type SegmentSource = Sparse<{
  designator: BookingDesignator;
  segmentType: Member;
  segmentKey: string;
  legs: LegSource[];
  identifier: BookingSegmentIdentifier;
  externalIdentifier: BookingSegmentIdentifier;
  international: boolean;
  flightReference: string;
  fares: FareSource[];
  passengerSegment: Keyed<PassengerSegmentSource>;
  isConfirming: boolean;
  isStandby: boolean;
  changeReasonCode: Member;
}>;

export type LegSource = Sparse<{
  designator: BookingDesignator;
  legKey: string;
  operationsInfo: { departureStatus: Member };
  legInfo: LegInformation;
  flightReference: string;
}>;

export type FareSource = Sparse<{
  fareApplicationType: Member;
  productClass: string;
  fareBasisCode: string;
  classOfService: string;
  passengerFares: { passengerType: string; serviceCharges: ServiceChargeSource[] }[];
}>;

export type PassengerSegmentSource = Sparse<{
  passengerKey: string;
  liftStatus: Member;
  hasInfant: boolean;
  bundleCode: string;
  ssrs: PassengerSegmentPassengerSsr[];
  seats: SeatSource[];
}>;

export type SeatSource = Sparse<{
  unitKey: string;
  passengerKey: string;
  arrivalStation: string;
  compartmentDesignator: string;
  departureStation: string;
  unitDesignator: string;
  isPending: boolean;
  crossReferenceSeatingPreference: string;
  seatInformation: { propertyList: Keyed<string> };
}>;

/** A member of an enumeration: its number in REST, its name in GraphQL. */
type Member = number | string;

/** Items that have keys: an object in REST, a list of entries in GraphQL. */
type Keyed<Item> =
  | { [key: string]: Item | null | undefined }
  | ({ key?: string | null; value?: Item | null } | null | undefined)[];

export function readMember(
  enumeration: Readonly<Record<string, number | string>>,
  member: Member | null | undefined,
): number | undefined {
  return typeof member === 'string' ? memberByName(enumeration, member) : (member ?? undefined);
}

export function valuesOf<Item extends object>(
  items: Keyed<Item> | null | undefined,
): Partial<Item>[] {
  return itemsOf(
    Array.isArray(items) ? items.map(entry => entry?.value) : Object.values(items ?? {}),
  );
}

export function mapByKey<Item, Result>(
  items: Keyed<Item> | null | undefined,
  map: (item: Item | null | undefined) => Result,
): Record<string, Result> {
  if (!Array.isArray(items)) return mapRecordValues(items ?? {}, map);
  const keyed = items.filter(entry => entry?.key !== undefined);
  return Object.fromEntries(keyed.map(entry => [entry?.key ?? '', map(entry?.value)]));
}
