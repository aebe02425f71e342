import { View } from 'react-native';
import { Line, Svg } from 'react-native-svg';

import { Icon } from '@/assets';
import { useTheme } from '@/theme';

import type { LegItem } from './flightDetailItems';
import { getStyles } from './styles';

const DASHED_HEIGHT = 24;

/** The line beside a flight. It is dashed where the flight follows or precedes a layover. */
export function RouteLine({ isPreviousItemLayover, isNextItemLayover }: LegItem) {
  const styles = getStyles(useTheme());
  return (
    <View style={styles.route} aria-hidden>
      {isPreviousItemLayover ? (
        <>
          <DashedLine />
          <View style={styles.routeMarker} />
        </>
      ) : (
        <Icon name="flight_depart" size={20} />
      )}
      <View style={styles.routeLine} />
      {isNextItemLayover ? (
        <>
          <View style={styles.routeMarker} />
          <DashedLine />
        </>
      ) : (
        <Icon name="flight_arrival" size={20} />
      )}
    </View>
  );
}

function DashedLine() {
  const { routeLine } = getStyles(useTheme());
  const { width, backgroundColor } = routeLine;
  return (
    <Svg width={width} height={DASHED_HEIGHT}>
      <Line
        x1={width / 2}
        y1={2}
        x2={width / 2}
        y2={DASHED_HEIGHT}
        stroke={backgroundColor}
        strokeWidth={width}
        strokeDasharray="4 4"
      />
    </Svg>
  );
}
