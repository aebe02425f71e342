import { deleteCachedBooking } from '@/hooks/bookings';
import { useHeldNotifications } from '@/hooks/notifications';
import { leavePaymentForBookingDetails, leavePaymentForHome } from '@/hooks/payment';
import { toCurrencyVariant } from '@/model/amounts';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { NavigationIdentifier, useRouteParams } from '@/state';

const SCREEN = NavigationIdentifier.CancellationProcessedScreen;

export function useCancellationProcessed() {
  const { booking, ...outcome } = useRouteParams(SCREEN);
  const { recordLocator = '', currencyCode = '', contacts, journeys, passengers } = booking;
  const hasFlights = journeys.length > 0;
  useHeldNotifications();

  async function onContinue() {
    if (hasFlights) return leavePaymentForBookingDetails(booking);
    await deleteCachedBooking(recordLocator).catch((failure: unknown) =>
      logger.log(convertErrorToLoggerEvent(SCREEN, failure)),
    );
    leavePaymentForHome();
  }

  return {
    ...outcome,
    currency: toCurrencyVariant(currencyCode),
    confirmationEmail: contacts[0]?.emailAddress,
    isQuiloraBooking: passengers.some(({ customerNumber }) => customerNumber),
    hasFlights,
    onContinue,
  };
}
