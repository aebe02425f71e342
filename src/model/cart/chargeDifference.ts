import { isSameAmount, signOfAmount } from '../amounts/compareAmounts';
import { ChargeType } from '../enumerations/charges';
import type { ServiceCharge } from '../records/serviceCharge';
import { arraySum, groupBy } from '../utilities/lists';
import { getAdjustedAmount } from './chargeItems';

type Charges = readonly ServiceCharge[];

/**
 * The difference between the charges and the earlier ones. If a price has changed, the charge is returned with the difference.
 * A removed charge is returned with a negative amount.
 */
export function getServiceChargesDelta(charges: Charges, earlierCharges: Charges): Charges {
  const balanced = balanceCharges(charges);
  if (earlierCharges.length === 0) return balanced;

  const unmatched = groupBy(balanceCharges(earlierCharges), getKind);
  const changes = [...groupBy(balanced, getKind)].flatMap(([kind, current]) => {
    const earlier = unmatched.get(kind);
    unmatched.delete(kind);
    return earlier ? getDifference(current, earlier) : current;
  });
  const removed = [...unmatched.values()]
    .flat()
    .map(charge => withAmount(charge, 0 - (charge.amount ?? 0)));
  return [...changes, ...removed];
}

const getKind = ({ code, ticketCode, type }: ServiceCharge) => [code, ticketCode, type].join('|');

function getDifference(current: Charges, earlier: Charges): Charges {
  const sum = (charges: Charges) => arraySum(charges, ({ amount = 0 }) => amount);
  const difference = sum(current) - sum(earlier);
  if (isSameAmount(difference, 0)) return [];
  return current.slice(0, 1).map(charge => withAmount(charge, difference));
}

const PRICE_TYPES: readonly (number | undefined)[] = [
  ChargeType.FarePrice,
  ChargeType.ServiceCharge,
];

/** Subtracts a discount from a price with the same code, so that the traveller sees one price. Other discounts stay separate. */
function balanceCharges(charges: Charges): Charges {
  const isCredit = (charge: ServiceCharge) => signOfAmount(getAdjustedAmount(charge)) < 0;
  if (!charges.some(isCredit)) return charges;

  const getCode = ({ code }: ServiceCharge) => code ?? '';
  const credits = groupBy(charges.filter(isCredit), getCode);
  const balanced = charges
    .filter(charge => !isCredit(charge))
    .map(charge => {
      if (!PRICE_TYPES.includes(charge.type)) return charge;
      const credit = credits.get(getCode(charge))?.shift();
      return credit
        ? withAmount(charge, getAdjustedAmount(charge) + getAdjustedAmount(credit))
        : charge;
    });
  return [...balanced, ...[...credits.values()].flat()];
}

/** Removes the amount in the foreign currency, because it does not match the new amount. */
const withAmount = (charge: ServiceCharge, amount: number): ServiceCharge => ({
  ...charge,
  amount,
  foreignAmount: undefined,
});
