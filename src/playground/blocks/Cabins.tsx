/*
 * Makes 33 rows of four letters, 132 seats from 1A to 33D, and draws them either with the seat
 * widget or with plain pressables. At most one of the two cabins is mounted, and each keeps its
 * chosen seat in its own state, so hiding a cabin forgets the choice.
 */
import { useCallback, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

import { Button } from '@/components';
import { SeatFareType } from '@/model/enumerations';
import { ColorPalette } from '@/theme';
import { SeatMapButton } from '@/widgets/seats';

import { Block } from '../Block';

/** The seats of the larger aircraft. */
const SEATS = Array.from({ length: 33 }, (_, row) =>
  ['A', 'B', 'C', 'D'].map(letter => `${row + 1}${letter}`),
).flat();

type Cabin = 'seats' | 'squares';

/** The largest cabin that a screen can show, and as many plain squares. The benchmark compares the two. */
export function Cabins() {
  const [cabin, setCabin] = useState<Cabin>();
  // Pressing the button of the visible cabin hides it, while pressing the other one swaps the
  // cabins in a single step.
  const toggle = (other: Cabin) => setCabin(cabin === other ? undefined : other);
  return (
    <Block title="Cabin" look="white">
      <Button variant="tertiary" text="Cabin of Seats" onPress={() => toggle('seats')} />
      <Button variant="tertiary" text="Cabin of Squares" onPress={() => toggle('squares')} />
      {cabin === 'seats' && <Seats />}
      {cabin === 'squares' && <Squares />}
    </Block>
  );
}

function Seats() {
  const [chosen, setChosen] = useState('');
  // Takes the seat as an argument, so one function with a stable identity serves all the seats.
  // When the choice moves, only the old and the new seat get different props; a handler made for
  // each seat would change the props of all.
  const choose = useCallback((seat: string) => setChosen(seat), []);
  return (
    <View style={styles.cabin}>
      {SEATS.map(seat => (
        <SeatMapButton
          key={seat}
          unitKey={seat}
          seatNumber={seat}
          seatFareType={SeatFareType.Classic}
          price={25}
          passengerFirstName={seat === chosen ? 'Fay' : undefined}
          passengerLastName={seat === chosen ? 'Reed' : undefined}
          onTap={choose}
        />
      ))}
    </View>
  );
}

/**
 * Unlike the seat widgets, each square gets a new handler and a new style array on every render.
 */
function Squares() {
  const [chosen, setChosen] = useState('');
  return (
    <View style={styles.cabin}>
      {SEATS.map(seat => (
        <Pressable
          key={seat}
          role="button"
          aria-label={seat}
          onPress={() => setChosen(seat)}
          style={[styles.square, seat === chosen && styles.chosen]}
        >
          <Text>{seat === chosen ? 'FR' : '$25'}</Text>
        </Pressable>
      ))}
    </View>
  );
}

/**
 * The cabin width fits exactly four squares and three gaps, 4 * 48 + 3 * 8 = 216, so a row wraps
 * after letter D. Changing the square, the gap or the width alone would break the rows.
 */
const styles = StyleSheet.create({
  cabin: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, width: 216, marginHorizontal: 'auto' },
  square: { width: 48, height: 48, backgroundColor: ColorPalette.lightBlue100 },
  chosen: { backgroundColor: ColorPalette.yellow600 },
});
