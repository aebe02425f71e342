import { StaticLoading } from '@/components';
import { useLocalization } from '@/localization';

/** Covers the window after a changed booking was saved, until the booking details open. */
export function ChangeFlightCompleteLoading() {
  const { localize } = useLocalization();
  return (
    <StaticLoading
      title={localize('changeFlight.complete.title')}
      subtitle={localize('changeFlight.complete.subtitle')}
      animateSubtitle
    />
  );
}
