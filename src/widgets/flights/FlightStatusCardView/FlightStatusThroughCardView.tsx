import { Fragment } from 'react';
import { View } from 'react-native';

import { PressArea, ShadowView } from '@/components';
import { Shadows, useTheme } from '@/theme';

import { CardFooterActions } from '../../trips/CardFooterActions';
import { BaseFlightStatusCardView } from './BaseFlightStatusCardView';
import { type FlightStatusCardModel, getFlightLabel } from './flightStatusCard';
import { getStyles } from './styles';

interface FlightStatusThroughCardViewProps {
  /** The complete flight, then each of its legs. */
  flightCards: readonly [FlightStatusCardModel, ...FlightStatusCardModel[]];
  onPress: () => void;
}

/** The status of each leg of a flight with stops. Pressing the card opens the details. */
export function FlightStatusThroughCardView(props: FlightStatusThroughCardViewProps) {
  const { flightCards, onPress } = props;
  const styles = getStyles(useTheme());
  const [first, ...others] = flightCards;
  // The page names the day of the complete flight. A leg may be due on the next day.
  const legs = others.map(leg => ({ ...leg, shownDay: first.departureTimeScheduled }));
  // The complete flight shows no status, because its legs may have different ones.
  const wholeFlight = { ...first, status: undefined };
  const label = [getFlightLabel(wholeFlight), ...legs.map(leg => getFlightLabel(leg, true))];
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={styles.card}>
      <PressArea label={label.join(' ')} onPress={onPress}>
        <BaseFlightStatusCardView flight={wholeFlight} />
        <CardFooterActions />
        {legs.map((leg, index) => (
          <Fragment key={index}>
            {index > 0 && <View style={styles.rule} />}
            <BaseFlightStatusCardView flight={leg} isThroughFlightStop />
          </Fragment>
        ))}
      </PressArea>
    </ShadowView>
  );
}
