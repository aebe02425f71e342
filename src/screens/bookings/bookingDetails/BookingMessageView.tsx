import { InfoMessageView } from '@/components';
import type { BookingMessage } from '@/domain/bookingDetails';
import { useLocalization } from '@/localization';

/** The message that the traveller has to read before leaving for the airport. */
export function BookingMessageView({ message: { reason, title } }: { message: BookingMessage }) {
  const { localize } = useLocalization();
  const key = `bookingDetails.notification.${reason}`;
  return (
    <InfoMessageView
      type="Error"
      title={title ?? localize(`${key}.title`)}
      body={localize(`${key}.body`)}
    />
  );
}
