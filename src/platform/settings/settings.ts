/** One of the airline's services: where it answers and the key it asks for. */
export interface ServiceSettings {
  url: string;
  apiKey: string;
}

export interface ClientCredentials {
  clientId: string;
  clientSecret: string;
}

/** Everything that differs from one deployment to the next. Nothing here is secret to whoever holds the app. */
export interface Settings {
  /** The stores take each number once, and every one must be higher than the last. */
  buildNumber: string;
  services: {
    /** The gateway's root: the REST resources and the GraphQL operations both lie below it. */
    reservations: ServiceSettings;
    identity: ServiceSettings;
    loyalty: ServiceSettings;
    airports: ServiceSettings;
    flightInformation: ServiceSettings;
    businessRules: ServiceSettings;
    ancillary: ServiceSettings;
    preferenceCentre: ServiceSettings;
    seatManager: ServiceSettings;
    wallet: ServiceSettings;
    barcodeSigning: ServiceSettings;
    flightAvailability: ServiceSettings;
    flightChange: ServiceSettings;
  };
  clients: {
    identity: ClientCredentials;
    businessRulesByRecordLocatorIdentity: ClientCredentials;
    loyalty: ClientCredentials;
    flightAvailability: ClientCredentials;
    flightChange: ClientCredentials;
  };
  monitoring: { beaconUrl: string; applicationId: string };
  /** Digits only, as they are dialled; the texts write them in each language's own form. */
  phoneNumbers: {
    callCentre: string;
    callCentreLocal: string;
    specialAssistance: string;
    holidayPackages: string;
  };
  mailboxes: { holidayPackages: string; groups: string };
  /** Host names of the web pages that the app opens. */
  hosts: {
    airline: string;
    chat: string;
    transportSecurity: string;
    transportRegulator: string;
    androidStore: string;
    iosStore: string;
    iosLegacyStore: string;
  };
  stores: { androidPackage: string; iosStoreId: string };
  /** Where the sandbox airline sends its push messages to a browser. Only development has it. */
  developmentPushUrl?: string;
  /** "on" adds the playground, which is for those who build and test the app. */
  playground?: string;
}

type Paths<T, Prefix extends string = ''> = {
  [K in keyof T & string]-?: NonNullable<T[K]> extends string
    ? `${Prefix}${K}`
    : Paths<T[K], `${Prefix}${K}.`>;
}[keyof T & string];

/** Where a setting stands in the record, for example "services.loyalty.apiKey". */
export type SettingPath = Paths<Settings>;
