/*
 * Checks which of the offered fares `getFilteredFares` keeps, and in which order. Offers and
 * results are written as short texts, which `parseFares` and `formatFares` convert in opposite
 * directions.
 */
import type { ChangeFlightFare } from '../records/flightOffers';
import { getFilteredFares } from './fareSelection';

/** "Holdra 100", or "Holdra 100+5000" with points. */
function parseFares(text: string): ChangeFlightFare[] {
  return text.split(', ').map(fare => {
    const [productIdentifier = '', price = ''] = fare.split(' ');
    // Without a plus sign there is no second part, so the points stay undefined.
    const [totalAmount, pointsAmount] = price.split('+').map(Number);
    return {
      productIdentifier,
      totalAmount: totalAmount ?? 0,
      pointsAmount,
      availableFareCharges: [],
    };
  });
}

const formatFares = (fares: readonly ChangeFlightFare[]) =>
  fares
    .map(
      it =>
        `${it.productIdentifier} ${it.totalAmount}${it.pointsAmount ? `+${it.pointsAmount}` : ''}`,
    )
    .join(', ');

/**
 * The families stand in ascending order and the price equals the rank, so a result shows at once
 * where the list was cut.
 */
const ALL_FARES = 'Basic 1, Holdra 2, Flexible 3, Wendle 4, Corvo 5, Pinnar 6';

// A fare is dropped if a better one costs less: Basic 120 gives way to Holdra 100. At equal prices
// Wendle displaces Flexible, but Holdra and Flexible both stay. Wendle 300 survives Corvo 200,
// whereas Corvo 260 loses to Pinnar 250. Within a family, the lowest amount wins, then the fewest
// points. With a present fare, lower families are left out.
test.each([
  // present fare, fares on offer, fares that are shown
  ['', 'Basic 120, Holdra 100, Flexible 150, Wendle 200', 'Holdra 100, Flexible 150, Wendle 200'],
  ['', 'Basic 80, Holdra 90, Flexible 95, Wendle 90', 'Basic 80, Wendle 90'],
  ['', 'Holdra 100, Flexible 100', 'Holdra 100, Flexible 100'],
  ['', 'Flexible 100, Wendle 100', 'Wendle 100'],
  ['', 'Wendle 300, Corvo 200', 'Wendle 300, Corvo 200'],
  ['', 'Wendle 300, Corvo 260, Pinnar 250', 'Wendle 300, Pinnar 250'],
  ['', 'Corvo 250, Pinnar 250', 'Corvo 250, Pinnar 250'],
  ['', 'Points.Holdra.Sale 100+5000, Holdra 100+3000, Holdra 120', 'Holdra 100+3000'],
  ['', 'Pinnar 6, Wendle 4, Basic 1', 'Basic 1, Wendle 4, Pinnar 6'],
  ['Brevanpass.Flexible', ALL_FARES, 'Flexible 3, Wendle 4, Corvo 5, Pinnar 6'],
  ['Reaccommodation', ALL_FARES, 'Wendle 4, Corvo 5, Pinnar 6'],
  ['Corvo', ALL_FARES, 'Corvo 5, Pinnar 6'],
  ['Unavailable', ALL_FARES, 'Pinnar 6'],
])(
  'with the present fare "%s", the offer %s leads to %s',
  (currentIdentifier, offered, expected) => {
    const fares = parseFares(offered);
    const selection = getFilteredFares({ fares, includesOthers: false, currentIdentifier });
    expect(formatFares(selection.fares)).toBe(expected);
  },
);

test('of the fares without a family, only the cheapest is included, and only on request', () => {
  // Wendle and Corvo rank below the present Pinnar and are left out, although Corvo costs 40 as
  // well. Of the other two, 40 beats 50.
  const offer = {
    fares: parseFares('Reaccommodation 50, Unavailable 40, Wendle 60, Corvo 40'),
    currentIdentifier: 'Pinnar',
  };
  expect(getFilteredFares({ ...offer, includesOthers: false }).fares).toEqual([]);
  const { fares } = getFilteredFares({ ...offer, includesOthers: true });
  expect(formatFares(fares)).toBe('Unavailable 40');
});
