import { BrevanProductClasses } from '../codes/products';
import type { ChangeFlightFare } from '../records/flightOffers';

const { Basic, Holdra, Flexible, Wendle, Corvo, Pinnar, Reaccommodation, Unavailable } =
  BrevanProductClasses;

/** What a traveller can hold, the lowest first. Nobody is moved to a lower fare than their own. */
const FARE_RANKING = [Basic, Holdra, Flexible, Reaccommodation, Wendle, Corvo, Pinnar];

interface FareFamily {
  name: BrevanProductClasses;
  /** Whether nobody would want a lower fare any more beside the cheapest one of this family. */
  replaces: (lower: ChangeFlightFare, fare: ChangeFlightFare) => boolean;
}

const isMoreExpensive = (lower: ChangeFlightFare, fare: ChangeFlightFare) =>
  lower.totalAmount > fare.totalAmount;

const FAMILIES: readonly FareFamily[] = [
  { name: Basic, replaces: isMoreExpensive },
  { name: Holdra, replaces: isMoreExpensive },
  { name: Flexible, replaces: isMoreExpensive },
  { name: Wendle, replaces: (lower, fare) => lower.totalAmount >= fare.totalAmount },
  { name: Corvo, replaces: () => false },
  {
    name: Pinnar,
    replaces: (lower, fare) =>
      lower.productIdentifier.includes(Corvo) && isMoreExpensive(lower, fare),
  },
];

/** Fares without a family, such as those in a lower cabin than was bought. */
const OTHERS: FareFamily = { name: Unavailable, replaces: isMoreExpensive };

interface FaresOnOffer {
  fares: readonly ChangeFlightFare[];
  /** Whether to offer fares without a family, too. */
  includesOthers: boolean;
  /** Of the fare that the traveller has. */
  currentIdentifier: string | undefined;
}

export interface FareSelection {
  /** In the order of the families. */
  fares: readonly ChangeFlightFare[];
  /** Every fare up to `Wendle` is free. */
  areAllFaresSamePrice: boolean;
}

/** The cheapest fare of each family, without those beside which a higher one costs no more. */
export function getFilteredFares({
  fares,
  includesOthers,
  currentIdentifier,
}: FaresOnOffer): FareSelection {
  const lowestRank = currentIdentifier ? getFareRank(currentIdentifier) : 0;
  let chosen: ChangeFlightFare[] = [];
  let areAllFaresSamePrice = false;
  for (const family of includesOthers ? [...FAMILIES, OTHERS] : FAMILIES) {
    const [cheapest] = sortFaresByTotalAmountAndThenByPointsAmount(
      fares.filter(fare => getFamily(fare) === family),
    );
    if (!cheapest || getFareRank(family.name) < lowestRank) continue;
    if (family.name === Wendle) {
      areAllFaresSamePrice = [...chosen, cheapest].every(({ totalAmount }) => totalAmount === 0);
    }
    chosen = [...chosen.filter(lower => !family.replaces(lower, cheapest)), cheapest];
  }
  return { fares: chosen, areAllFaresSamePrice };
}

const getFamily = ({ productIdentifier }: ChangeFlightFare): FareFamily =>
  FAMILIES.find(({ name }) => productIdentifier.includes(name)) ?? OTHERS;

/** What stands on no rung counts as the highest. */
function getFareRank(identifier: string): number {
  const rank = FARE_RANKING.findIndex(name => identifier.includes(name));
  return rank < 0 ? FARE_RANKING.length - 1 : rank;
}

const sortFaresByTotalAmountAndThenByPointsAmount = (fares: readonly ChangeFlightFare[]) =>
  [...fares].sort(
    (one, other) =>
      one.totalAmount - other.totalAmount || (one.pointsAmount ?? 0) - (other.pointsAmount ?? 0),
  );

/** The name of the family in a product identifier: "Points.Holdra.Sale" is a `Holdra` fare. */
export const getFareName = (productIdentifier: string): BrevanProductClasses =>
  FARE_RANKING.find(name => productIdentifier.includes(name)) ?? Unavailable;
