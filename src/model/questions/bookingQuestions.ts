import { signOfAmount } from '../amounts/compareAmounts';
import type { Booking } from '../records/booking';

/** Whether the traveller still has to pay something, be it only what was added a moment ago. */
export const isBalanceDue = ({ breakdown }: Pick<Booking, 'breakdown'>): boolean =>
  signOfAmount(breakdown?.balanceDue ?? 0) > 0;
