/** Numbered as in the reservation system. */
export enum BookingPaymentStatus {
  New = 0,
  Received = 1,
  Pending = 2,
  Approved = 3,
  Declined = 4,
  Unknown = 5,
  PendingCustomerAction = 6,
  Boarded = 7,
}

/** Numbered as in the reservation system. */
export enum BookingPaymentType {
  ExternalAccount = 0,
  PrePaid = 1,
  AgencyAccount = 2,
  CustomerAccount = 3,
  Voucher = 4,
  Loyalty = 5,
}

/** The role under which the app acts on a booking. */
export enum RoleCode {
  Webanon = 0,
  Checkin = 1,
  Irop = 2,
  Pnrmod = 3,
}

/** How the airline reaches a booking's contact. Numbered as in the reservation system. */
export enum DistributionOption {
  None = 0,
  Mail = 1,
  Email = 2,
  Fax = 3,
  MailFax = 4,
  Airport = 5,
  Hold = 6,
  Print = 7,
}

/** Numbered as in the reservation system. */
export enum NotificationPreference {
  None = 0,
  Promotional = 1,
}

/** What the app does when a notification is pressed. */
export enum NotificationAction {
  None = 0,
  Default = 1,
  Dismiss = 2,
  CheckIn = 3,
  FlightDetails = 4,
}
