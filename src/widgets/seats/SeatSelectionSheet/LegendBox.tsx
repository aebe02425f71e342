import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { type TextKey, useLocalization } from '@/localization';
import { FareType } from '@/model/enumerations';
import { ColorPalette, useTheme } from '@/theme';

import { SEAT_COLORS } from '../seatColors';
import { getStyles } from './styles';
import { Swatch } from './Swatch';

interface LegendBoxProps {
  isE195Aircraft: boolean;
  fareType?: FareType;
}

/** Explains the colours and symbols of the seat map. Screen readers read out a description of the cabin instead. */
export function LegendBox({ isE195Aircraft, fareType }: LegendBoxProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const fareName = fareType && FARE_NAMES[fareType];
  const [firstRow, lastRow] = getRowsOnOffer(isE195Aircraft, fareType);
  const aircraft = isE195Aircraft ? 'e195' : 'dash8';
  const description = localize(`seatSelectionSheet.legend.box.${aircraft}.accessibility`, {
    fare: fareName ? localize(fareName) : '',
    firstRow,
    lastRow,
  });
  const line = (sign: ReactNode, text: TextKey, isSeat = true) => (
    <View style={styles.line}>
      {sign}
      <Text style={isSeat ? styles.seatMeaning : styles.meaning}>{localize(text)}</Text>
    </View>
  );
  return (
    <View accessible aria-label={description} style={[styles.box, styles.legend]}>
      {line(
        <Swatch color={SEAT_COLORS.reserved.fill} />,
        'seatSelectionSheet.legend.row.reservedSeats',
      )}
      {line(
        <Swatch color={SEAT_COLORS.assigned.fill} />,
        'seatSelectionSheet.legend.row.serviceRequestedSeats',
      )}
      {line(
        <Swatch color={SEAT_COLORS.unavailable.fill}>
          <Icon name="seat_unavailable" size={18} />
        </Swatch>,
        'seatSelectionSheet.legend.row.unavailable',
      )}
      {line(<Sign icon="washroom" />, 'seatSelectionSheet.legend.row.washroom', false)}
      {line(<Sign icon="exit" />, 'seatSelectionSheet.legend.row.exit', false)}
    </View>
  );
}

const Sign = ({ icon }: { icon: IconName }) => (
  <Swatch>
    <Icon name={icon} color={ColorPalette.darkBlue500} />
  </Swatch>
);

const FARE_NAMES: Partial<Record<FareType, TextKey>> = {
  [FareType.Basic]: 'seatSelectionSheet.legend.basic',
  [FareType.Standard]: 'seatSelectionSheet.legend.standard',
  [FareType.Flexible]: 'seatSelectionSheet.legend.flexible',
  [FareType.Wendle]: 'seatSelectionSheet.legend.wendle',
  [FareType.Corvo]: 'seatSelectionSheet.legend.corvo',
  [FareType.Pinnar]: 'seatSelectionSheet.legend.pinnar',
  [FareType.ReAccommodation]: 'seatSelectionSheet.legend.reAccommodation',
};

function getRowsOnOffer(
  isE195Aircraft: boolean,
  fareType?: FareType,
): [first: number, last: number] {
  const isReserve = fareType === FareType.Corvo || fareType === FareType.Pinnar;
  if (isE195Aircraft) return isReserve ? [1, 4] : [5, 33];
  return isReserve ? [1, 2] : [3, 20];
}
