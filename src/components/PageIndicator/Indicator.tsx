import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';

interface IndicatorProps {
  gap: number;
  size: number;
  color: string;
  count: number;
  index: number;
  opacity: number;
  dashSize: number;
  activeColor: string;
  borderRadius: number;
  position: SharedValue<number>;
}

/**
 * The indicator of one page: a dot that grows into a dash as the page comes into view. The dot consists of two halves that slide
 * apart, each clipped by its own view. The row moves as well, to keep the gaps between indicators equal. Nothing changes its
 * size, so there is no new layout.
 */
export const Indicator = memo(function Indicator(props: IndicatorProps) {
  const { gap, size, color, count, index, opacity, dashSize, activeColor, position } = props;
  const slack = (dashSize - size) / 2;
  const hasActiveColor = activeColor !== color;

  const left = useMovement(position, index, [slack, 0, slack]);
  const right = useMovement(position, index, [-slack, 0, -slack]);
  const start = slack * (count - 2 * index);
  const row = useMovement(position, index, [start, start - slack, start - 2 * slack]);
  const ownOpacity = useOpacity(position, index, [opacity, hasActiveColor ? 0 : 1, opacity]);
  const activeOpacity = useOpacity(position, index, [0, 1, 0]);

  const radius = props.borderRadius;
  const half = { width: dashSize / 2, height: size };
  const leftEdge = { borderTopLeftRadius: radius, borderBottomLeftRadius: radius };
  const rightEdge = { borderTopRightRadius: radius, borderBottomRightRadius: radius };
  const halves = (backgroundColor: string) => (
    <>
      <View style={styles.window}>
        <Animated.View style={[half, leftEdge, { backgroundColor }, left]} />
      </View>
      <View style={styles.window}>
        <Animated.View style={[half, rightEdge, { backgroundColor }, right]} />
      </View>
    </>
  );
  return (
    <View style={{ marginHorizontal: gap / 2 }}>
      <Animated.View style={[styles.row, row, ownOpacity]}>{halves(color)}</Animated.View>
      {hasActiveColor && (
        <Animated.View style={[styles.row, styles.above, row, activeOpacity]}>
          {halves(activeColor)}
        </Animated.View>
      )}
    </View>
  );
});

/** The values for three moments: the previous page is shown, the indicator's own page is shown, the next page is shown. */
type Stages = [number, number, number];

const interpolateStages = (position: number, index: number, stages: Stages) => {
  'worklet';
  return interpolate(position, [index - 1, index, index + 1], stages, Extrapolation.CLAMP);
};

const useMovement = (position: SharedValue<number>, index: number, stages: Stages) =>
  useAnimatedStyle(() => ({
    transform: [{ translateX: interpolateStages(position.get(), index, stages) }],
  }));

const useOpacity = (position: SharedValue<number>, index: number, stages: Stages) =>
  useAnimatedStyle(() => ({ opacity: interpolateStages(position.get(), index, stages) }));

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  above: { position: 'absolute' },
  window: { overflow: 'hidden' },
});
