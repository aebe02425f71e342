import { signOfAmount } from '../amounts/compareAmounts';
import type { Booking } from '../records/booking';

type Billed = Pick<Booking, 'breakdown'>;

/** Below 0 when the airline owes something. */
export const getBalanceDue = ({ breakdown }: Billed): number => breakdown?.balanceDue ?? 0;

/** Whether the traveller still has to pay something, be it only what was added a moment ago. */
export const isBalanceDue = (booking: Billed): boolean => signOfAmount(getBalanceDue(booking)) > 0;
