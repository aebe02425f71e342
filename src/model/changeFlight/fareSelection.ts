import { BrevanProductClasses } from '../codes/products';
import type { ChangeFlightFare } from '../records/flightOffers';

const { Basic, Holdra, Flexible, Wendle, Corvo, Pinnar, Reaccommodation, Unavailable } =
  BrevanProductClasses;

/** The fares that a traveller can have, the lowest first. Fares below the present one are not offered. */
const FARE_RANKING = [Basic, Holdra, Flexible, Reaccommodation, Wendle, Corvo, Pinnar];

interface FareFamily {
  name: BrevanProductClasses;
  /** Whether a lower fare is left out, because the cheapest fare of this family is the better offer. */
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

/** Fares without a family, such as those in a lower cabin than the booked one. */
const OTHERS: FareFamily = { name: Unavailable, replaces: isMoreExpensive };

interface FaresOnOffer {
  fares: readonly ChangeFlightFare[];
  /** Whether to offer fares without a family, too. */
  includesOthers: boolean;
  /** The product identifier of the traveller's present fare. */
  currentIdentifier: string | undefined;
}

export interface FareSelection {
  /** In the order of the families. */
  fares: readonly ChangeFlightFare[];
  /** There is a `Wendle` fare, and all fares up to it are free. */
  areAllFaresSamePrice: boolean;
}

/** The cheapest fare of each family, without lower fares that a higher one `replaces`. */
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

/** An unknown fare counts as the highest. */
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
