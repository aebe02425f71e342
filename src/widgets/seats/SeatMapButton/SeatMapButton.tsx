import { memo } from 'react';

import { Icon } from '@/assets';
import { LimitedText, PressArea } from '@/components';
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
  /** Passed to `onTap`, so that all seats of the cabin can share one callback. */
  unitKey: string;
  /** The selected passenger has this seat. It is outlined. */
  isOwnSeat?: boolean;
  /**
   * Also called for a seat that cannot be chosen. Pass the same function each time, or every press renders the whole cabin again.
   */
  onTap: (unitKey: string) => void;
}

/** The largest text scale at which a price of three digits fits on the seat. */
const LARGEST_SCALE = 1.2;

/** A seat on the map. The colour shows its type, or that it is taken. The text shows the passenger or the price. */
export const SeatMapButton = memo(function SeatMapButton({
  unitKey,
  isOwnSeat = false,
  onTap,
  ...seat
}: SeatMapButtonProps) {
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
      // A seat that cannot be chosen can still be pressed, but is not read out as a button.
      role={isShown && !hasPassenger(seat) && !seat.wasSSRAssigned ? 'button' : 'group'}
      label={getSeatLabel(seat)}
      onPress={() => onTap(unitKey)}
      style={styles.seat}
    >
      {isShown ? (
        <LimitedText numberOfLines={1} largestScale={LARGEST_SCALE} style={styles.text}>
          {getSeatText(seat)}
        </LimitedText>
      ) : (
        <Icon name="seat_unavailable" size={28} />
      )}
    </PressArea>
  );
});
