/** The person to whom the airline writes about a booking. */
export interface BookingPrimaryContact {
  phoneNumbers: {
    number: string;
    /** A `PhoneNumberType`. */
    type: number;
  }[];
  cultureCode?: string;
  address: {
    lineOne?: string;
    lineTwo?: string;
    lineThree?: string;
    countryCode?: string;
    provinceState?: string;
    city?: string;
    postalCode?: string;
  };
  emailAddress?: string;
  customerNumber?: string;
  sourceOrganization?: string;
  /** A `DistributionOption`. */
  distributionOption?: number;
  /** A `NotificationPreference`. */
  notificationPreference?: number;
  companyName?: string;
  name: {
    first?: string;
    middle?: string;
    last?: string;
    suffix?: string;
    title?: string;
  };
  contactTypeCode: string;
}
