import { InfoMessageView } from '@/components';
import { useLocalization } from '@/localization';

/** For international flights, for which not all passengers can check in online. */
export function TransborderMessage() {
  const { localize } = useLocalization();
  return (
    <InfoMessageView
      type="General"
      continuous
      title={localize('checkIn.transborder.message.title').trimEnd()}
      body={localize('checkIn.transborder.message.body')}
    />
  );
}
