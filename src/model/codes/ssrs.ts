export const PET_SSR_CODE = 'PETC';
export const UNACOMPANIED_MINOR_SSR_CODE = 'UMNR';
export const CARRY_ON_BAG_SSR_CODE = 'CABG';

/** A passenger with one of these services cannot choose a seat in the app, because the airline assigns it. */
export const SEAT_RESTRICTED_SSRS: readonly string[] = [
  'ATTD',
  'BLND',
  'DEAF',
  'ESAN',
  'EXST',
  'LEO',
  'MAAS',
  'MEDA',
  'MEQT',
  'NFCZ',
  'OXYG',
  PET_SSR_CODE,
  'PFCZ',
  'SRVA',
  UNACOMPANIED_MINOR_SSR_CODE,
  'WCBD',
  'WCHC',
  'WCHR',
  'WCHS',
  'WCMP',
  'CAPO',
];

/** A passenger with one of these services cannot sit in an exit row. */
export const SEAT_RESTRICTED_SSRS_EXIT_ROW: readonly string[] = ['INF', 'LANG', 'CAPO'];

/**
 * The flights of a booking with one of these services cannot be changed in the app. Exceptions are staff travel, and flights that
 * were bought with points or a pass.
 */
export const CHANGE_FLIGHT_DISABLED_SSRS: readonly string[] = [
  'ATTD',
  UNACOMPANIED_MINOR_SSR_CODE,
  'EXST',
  'LEO',
  'CAPO',
];

export enum BagSSRCodes {
  FirstBag = '1BAG',
  SecondBag = '2BAG',
  ThirdBag = '3BAG',
  CarryOnBag = 'CABG',
}

/** The number of checked bags that each SSR stands for. */
export const CHECKED_BAG_SSR: Readonly<Record<string, number>> = {
  [BagSSRCodes.FirstBag]: 1,
  [BagSSRCodes.SecondBag]: 2,
  [BagSSRCodes.ThirdBag]: 3,
};

export const SPECIAL_BAG_TYPES: readonly string[] = ['BIKE', 'WEAP'];

/** All SSRs for bags, then those for meals. They are also used if the airline's catalogue does not group its SSRs. */
export const ALL_BAG_SSR_CODES: readonly string[] = [
  'CABG',
  '1BAG',
  '1GBG',
  '2BAG',
  '2GBG',
  '3BAG',
  '3GBG',
  'BIKE',
  'WEAP',
  'BDL',
];
export const ALL_MEAL_SSR_CODES: readonly string[] = [];
