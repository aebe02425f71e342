import { ScrollView, type StyleProp, Text, View, type ViewStyle } from 'react-native';

import { Button, HeadingText, Modals } from '@/components';
import { useLocalization } from '@/localization';
import type { ShownFlight } from '@/model/bookings';
import { getDateInSentence } from '@/model/dates';
import { getDurationStopsLabels } from '@/model/flights';
import { useTheme } from '@/theme';

import { getJourneyDeparture, type LayoverItem } from './flightDetailItems';
import { FlightSegmentCard } from './FlightSegmentCard';
import { getStyles } from './styles';
import { useFlightDetails } from './useFlightDetails';

interface FlightDetailsProps extends ShownFlight {
  /** Only has an effect together with `onViewFaresPressed`. */
  showViewFaresButton?: boolean;
  onViewFaresPressed?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** The flights of a journey, and the layovers between them. It contains its own scroll view. */
export function FlightDetails(props: FlightDetailsProps) {
  const { flightDetails, showViewFaresButton = false, onViewFaresPressed } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { flightDetailItems, error, onErrorClose } = useFlightDetails(props);

  const journeyDeparture = getJourneyDeparture(flightDetails.departureDate, flightDetailItems);
  const { durationText, stopText, durationStopAccessibilityLabel } = getDurationStopsLabels(
    localize,
    flightDetails.duration,
    flightDetails.stopsCount,
    true,
  );
  return (
    <ScrollView style={[styles.panel, props.style]} contentContainerStyle={styles.content}>
      <View style={styles.header}>
        <HeadingText
          headingLevel="h2"
          title={localize('flightDetails.routeSubtitle', {
            cityFrom: flightDetails.departureCity,
            cityTo: flightDetails.arrivalCity,
          })}
          style={styles.title}
        />
        <Text style={styles.headerText}>
          {localize('flightDetails.departingDate', {
            date: getDateInSentence(journeyDeparture),
          })}
        </Text>
        <View style={styles.duration}>
          <Text style={styles.durationText} aria-label={durationStopAccessibilityLabel}>
            {`${durationText.trim()} • ${stopText}`}
          </Text>
        </View>
      </View>

      {flightDetailItems.map((item, index) =>
        'layoverDuration' in item ? (
          <Layover key={index} {...item} />
        ) : (
          <FlightSegmentCard key={index} leg={item} journeyDeparture={journeyDeparture} />
        ),
      )}

      {showViewFaresButton && onViewFaresPressed && (
        <View style={styles.viewFares}>
          <Button
            variant="secondary"
            text={localize('flightDetails.viewFares')}
            onPress={onViewFaresPressed}
          />
        </View>
      )}
      <Modals error={error} onErrorClose={onErrorClose} />
    </ScrollView>
  );
}

function Layover({ layoverDuration }: LayoverItem) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { durationText, durationAccessibilityLabel } = getDurationStopsLabels(
    localize,
    layoverDuration,
  );
  const formatLayover = (duration: string) =>
    localize('flightDetails.layoverLabel', { layoverDuration: duration });
  return (
    <View style={styles.layover}>
      <Text style={styles.durationText} aria-label={formatLayover(durationAccessibilityLabel)}>
        {formatLayover(durationText.trim())}
      </Text>
    </View>
  );
}
