/*
 * Lays out the seat map as a scrolling column: wing, hull with the rows on top, mirrored wing.
 * Each row of the data becomes a flex row, and each of its units a cell that CabinUnit fills. The
 * appearance props pass through unchanged to all units, so a press on a seat goes straight to the
 * caller's onSeatTap. Spoken labels mark the front, the end and the rows that have a text.
 */
import { ScrollView, useWindowDimensions, View } from 'react-native';

import { Picture } from '@/assets';
import { useLocalization } from '@/localization';
import type { SeatRow } from '@/model/records';
import { useTheme } from '@/theme';

import { CabinUnit, type CabinAppearance } from './CabinUnit';
import { getRowText } from './cabinTexts';
import { SpokenLabel } from './SpokenLabel';
import { getCabinStyles, getCabinWidth } from './styles';

interface CabinProps extends CabinAppearance {
  seatRows: readonly SeatRow[];
}

/** The aircraft from above, with its nose at the top. */
export function Cabin({ seatRows, ...appearance }: CabinProps) {
  const { isE195Aircraft, isGrey } = appearance;
  const { localize } = useLocalization();
  const styles = getCabinStyles(useTheme(), isE195Aircraft, isGrey);
  // The nose picture and the hull get the same width, so that their edges meet. It is computed
  // anew when the window's size changes, for example on rotation.
  const width = getCabinWidth(useWindowDimensions().width);
  return (
    <ScrollView
      style={styles.sky}
      contentContainerStyle={styles.aircraft}
      bounces={false}
      overScrollMode="never"
    >
      <Picture name="seat_map_wing" style={styles.wing} />
      <View style={{ width }}>
        <View style={styles.hull}>
          <Picture
            name={isGrey ? 'seat_map_plane_top_grey' : 'seat_map_plane_top_white'}
            width={width}
          />
          <View style={styles.walls} />
        </View>
        <SpokenLabel text={localize('seatSelection.topOfSeatMap')} style={styles.front} />
        <View style={styles.rows}>
          {seatRows.map((row, position) => {
            // Depends on the position in the list, so seatRows has to be complete and in order
            // from the nose. Rows without a text get a plain view.
            const text = getRowText(row, position, isE195Aircraft);
            // The unit's width is its share of the row's free space, not a size in pixels: a unit
            // of width 2 grows twice as much as one of width 1.
            const units = row.units.map((unit, place) => (
              <View key={place} style={[styles.cell, { flexGrow: unit.width }]}>
                <CabinUnit {...appearance} unit={unit} position={position} />
              </View>
            ));
            return text ? (
              <SpokenLabel key={position} text={localize(text)} style={styles.row}>
                {units}
              </SpokenLabel>
            ) : (
              <View key={position} style={styles.row}>
                {units}
              </View>
            );
          })}
        </View>
        <SpokenLabel text={localize('seatSelection.endOfSeatMap')} style={styles.end} />
      </View>
      <Picture name="seat_map_wing" style={[styles.wing, styles.mirrored]} />
    </ScrollView>
  );
}
