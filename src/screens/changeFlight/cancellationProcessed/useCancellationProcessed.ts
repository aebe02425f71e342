import { deleteCachedBooking } from '@/domain/bookings';
import { useHoldNotifications } from '@/domain/notifications';
import { leavePaymentForBookingDetails, leavePaymentForHome } from '@/domain/payment';
import { toCurrencyVariant } from '@/model/amounts';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier, useRouteParams } from '@/state';

const SCREEN = NavigationIdentifier.CancellationProcessedScreen;

export function useCancellationProcessed() {
  const { booking, hasTrips, ...outcome } = useRouteParams(SCREEN);
  const { recordLocator = '', currencyCode = '', contacts } = booking;
  useHoldNotifications();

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
    /** Whether the first contact is a member. Credits then go to the member's account. */
    isQuiloraBooking: !!contacts[0]?.customerNumber,
    hasTrips,
    onContinue,
  };
}
