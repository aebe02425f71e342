import { findEnumMember } from '@/model/enumerations';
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

import { itemsOf, type Sparse } from './sparseResponses';

/**
 * A booking in a response of the reservation system, from REST or GraphQL. Both use the same field names. They differ only in how
 * they write members of enumerations, and items with keys.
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
  phoneNumbers: { type: EnumMember; number: string }[];
}>;

export type PaymentSource = Sparse<{
  paymentKey: string;
  code: string;
  accountId: number;
  createdDate: string;
  status: EnumMember;
  type: EnumMember;
  details: BookingPaymentDetail;
  amounts: BookingPaymentAmount;
}>;

export type PassengerSource = Sparse<{
  passengerKey: string;
  customerNumber: string;
  passengerTypeCode: string;
  name: PassengerName;
  info: { gender: EnumMember; dateOfBirth: string };
  program: PassengerProgram;
  fees: FeeSource[];
  infant: InfantSource;
  addresses: PassengerAddress[];
  travelDocuments: TravelDocumentSource[];
}>;

type InfantSource = Sparse<{
  gender: EnumMember;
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
  type: EnumMember;
  ssrCode: string;
  note: string;
  passengerFeeKey: string;
}>;

export type ServiceChargeSource = Sparse<{
  amount: number;
  code: string;
  detail: string;
  type: EnumMember;
  currencyCode: string;
  foreignAmount: number;
  foreignCurrencyCode: string;
  ticketCode: string;
}>;

export type TravelDocumentSource = Sparse<Omit<PassengerTravelDocument, 'key'>>;

export type JourneySource = Sparse<{
  flightType: EnumMember;
  stops: number;
  designator: BookingDesignator;
  journeyKey: string;
  segments: SegmentSource[];
}>;

export type SegmentSource = Sparse<{
  designator: BookingDesignator;
  segmentType: EnumMember;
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
  changeReasonCode: EnumMember;
}>;

export type LegSource = Sparse<{
  designator: BookingDesignator;
  legKey: string;
  operationsInfo: { departureStatus: EnumMember };
  legInfo: LegInformation;
  flightReference: string;
}>;

export type FareSource = Sparse<{
  fareApplicationType: EnumMember;
  productClass: string;
  fareBasisCode: string;
  classOfService: string;
  passengerFares: { passengerType: string; serviceCharges: ServiceChargeSource[] }[];
}>;

export type PassengerSegmentSource = Sparse<{
  passengerKey: string;
  liftStatus: EnumMember;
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
type EnumMember = number | string;

/** Items that have keys: an object in REST, a list of entries in GraphQL. */
type Keyed<Item> =
  | { [key: string]: Item | null | undefined }
  | ({ key?: string | null; value?: Item | null } | null | undefined)[];

export function findEnumNumber(
  enumeration: Readonly<Record<string, number | string>>,
  member: EnumMember | null | undefined,
): number | undefined {
  return typeof member === 'string' ? findEnumMember(enumeration, member) : (member ?? undefined);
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
