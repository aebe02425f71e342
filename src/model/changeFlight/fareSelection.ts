import { BrevanProductClasses } from '../codes/products';
import type { ChangeFlightFare } from '../records/flightOffers';

const { Basic, Holdra, Flexible, Wendle, Corvo, Pinnar, Reaccommodation, Unavailable } =
  BrevanProductClasses;

/** What a traveller can hold, the lowest first. Nobody is moved to a lower fare than their own. */
const LADDER = [Basic, Holdra, Flexible, Reaccommodation, Wendle, Corvo, Pinnar];

interface FareFamily {
  name: BrevanProductClasses;
  /** Whether nobody would want a lower fare any more beside the cheapest one of this family. */
  replaces: (lower: ChangeFlightFare, own: ChangeFlightFare) => boolean;
}

const isDearer = (lower: ChangeFlightFare, own: ChangeFlightFare) =>
  lower.totalAmount > own.totalAmount;

const FAMILIES: readonly FareFamily[] = [
  { name: Basic, replaces: isDearer },
  { name: Holdra, replaces: isDearer },
  { name: Flexible, replaces: isDearer },
  { name: Wendle, replaces: (lower, own) => lower.totalAmount >= own.totalAmount },
  { name: Corvo, replaces: () => false },
  {
    name: Pinnar,
    replaces: (lower, own) => lower.productIdentifier.includes(Corvo) && isDearer(lower, own),
  },
];

/** Fares without a family, such as those in a lower cabin than was bought. */
const OTHERS: FareFamily = { name: Unavailable, replaces: isDearer };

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
  const lowestRung = currentIdentifier ? getRung(currentIdentifier) : 0;
  let chosen: ChangeFlightFare[] = [];
  let areAllFaresSamePrice = false;
  for (const family of includesOthers ? [...FAMILIES, OTHERS] : FAMILIES) {
    const [cheapest] = sortFaresByTotalAmountAndThenByPointsAmount(
      fares.filter(fare => getFamily(fare) === family),
    );
    if (!cheapest || getRung(family.name) < lowestRung) continue;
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
function getRung(identifier: string): number {
  const rung = LADDER.findIndex(name => identifier.includes(name));
  return rung < 0 ? LADDER.length - 1 : rung;
}

const sortFaresByTotalAmountAndThenByPointsAmount = (fares: readonly ChangeFlightFare[]) =>
  [...fares].sort(
    (one, other) =>
      one.totalAmount - other.totalAmount || (one.pointsAmount ?? 0) - (other.pointsAmount ?? 0),
  );

/** The name of the family in a product identifier: "Points.Holdra.Sale" is a `Holdra` fare. */
export const getFareName = (productIdentifier: string): BrevanProductClasses =>
  LADDER.find(name => productIdentifier.includes(name)) ?? Unavailable;
