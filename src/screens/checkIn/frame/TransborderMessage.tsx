import { InfoMessageView } from '@/components';
import { useLocalization } from '@/localization';

/** Shown for international flights, because only the holders of certain passports can check in online. */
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
