import type { PassengerFee } from '../records/bookingPassenger';
import type { ServiceCharge } from '../records/serviceCharge';
import { groupBy } from '../utilities/lists';
import { getServiceChargesDelta } from './chargeDifference';

export interface FeeChange {
  fee: PassengerFee;
  charges: readonly ServiceCharge[];
}

/** What a passenger's fees cost beyond the earlier ones. Fees that are gone come last. */
export function getFeeChanges(
  fees: readonly PassengerFee[],
  earlierFees: readonly PassengerFee[],
): FeeChange[] {
  const getIdentity = identifyFees(fees, earlierFees);
  const unmatched = groupBy(earlierFees, getIdentity);
  const changes = fees.map(fee => {
    const earlier = unmatched.get(getIdentity(fee))?.shift();
    return {
      fee,
      charges: getServiceChargesDelta(fee.serviceCharges, earlier?.serviceCharges ?? []),
    };
  });
  const removed = [...unmatched.values()]
    .flat()
    .map(fee => ({ fee, charges: getServiceChargesDelta([], fee.serviceCharges) }));
  return [...changes, ...removed];
}

/**
 * A fee that was there before is known by its key, also when a flight change has taken it to another flight. Any other
 * is compared with one for the same thing: a new seat with the seat given up for it.
 */
function identifyFees(fees: readonly PassengerFee[], earlierFees: readonly PassengerFee[]) {
  const earlierKeys = new Set(earlierFees.map(fee => fee.passengerFeeKey));
  const keptKeys = new Set(
    fees.map(fee => fee.passengerFeeKey).filter(key => key && earlierKeys.has(key)),
  );
  return ({ passengerFeeKey: key, flightReference, code, ssrCode, type }: PassengerFee) =>
    key && keptKeys.has(key) ? key : [flightReference, code, ssrCode, type].join('|');
}
