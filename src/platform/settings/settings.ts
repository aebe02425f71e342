/** The address of one of the airline's services, and the key for it. */
export interface ServiceSettings {
  url: string;
  apiKey: string;
}

export interface ClientCredentials {
  clientId: string;
  clientSecret: string;
}

/** Everything that differs between deployments. Nothing here is secret, because it can be read from the installed app. */
export interface Settings {
  /** This number must be higher in each upload to the stores. */
  buildNumber: string;
  services: {
    /** The reservation system. Its REST resources and GraphQL operations have the same root address. */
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
  /** These numbers contain only digits. Texts show them in the format of their language. */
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
  /** The address from which a browser gets the push messages of the sandbox airline. Only set in development. */
  developmentPushUrl?: string;
  /** "on" adds the playground, which is for developers and testers. */
  playground?: string;
}

type Paths<T, Prefix extends string = ''> = {
  [K in keyof T & string]-?: NonNullable<T[K]> extends string
    ? `${Prefix}${K}`
    : Paths<T[K], `${Prefix}${K}.`>;
}[keyof T & string];

/** The path of a setting in `Settings`, for example "services.loyalty.apiKey". */
export type SettingPath = Paths<Settings>;
