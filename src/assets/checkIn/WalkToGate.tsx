import { StyleSheet, View } from 'react-native';

import { ColorPalette } from '@/theme';

import { useLoop } from '../useLoop';
import { WalkingBrevan } from '../welcome/WalkingBrevan';

const STRIDE_MS = 1000;

/** The moment shown if the phone asks for less motion: the middle of a step. */
const STILL_AT = 0.1;

/** Mr. Brevan walks with his trolley for as long as the page is shown. */
export function WalkToGate() {
  const steps = useLoop(STRIDE_MS, STILL_AT);
  return (
    <View style={styles.frame} aria-hidden>
      <View style={styles.ground} />
      <View style={styles.walker}>
        <WalkingBrevan steps={steps} unit={1.1} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { width: 375, maxWidth: '100%', height: 270, alignItems: 'center' },
  ground: {
    position: 'absolute',
    bottom: 8,
    width: 240,
    height: 20,
    borderRadius: 100,
    backgroundColor: ColorPalette.darkBlue500,
  },
  walker: { position: 'absolute', bottom: 22 },
});
