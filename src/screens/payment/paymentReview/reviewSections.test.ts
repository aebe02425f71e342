import { getPriceDetails } from '@/model/cart';
import { ChargeType, PriceDetailsType } from '@/model/enumerations';
import type { PriceDetails, ShoppingCartJourney } from '@/model/records';

import { listCharges, listCredits } from './reviewSections';

const { FarePrice, Tax, ServiceCharge, Discount } = ChargeType;

/** Charges as [code, type, amount]. */
const price = (type: PriceDetailsType, ...items: [string, ChargeType, number][]) =>
  getPriceDetails(
    type,
    items.map(([feeCode, chargeType, amount]) => ({ feeCode, type: chargeType, amount, count: 1 })),
  );

const makeJourney = (
  charges: PriceDetails[],
  credits: PriceDetails[] = [],
  isDepartingJourney = true,
): ShoppingCartJourney => ({
  charges,
  credits,
  isDepartingJourney,
  bundleCharges: [],
  hasCharges: charges.length > 0,
  hasCredits: credits.length > 0,
});

const { AirTransportationCharges, Taxes, Seats, Baggage, UncategorizedFees } = PriceDetailsType;

test('each line has the name of its fee, and a base fare also has the price per passenger if it is the same for all', () => {
  const section = listCharges([
    makeJourney([
      price(AirTransportationCharges, ['', FarePrice, 150], ['', FarePrice, 150]),
      price(AirTransportationCharges, ['', FarePrice, 150], ['', FarePrice, 99]),
      price(Taxes, ['GST', Tax, 7.5], ['GST', Tax, 7.5]),
      price(Seats, ['SET', ServiceCharge, 14], ['SET', ServiceCharge, 38]),
      price(Baggage, ['N3W', ServiceCharge, 5], ['SALE', Discount, -2]),
      price(UncategorizedFees, ['PETC', ServiceCharge, 50], ['GST', Tax, 2.5]),
    ]),
  ]);
  const lines = section?.subCategories.flatMap(({ name, subItems }) =>
    subItems.map(item => [name, item.name, item.cost]),
  );
  expect(lines).toEqual([
    ['Air Transportation Charges', 'Base Fare (2 x $150)', 300],
    ['Air Transportation Charges', 'Base Fare', 249],
    ['Taxes', 'Goods and Services Tax (GST)', 15],
    ['Seats', 'Seat Fee x 2', 52],
    ['Baggage', 'N3W x 1', 5],
    ['Baggage', 'SALE', -2],
    ['Pet in Cabin', 'Pet in Cabin x 1', 50],
    ['Pet in Cabin', 'Goods and Services Tax (GST)', 2.5],
  ]);
  expect(section?.subtotal).toBe(671.5);
});

test('amounts that add up to zero are left out, even if there is a rounding error', () => {
  const nothing = price(Seats, ['SET', ServiceCharge, 0.3], ['SET', ServiceCharge, -0.1 - 0.2]);
  const credit = (amount: number) => price(Seats, ['SET', ServiceCharge, amount]);
  expect(listCharges([makeJourney([nothing])])).toBeUndefined();

  const out = makeJourney([], [nothing]);
  const back = makeJourney([], [credit(-14)], false);
  expect(listCredits([out, back], [300, 200])).toMatchObject({
    subtotal: -14,
    points: 200,
    subCategories: [{ name: 'Return flight', subtotal: -14, points: 200 }],
  });
  expect(listCredits([makeJourney([], [credit(14)]), back])).toBeUndefined();
});
