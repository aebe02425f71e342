import { FareType } from '../enumerations/fares';
import {
  BREVAN_FARE_CATEGORIES,
  BREVAN_FARE_CATEGORIES_CODES,
  BREVAN_FARE_TYPE_CODES,
  getProductIdentifierByCode,
} from './products';

const { BrevanClassic, BrevanReserve } = BREVAN_FARE_CATEGORIES;

test.each([
  ['SS', 'Basic.Sale', FareType.Basic, BrevanClassic],
  ['SI', 'Holdra.Sale', FareType.Standard, BrevanClassic],
  ['PL', 'Brevanpass.Flexible', FareType.Flexible, BrevanClassic],
  ['P3', 'Points.Wendle', FareType.Wendle, BrevanClassic],
  ['NN', 'Upgrade.Corvo', FareType.Corvo, BrevanReserve],
  ['C0', 'PointsAndCash.Pinnar.Sale', FareType.Pinnar, BrevanReserve],
  ['S3', 'Unavailable', undefined, BrevanReserve],
  ['P7', 'Unavailable', undefined, BrevanClassic],
  ['ss', 'Unavailable', undefined, undefined],
  ['', 'Unavailable', undefined, undefined],
])('product class "%s" is %s', (code, identifier, fareType, category) => {
  expect(getProductIdentifierByCode(code)).toBe(identifier);
  expect(BREVAN_FARE_TYPE_CODES[code]).toBe(fareType);
  expect(BREVAN_FARE_CATEGORIES_CODES[code]).toBe(category);
});

test('a journey in a lower cabin than booked is a reaccommodation, whatever its fare family', () => {
  expect(getProductIdentifierByCode('SI', true)).toBe('Reaccommodation');
});
