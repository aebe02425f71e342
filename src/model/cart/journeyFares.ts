import { signOfAmount } from '../amounts/compareAmounts';
import { ChargeType, FeeCategory } from '../enumerations/charges';
import type { BookingJourney } from '../records/bookingJourney';
import type { BookingPassenger } from '../records/bookingPassenger';
import type { ShoppingCartBreakdownItem } from '../records/shoppingCart';
import { groupBy } from '../utilities/lists';
import { creditItems, getItems, isDiscount, type ItemGroup, sumAmounts } from './chargeItems';
import type { JourneyPair } from './journeyPairs';

type Items = readonly ShoppingCartBreakdownItem[];

/** Surcharges with these codes belong to the fare, whatever their charge type. */
const AIR_TRANSPORTATION_CHARGE_CODES: readonly string[] = ['NAV'];

/**
 * Compares a journey's fares with those of the journey that it replaces. For new flights, the new fares are charged and the old
 * ones credited in full. If the flights are unchanged, only price differences are listed.
 */
export function getFareGroups(
  { journey, committedJourney }: JourneyPair,
  isNewJourney: boolean,
  passengers: readonly BookingPassenger[],
): ItemGroup[] {
  const passengerCounts = getPassengerByType(passengers);
  const charged = getFareCharges(journey, passengerCounts);
  const committed = getFareCharges(committedJourney, passengerCounts);
  const compare = isNewJourney ? getChargesAndCredits : getDifferences;
  return [
    ...compare(
      FeeCategory.AirTransportationCharges,
      charged.airTransportation,
      creditItems(committed.airTransportation),
    ),
    ...compare(FeeCategory.Taxes, charged.taxes, creditItems(committed.taxes)),
  ];
}

function getPassengerByType(passengers: readonly BookingPassenger[]): Map<string, number> {
  const counts = new Map<string, number>();
  for (const { passengerTypeCode: type } of passengers) {
    if (type) counts.set(type, (counts.get(type) ?? 0) + 1);
  }
  return counts;
}

/** One line for each charge and each passenger who pays it. Taxes with the same code are added up. */
function getFareCharges(
  journey: BookingJourney | undefined,
  passengerCounts: ReadonlyMap<string, number>,
) {
  const passengerFares = (journey?.segments ?? [])
    .flatMap(segment => segment.fares)
    .flatMap(fare => fare.passengerFares ?? []);
  const items = passengerFares.flatMap(({ passengerType, serviceCharges = [] }) => {
    const charges = getItems(serviceCharges);
    const taxes = charges.filter(item => getFareKind(item) === 'tax');
    const others = charges.filter(item => getFareKind(item) !== 'tax');
    const count = passengerCounts.get(passengerType) ?? 0;
    return [...others, ...mergeByCode(taxes)].flatMap(item =>
      Array.from({ length: count }, () => item),
    );
  });
  const ofKind = (kind: FareKind) => items.filter(item => getFareKind(item) === kind);
  return {
    airTransportation: [...ofKind('fare'), ...ofKind('discount'), ...ofKind('surcharge')],
    taxes: ofKind('tax'),
  };
}

type FareKind = 'fare' | 'discount' | 'surcharge' | 'tax';

function getFareKind(item: ShoppingCartBreakdownItem): FareKind {
  if (AIR_TRANSPORTATION_CHARGE_CODES.includes(item.feeCode ?? '')) return 'surcharge';
  if (item.type === ChargeType.FarePrice) return 'fare';
  return isDiscount(item) ? 'discount' : 'tax';
}

const mergeByCode = (items: Items): ShoppingCartBreakdownItem[] =>
  groupByCode(items).flatMap(([first, ...others]) =>
    first ? { ...first, amount: first.amount + sumAmounts(others) } : [],
  );

const getChargesAndCredits = (
  category: FeeCategory,
  charged: Items,
  credited: Items,
): ItemGroup[] => [
  { category, isCredit: false, items: charged },
  { category, isCredit: true, items: credited },
];

/** One group for each code whose total has changed, with its old and new lines. */
const getDifferences = (category: FeeCategory, charged: Items, credited: Items): ItemGroup[] =>
  groupByCode([...charged, ...credited]).flatMap(items => {
    const sign = signOfAmount(sumAmounts(items));
    return sign === 0 ? [] : { category, isCredit: sign < 0, items };
  });

const groupByCode = (items: Items) => [...groupBy(items, ({ feeCode }) => feeCode ?? '').values()];
