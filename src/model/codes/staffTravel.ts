/** The product codes of staff and crew travel. */
export enum StaffTravelProductClasses {
  Leisure = 'ZC',
  JumpSeat = 'ZP',
  OtherJumpSeat = 'ZD',
  ZedHigh = 'ZH',
  ZedMedium = 'ZM',
  ZedLow = 'ZL',
  GroundStaffStandby = 'ZZ',
  PartnerStandby = 'ZR',
  BusinessStandby = 'ZN',
  CrewDH = 'ZK',
  StaffTravelOther = 'ZX',
  BusinessConfirmed = 'SB',
  StaffTravelLeisureConfirmedS = 'LS',
  StaffTravelLeisureConfirmedN = 'LN',
  StaffTravelLeisureConfirmedY = 'LY',
  StaffTravelConfirmedLeisureExecs = 'SY',
  BrevanClassicBusinessTravelConfirmed = 'ZB',
  BrevanReserveBusinessTravelConfirmed = 'ZU',
  BrevanClassicExecutiveLeisureConfirmed = 'ZF',
  BrevanReserverExecutiveLeisureConfirmed = 'ZW',
  CrewDHZI = 'ZI',
  CrewDHZQ = 'ZQ',
  BrevanClassicOABusinessTravelConfirmed = 'ZE',
  BrevanReserveOABusinessTravelConfirmed = 'ZV',
  BrevanReserveExecutiveConfirmed = 'S8',
  BrevanClassicExecutiveConfirmed = 'S5',
  BrevanReserveBusinessConfirmed = 'S3',
  BrevanClassicBusinessConfirmed = 'S0',
}

/** The fares of flights that are paid with a flight pass, which a member has bought in advance. */
export const PASS_FARES: readonly string[] = ['PI', 'PL', 'PF'];

const Staff = StaffTravelProductClasses;

/** The fares of the airline's staff and crew, confirmed or standby. */
export const STAFF_FARES: readonly string[] = [
  Staff.CrewDH,
  Staff.OtherJumpSeat,
  Staff.Leisure,
  Staff.JumpSeat,
  Staff.StaffTravelOther,
  Staff.BrevanClassicBusinessConfirmed,
  Staff.BrevanClassicExecutiveConfirmed,
  Staff.BrevanReserveBusinessConfirmed,
  Staff.BrevanReserveExecutiveConfirmed,
  Staff.BusinessConfirmed,
  Staff.BusinessStandby,
  Staff.StaffTravelLeisureConfirmedN,
  Staff.StaffTravelLeisureConfirmedS,
  Staff.StaffTravelLeisureConfirmedY,
];

/** Among the flights with a staff fare, only those with one of these fares can be changed in the app. */
export const CONFIRMED_STAFF_FARES: readonly string[] = [
  Staff.BusinessConfirmed,
  Staff.BrevanClassicExecutiveConfirmed,
  Staff.BrevanClassicBusinessConfirmed,
  Staff.BrevanReserveExecutiveConfirmed,
  Staff.BrevanReserveBusinessConfirmed,
  Staff.BrevanClassicExecutiveLeisureConfirmed,
  Staff.BrevanReserverExecutiveLeisureConfirmed,
];
