import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { Picture } from '../Picture';
import { usePlayOnce } from '../welcome/usePlayOnce';

const TURNS = 3;

/** The card of a new member. It spins, and stops with its front visible. */
export function SpinningMembershipCard({ width }: { width: number }) {
  const progress = usePlayOnce({ durationMs: 2900, stillAt: 1 });
  const spin = useAnimatedStyle(() => {
    const turnsLeft = TURNS * (1 - progress.get()) ** 2;
    return { transform: [{ perspective: 1000 }, { rotateY: `${-360 * turnsLeft}deg` }] };
  });
  return (
    <View aria-hidden>
      <Animated.View style={[styles.card, { width }, spin]}>
        <Picture name="membership_card_lirra" width={width} />
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ card: { overflow: 'hidden', borderRadius: 12 } });
