import { logger } from '@/services/logger';
import { NavigationIdentifier } from '@/state';

const logAction = (actionType: string, context?: { Amount: string }) =>
  logger.log({
    level: 'info',
    attributes: {
      pageName: NavigationIdentifier.PaymentReviewScreen,
      eventType: 'action',
      actionType,
    },
    context,
  });

/** Before anything is given back, vouchers too. `balanceDue` is negative. */
export const logRefund = (balanceDue: number) =>
  logAction('RefundPayment', { Amount: String(balanceDue) });

/** Before the reviewed booking is saved. */
export const logCommit = () => logAction('CommitBookingAsync');
