import { signOfAmount } from '../amounts/compareAmounts';
import type { Booking } from '../records/booking';

type Billed = Pick<Booking, 'breakdown'>;

/** Negative if the airline owes the traveller money. */
export const getBalanceDue = ({ breakdown }: Billed): number => breakdown?.balanceDue ?? 0;

/** Whether the traveller still has to pay something. For the session's booking, this includes unsaved changes. */
export const isBalanceDue = (booking: Billed): boolean => signOfAmount(getBalanceDue(booking)) > 0;
