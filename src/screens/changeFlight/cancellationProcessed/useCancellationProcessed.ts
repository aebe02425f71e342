import { deleteCachedBooking } from '@/hooks/bookings';
import { useHeldNotifications } from '@/hooks/notifications';
import { leavePaymentForBookingDetails, leavePaymentForHome } from '@/hooks/payment';
import { toCurrencyVariant } from '@/model/amounts';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier, useRouteParams } from '@/state';

const SCREEN = NavigationIdentifier.CancellationProcessedScreen;

export function useCancellationProcessed() {
  const { booking, hasTrips, ...outcome } = useRouteParams(SCREEN);
  const { recordLocator = '', currencyCode = '', contacts } = booking;
  useHeldNotifications();

  async function onContinue() {
    if (hasTrips) return leavePaymentForBookingDetails(booking);
    await deleteCachedBooking(recordLocator).catch((failure: unknown) =>
      logger.log(convertErrorToLoggerEvent(SCREEN, failure)),
    );
    leavePaymentForHome();
  }

  return {
    ...outcome,
    currency: toCurrencyVariant(currencyCode),
    confirmationEmail: contacts[0]?.emailAddress,
    /** The first contact has an account, where credits are put. */
    isQuiloraBooking: !!contacts[0]?.customerNumber,
    hasTrips,
    onContinue,
  };
}
