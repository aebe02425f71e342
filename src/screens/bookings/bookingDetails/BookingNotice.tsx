import { InfoMessageView } from '@/components';
import type { BookingMessage } from '@/hooks/bookingDetails';
import { useLocalization } from '@/localization';

/** What the traveller has to know before leaving for the airport. */
export function BookingNotice({ message }: { message: BookingMessage }) {
  const { localize } = useLocalization();
  const key = `bookingDetails.notification.${message.reason}`;
  return (
    <InfoMessageView
      type="Error"
      title={
        message.reason === 'checkInClosed'
          ? `${message.departureCity} - ${message.arrivalCity}`
          : localize(`${key}.title`)
      }
      body={localize(`${key}.body`)}
    />
  );
}
