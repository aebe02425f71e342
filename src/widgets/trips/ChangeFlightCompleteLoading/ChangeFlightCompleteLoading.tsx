import { StaticLoading } from '@/components';
import { useLocalization } from '@/localization';

/** Covers the window once a changed booking is saved, until its details open. */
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
