export enum PassengerType {
  Adult = 0,
  Child = 1,
  Infant = 2,
  LapInfant = 3,
  AdultWithLapInfant = 4,
}

/** Maps the reservation system's passenger type code. The code does not matter for a passenger with a lap infant. */
export function mapStringTypeToPassengerType(
  code: string | null | undefined,
  hasInfant = false,
): PassengerType {
  if (hasInfant) return PassengerType.AdultWithLapInfant;
  switch (code) {
    case 'CHD':
      return PassengerType.Child;
    case 'INF':
      return PassengerType.LapInfant;
    case 'Infant':
    case 'INS':
      return PassengerType.Infant;
    default:
      return PassengerType.Adult;
  }
}

/** The reservation system uses other numbers: see `mapGenderNumberToGenderEnum`. */
export enum Gender {
  Female = 0,
  Male = 1,
  XX = 2,
}

const GENDERS_IN_RESERVATIONS = [Gender.XX, Gender.Male, Gender.Female];

export function mapGenderNumberToGenderEnum(number: number | null | undefined): Gender | undefined {
  return GENDERS_IN_RESERVATIONS[number ?? -1];
}

/** A member's preferred language. */
export enum Language {
  English = 0,
  French = 1,
}

/** Numbered as in the reservation system. */
export enum NavitairePhoneType {
  Other = 0,
  Home = 1,
  Work = 2,
  Mobile = 3,
}

/** Numbered as in the reservation system. */
export enum PhoneNumberType {
  Other = 0,
  Home = 1,
  Work = 2,
  Mobile = 3,
  Fax = 4,
}

export enum TravelDocumentType {
  CanadianTravelNumber = 'CTN',
  KnownTravellerNumber = 'K',
  Passport = 'P',
  RedressNumber = 'RN',
}

export enum AddressType {
  Default = 'A',
  Home = 'H',
  Business = 'B',
  Agency = 'G',
  Work = 'W',
}

/** The purpose of an address that is entered at check-in. Numbered as in the reservation system. */
export enum ApisAddressStatus {
  Residence = 0,
  InCountry = 1,
  Emergency = 2,
  Contact = 3,
}

/** Numbered as in the reservation system. */
export enum TransitType {
  Default = 0,
  Origin = 1,
  Destination = 2,
  Both = 3,
}

/** The loyalty tiers. */
export enum BrevanProgramLevel {
  Basic = 'BAS',
  Tovin = 'TVN',
  Kaddo = 'KDO',
  Merrow = 'MRW',
  /** The code of the Merrow tier in the production system. */
  ProdMerrow = 'MRX',
  Zalen = 'ZLN',
}

/** Maps a tier code. Unknown codes count as the basic tier. */
export function getBrevanProgramLevel(code: string | null | undefined): BrevanProgramLevel {
  switch (code) {
    case BrevanProgramLevel.Tovin:
    case BrevanProgramLevel.Kaddo:
    case BrevanProgramLevel.Merrow:
    case BrevanProgramLevel.Zalen:
      return code;
    case BrevanProgramLevel.ProdMerrow:
      return BrevanProgramLevel.Merrow;
    default:
      return BrevanProgramLevel.Basic;
  }
}
