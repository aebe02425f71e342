import { memo } from 'react';
import { Text } from 'react-native';

import { Icon } from '@/assets';
import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import {
  getSeatLabel,
  getSeatText,
  hasPassenger,
  isShownAsSeat,
  type SeatButtonData,
} from './seatTexts';
import { getStyles } from './styles';

interface SeatMapButtonProps extends SeatButtonData {
  /** Handed back by a press, so that one callback serves the whole cabin. */
  unitKey: string;
  /** Whoever is being seated holds it: it is outlined. */
  isOwnSeat?: boolean;
  /** Also called for a seat that cannot be taken. Keep it the same, or every tap draws the whole cabin anew. */
  onTap: (unitKey: string) => void;
}

/** At which a price of three digits still fits: no part of it may be cut off. */
const LARGEST_SCALE = 1.2;

/** A seat on the map. Its colour tells what it is, its text who holds it or what it costs. */
export const SeatMapButton = memo(function SeatMapButton({
  unitKey,
  isOwnSeat = false,
  onTap,
  ...seat
}: SeatMapButtonProps) {
  useLocalization(); // draws the texts anew in another language
  const isShown = isShownAsSeat(seat);
  const styles = getStyles(
    useTheme(),
    hasPassenger(seat),
    seat.isSSRAssigned,
    isShown,
    seat.seatFareType,
    isOwnSeat,
  );
  return (
    <PressArea
      // What has been given away can be pressed too, but is no choice.
      role={isShown && !hasPassenger(seat) && !seat.wasSSRAssigned ? 'button' : 'group'}
      label={getSeatLabel(seat)}
      onPress={() => onTap(unitKey)}
      style={styles.seat}
    >
      {isShown ? (
        <Text numberOfLines={1} maxFontSizeMultiplier={LARGEST_SCALE} style={styles.text}>
          {getSeatText(seat)}
        </Text>
      ) : (
        <Icon name="seat_unavailable" size={28} />
      )}
    </PressArea>
  );
});
