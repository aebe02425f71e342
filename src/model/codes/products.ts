import { FareType } from '../enumerations/fares';
import type { Booking } from '../records/booking';

export enum BrevanProductClasses {
  Basic = 'Basic',
  Holdra = 'Holdra',
  Flexible = 'Flexible',
  Wendle = 'Wendle',
  Corvo = 'Corvo',
  Pinnar = 'Pinnar',
  Brevanpass = 'Brevanpass',
  MixedFares = 'MixedFares',
  Reaccommodation = 'Reaccommodation',
  Unavailable = 'Unavailable',
}

/**
 * The identifier of each product class. It always contains the name of the fare family, and is searched for that name:
 * "Points.Holdra.Sale" is a `Holdra` fare.
 */
export const BREVAN_PRODUCT_CODES: Readonly<Record<string, string>> = {
  BS: 'Basic',
  SS: 'Basic.Sale',
  FI: 'Holdra',
  SI: 'Holdra.Sale',
  FL: 'Flexible',
  SL: 'Flexible.Sale',
  FR: 'Wendle',
  SR: 'Wendle.Sale',
  NV: 'Corvo',
  SV: 'Corvo.Sale',
  UL: 'Pinnar',
  US: 'Pinnar.Sale',
  PI: 'Brevanpass.Holdra',
  PL: 'Brevanpass.Flexible',
  PF: 'Brevanpass.Wendle',
  P0: 'Points.Pinnar',
  P1: 'Points.Holdra',
  P2: 'Points.Flexible',
  P3: 'Points.Wendle',
  P4: 'Points.Holdra.Sale',
  P5: 'Points.Flexible.Sale',
  P6: 'Points.Wendle.Sale',
  P9: 'Points.Corvo',
  C0: 'PointsAndCash.Pinnar.Sale',
  C1: 'PointsAndCash.Holdra',
  C2: 'PointsAndCash.Flexible',
  C3: 'PointsAndCash.Wendle',
  C4: 'PointsAndCash.Holdra.Sale',
  C5: 'PointsAndCash.Flexible.Sale',
  C6: 'PointsAndCash.Wendle.Sale',
  C9: 'PointsAndCash.Corvo.Sale',
  NN: 'Upgrade.Corvo',
  UU: 'Upgrade.Pinnar',
};

export enum BREVAN_FARE_CATEGORIES {
  BrevanClassic = '1',
  BrevanReserve = '2',
}

const { BrevanClassic, BrevanReserve } = BREVAN_FARE_CATEGORIES;

const FARE_FAMILIES = [
  { name: BrevanProductClasses.Basic, type: FareType.Basic, category: BrevanClassic },
  { name: BrevanProductClasses.Holdra, type: FareType.Standard, category: BrevanClassic },
  { name: BrevanProductClasses.Flexible, type: FareType.Flexible, category: BrevanClassic },
  { name: BrevanProductClasses.Wendle, type: FareType.Wendle, category: BrevanClassic },
  { name: BrevanProductClasses.Corvo, type: FareType.Corvo, category: BrevanReserve },
  { name: BrevanProductClasses.Pinnar, type: FareType.Pinnar, category: BrevanReserve },
];

const FAMILY_BY_CODE = Object.entries(BREVAN_PRODUCT_CODES).flatMap(([code, identifier]) =>
  FARE_FAMILIES.filter(({ name }) => identifier.includes(name)).map(family => ({
    code,
    ...family,
  })),
);

export const BREVAN_FARE_TYPE_CODES: Readonly<Record<string, FareType>> = Object.fromEntries(
  FAMILY_BY_CODE.map(({ code, type }) => [code, type]),
);

export const BREVAN_FARE_CATEGORIES_CODES: Readonly<Record<string, BREVAN_FARE_CATEGORIES>> = {
  ...Object.fromEntries(FAMILY_BY_CODE.map(({ code, category }) => [code, category])),
  // These have a category, but no fare family.
  P7: BrevanClassic,
  P8: BrevanClassic,
  C7: BrevanClassic,
  C8: BrevanClassic,
  S5: BrevanClassic,
  S0: BrevanClassic,
  S8: BrevanReserve,
  S3: BrevanReserve,
};

/** The product class of a journey's first flight, or an empty text. */
export function getJourneyProductClass(booking: Booking | undefined, journeyKey: string): string {
  const journey = booking?.journeys.find(candidate => candidate.journeyKey === journeyKey);
  return journey?.segments[0]?.fares[0]?.productClass ?? '';
}

export function getProductIdentifierByCode(
  code: string | undefined,
  isReaccommodation = false,
): string {
  if (isReaccommodation) return BrevanProductClasses.Reaccommodation;
  return BREVAN_PRODUCT_CODES[code ?? ''] ?? BrevanProductClasses.Unavailable;
}
