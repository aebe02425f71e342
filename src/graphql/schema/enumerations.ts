/**
 * The enumerations of the reservation system's GraphQL schema, whose values are texts. REST resources and most of our records use
 * the numbers of the enumerations in `@/model` instead. Some of those have the same names, but they are other types.
 */
export enum BookingMessageHistoryType {
  BaggageMessage = 'BaggageMessage',
  Emd = 'EMD',
  ETicket = 'ETicket',
  GovernmentSecurity = 'GovernmentSecurity',
  Iatci = 'Iatci',
  PnrGovernment = 'PnrGovernment',
  TeletypeMessage = 'TeletypeMessage',
}

export enum BookingPaymentStatus {
  Approved = 'Approved',
  Declined = 'Declined',
  New = 'New',
  Pending = 'Pending',
  PendingCustomerAction = 'PendingCustomerAction',
  Received = 'Received',
  Unknown = 'Unknown',
}

export enum ChangeReasonCodes {
  InvoluntaryFlyAhead = 'InvoluntaryFlyAhead',
  Irop = 'Irop',
  Move = 'Move',
  NoChange = 'NoChange',
  ScheduleChange = 'ScheduleChange',
  SelfServiceRebooking = 'SelfServiceRebooking',
  VoluntaryFlyAhead = 'VoluntaryFlyAhead',
}

export enum ChargeType {
  AddOnsCancelFee = 'AddOnsCancelFee',
  AddOnsFee = 'AddOnsFee',
  AddOnsMarkup = 'AddOnsMarkup',
  AddOnsPrice = 'AddOnsPrice',
  Calculated = 'Calculated',
  ConnectionAdjustmentAmount = 'ConnectionAdjustmentAmount',
  Discount = 'Discount',
  DiscountPoints = 'DiscountPoints',
  DynamicFareAdjustment = 'DynamicFareAdjustment',
  FarePoints = 'FarePoints',
  FarePrice = 'FarePrice',
  FareSurcharge = 'FareSurcharge',
  IncludedAddOnsFee = 'IncludedAddOnsFee',
  IncludedTax = 'IncludedTax',
  IncludedTravelFee = 'IncludedTravelFee',
  Note = 'Note',
  Points = 'Points',
  PromotionDiscount = 'PromotionDiscount',
  ServiceCharge = 'ServiceCharge',
  Tax = 'Tax',
  TravelFee = 'TravelFee',
}

export enum DepartureStatus {
  Boarding = 'Boarding',
  Cancelled = 'Cancelled',
  Default = 'Default',
  Delayed = 'Delayed',
  Departed = 'Departed',
  SeeAgent = 'SeeAgent',
}

export enum FareApplicationType {
  Governing = 'Governing',
  Route = 'Route',
  Sector = 'Sector',
}

export enum FeeType {
  AtpcoBagFee = 'ATPCOBagFee',
  All = 'All',
  BaggageFee = 'BaggageFee',
  BaseFare = 'BaseFare',
  ConvenienceFee = 'ConvenienceFee',
  ExtraBagFee = 'ExtraBagFee',
  FareSurcharge = 'FareSurcharge',
  NameChangeFee = 'NameChangeFee',
  NonFlightServiceFee = 'NonFlightServiceFee',
  PaymentFee = 'PaymentFee',
  PenaltyFee = 'PenaltyFee',
  PromotionDiscount = 'PromotionDiscount',
  SeatFee = 'SeatFee',
  ServiceBundle = 'ServiceBundle',
  ServiceFee = 'ServiceFee',
  SpoilageFee = 'SpoilageFee',
  SsrFee = 'SsrFee',
  Tax = 'Tax',
  TravelFee = 'TravelFee',
  UpgradeFee = 'UpgradeFee',
}

export enum FlightType {
  All = 'All',
  Connect = 'Connect',
  Direct = 'Direct',
  NonStop = 'NonStop',
  None = 'None',
  Through = 'Through',
}

export enum Gender {
  Female = 'Female',
  Male = 'Male',
  Xx = 'XX',
}

/** The operational status of a leg. */
export enum LegStatus {
  BlockAllActivities = 'BlockAllActivities',
  Canceled = 'Canceled',
  Closed = 'Closed',
  ClosedPending = 'ClosedPending',
  Mishap = 'Mishap',
  Normal = 'Normal',
  Suspended = 'Suspended',
}

export enum LiftStatus {
  Boarded = 'Boarded',
  CheckedIn = 'CheckedIn',
  Default = 'Default',
  NoShow = 'NoShow',
}

/** Which journeys to look for in the timetable. */
export enum OperationsFlightType {
  All = 'All',
  Connect = 'Connect',
  Direct = 'Direct',
  NonStop = 'NonStop',
  Through = 'Through',
}

export enum PaymentMethodType {
  AgencyAccount = 'AgencyAccount',
  CustomerAccount = 'CustomerAccount',
  ExternalAccount = 'ExternalAccount',
  Loyalty = 'Loyalty',
  PrePaid = 'PrePaid',
  Voucher = 'Voucher',
}

export enum PhoneNumberType {
  Fax = 'Fax',
  Home = 'Home',
  Mobile = 'Mobile',
  Other = 'Other',
  Work = 'Work',
}

export enum SeatAssignmentMode {
  AutoDetermine = 'AutoDetermine',
  PreSeatAssignment = 'PreSeatAssignment',
  WebCheckIn = 'WebCheckIn',
}

export enum SegmentTypes {
  CodeShareMarketing = 'CodeShareMarketing',
  CodeShareOperating = 'CodeShareOperating',
  InterlineInbound = 'InterlineInbound',
  InterlineOutbound = 'InterlineOutbound',
  Normal = 'Normal',
  Passive = 'Passive',
}

export enum TravelLocationsRequired {
  BothTravel = 'BothTravel',
  FromTravel = 'FromTravel',
  None = 'None',
  ToTravel = 'ToTravel',
}
