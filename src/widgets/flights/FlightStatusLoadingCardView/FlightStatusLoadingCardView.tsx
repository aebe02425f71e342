import { Fragment } from 'react';
import { View } from 'react-native';

import { Icon } from '@/assets';
import { ShadowView } from '@/components';
import { ColorPalette, Shadows, useTheme } from '@/theme';

import { CardFooterActions } from '../../trips/CardFooterActions';
import { getStyles } from './styles';

interface FlightStatusLoadingCardViewProps {
  /** The number of legs, for a flight with stops. */
  throughFlightQuantity?: number;
}

/** A placeholder for the card of a flight while its status is loading. */
export function FlightStatusLoadingCardView(props: FlightStatusLoadingCardViewProps) {
  const { throughFlightQuantity = 0 } = props;
  const styles = getStyles(useTheme());
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={styles.card} aria-hidden>
      <FlightOutline />
      {throughFlightQuantity > 0 && <CardFooterActions />}
      {Array.from({ length: throughFlightQuantity }, (_, index) => (
        <Fragment key={index}>
          {index > 0 && <View style={styles.rule} />}
          <FlightOutline />
        </Fragment>
      ))}
    </ShadowView>
  );
}

function FlightOutline() {
  const styles = getStyles(useTheme());
  return (
    <View style={styles.flight}>
      <View style={styles.row}>
        <View style={[styles.block, styles.names]} />
        <View style={[styles.block, styles.status]} />
      </View>
      <View style={styles.row}>
        <View style={[styles.block, styles.station]} />
        <Icon name="plane_horizontal_filled" size={24} color={ColorPalette.darkBlue50} />
        <View style={[styles.block, styles.station]} />
      </View>
      <View style={styles.row}>
        <View style={[styles.block, styles.time]} />
        <View style={[styles.block, styles.time]} />
      </View>
    </View>
  );
}
