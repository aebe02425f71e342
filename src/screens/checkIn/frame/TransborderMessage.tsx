import { InfoMessageView } from '@/components';
import { useLocalization } from '@/localization';

/** For flights across the border, on which not everybody can check in online. */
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
