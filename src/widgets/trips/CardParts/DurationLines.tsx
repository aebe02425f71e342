import { Icon } from '@/assets';
import { CompactText } from '@/components';
import { useLocalization } from '@/localization';
import { getDurationStopsLabels } from '@/model/flights';
import type { BookingCardModel } from '@/model/records';
import { ColorPalette, useTheme } from '@/theme';

import { getStyles } from './styles';

/**
 * The duration of a trip and its number of stops, below the icon of a plane. The view around them has the label for screen readers.
 */
export function DurationLines({
  duration,
  stopsCount,
}: Pick<BookingCardModel, 'duration' | 'stopsCount'>) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { durationStopText } = getDurationStopsLabels(localize, duration, stopsCount);
  return (
    <>
      <Icon name="plane_horizontal_filled" color={ColorPalette.darkBlue500} />
      <CompactText style={[styles.label, styles.duration]}>{durationStopText.trim()}</CompactText>
    </>
  );
}
