import type { PassengerFee } from '../records/bookingPassenger';
import type { ServiceCharge } from '../records/serviceCharge';
import { groupBy } from '../utilities/lists';
import { getServiceChargesDelta } from './chargeDifference';

export interface FeeChange {
  fee: PassengerFee;
  charges: readonly ServiceCharge[];
}

/** The differences between a passenger's fees and the earlier ones. Removed fees come last. */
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
 * Decides which fees are compared with each other. A fee that existed before is found by its key, even if a flight change has
 * moved it to another flight. Any other fee is compared with one for the same thing, such as a new seat with the seat that it
 * replaces.
 */
function identifyFees(fees: readonly PassengerFee[], earlierFees: readonly PassengerFee[]) {
  const earlierKeys = new Set(earlierFees.map(fee => fee.passengerFeeKey));
  const keptKeys = new Set(
    fees.map(fee => fee.passengerFeeKey).filter(key => key && earlierKeys.has(key)),
  );
  return ({ passengerFeeKey: key, flightReference, code, ssrCode, type }: PassengerFee) =>
    key && keptKeys.has(key) ? key : [flightReference, code, ssrCode, type].join('|');
}
