/*
 * Checks which fare type and fare category follow from a product class and the flags of a journey,
 * and when its fares count as mixed. Each row of the table feeds both functions, but the agency
 * flag goes only to the fare type, as the category does not depend on it.
 */
import { makeJourney, makeSegment } from '../../../tests/support/bookings';
import { BREVAN_FARE_CATEGORIES } from '../codes/products';
import { ClassOfService, FareType } from '../enumerations/fares';
import { getFareCategoryByCode, getFareType, hasMixedFares } from './fareTypes';

const { BrevanClassic, BrevanReserve } = BREVAN_FARE_CATEGORIES;

const unknown = undefined;

// An unknown upgrade flag counts as not upgraded, while the other unknown flags make the fare
// unavailable. Mixed fares take precedence over a downgrade, and a downgrade over an upgrade.
test.each([
  // product class, agency booking, downgraded, mixed, upgraded
  ['FI', false, false, false, false, FareType.Standard, BrevanClassic],
  ['UL', false, false, false, false, FareType.Pinnar, BrevanReserve],
  ['FI', false, false, false, unknown, FareType.Standard, BrevanClassic],
  ['FI', false, false, false, true, FareType.Upgraded, BrevanReserve],
  ['UL', false, true, false, true, FareType.ReAccommodation, BrevanClassic],
  ['UL', false, true, true, false, FareType.Mixed, undefined],
  ['FI', true, false, true, false, FareType.Unavailable, undefined],
  ['FI', false, unknown, unknown, unknown, FareType.Unavailable, undefined],
  ['ZZ', false, false, false, false, FareType.Unavailable, undefined],
  [undefined, false, false, false, false, FareType.Unavailable, undefined],
] as const)(
  'fare %s, agency %s, downgraded %s, mixed %s, upgraded %s: %s',
  (productClass, isAgency, isDowngraded, isMixed, isUpgraded, fareType, category) => {
    expect(getFareType(productClass, isAgency, isDowngraded, isMixed, isUpgraded)).toBe(fareType);
    expect(getFareCategoryByCode(productClass, isDowngraded, isMixed, isUpgraded)).toBe(category);
  },
);

test('fares are mixed when some segments are downgraded, but not all', () => {
  const downgraded = makeSegment({ fares: [{ classOfService: ClassOfService.Downgrade }] });
  const unchanged = makeSegment({ fares: [{}] });
  const isMixed = (...segments: (typeof unchanged)[]) => hasMixedFares(makeJourney({ segments }));

  expect(isMixed(downgraded, unchanged)).toBe(true);
  expect(isMixed(downgraded, downgraded)).toBe(false);
  // `every` is true for no segments, so this case is false only because no segment is downgraded.
  expect(isMixed()).toBe(false);
});
