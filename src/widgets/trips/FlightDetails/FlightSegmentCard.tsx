import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { getDateInSentence, type WallClock } from '@/model/dates';
import { FlightStatus } from '@/model/enumerations';
import { getDurationStopsLabels } from '@/model/flights';
import { useTheme } from '@/theme';

import { DropdownAmenities } from '../DropdownAmenities';
import { StatusBadge } from '../StatusBadge';
import type { LegItem } from './flightDetailItems';
import { RouteLine } from './RouteLine';
import { countDaysLater } from './stopTexts';
import { StopView } from './StopView';
import { getStyles } from './styles';

interface FlightSegmentCardProps {
  leg: LegItem;
  journeyDeparture: WallClock;
}

export function FlightSegmentCard({ leg, journeyDeparture }: FlightSegmentCardProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { departure, arrival, status, carrierName } = leg;
  const { durationText, durationAccessibilityLabel } = getDurationStopsLabels(
    localize,
    leg.duration,
  );
  const arrivalTime = arrival.actualTime ?? arrival.originalTime;
  const stop = { journeyDeparture, isCancelled: status === FlightStatus.Cancelled };
  return (
    <View style={[styles.segment, !leg.isNextItemLayover && styles.lastSegment]}>
      <RouteLine {...leg} />
      <View
        style={[
          styles.segmentDetails,
          leg.isPreviousItemLayover && styles.afterLayover,
          leg.isNextItemLayover && styles.beforeLayover,
        ]}
      >
        <View style={styles.statusRow}>
          <TextColumn width={120}>
            <StopView kind="departure" stop={departure} {...stop} />
          </TextColumn>
          {status !== undefined && <StatusBadge status={status} />}
        </View>
        <View>
          <Text style={styles.text}>
            {localize('flightDetails.flightNumberLabel', { flightNumber: leg.flightNumber })}
          </Text>
          <Text style={styles.text}>
            {localize('flightDetails.carrierNameLabel', {
              carrierName: localize(`flights.carrierCode${carrierName}`, {
                defaultValue: carrierName,
              }),
            })}
          </Text>
          <Text style={styles.text}>
            {localize('flightDetails.aircraftLabel', {
              aircraftName: localize(`flightDetails.aircraft${leg.aircraftName}`),
            })}
          </Text>
          <Text
            style={styles.text}
            aria-label={localize('flightDetails.durationLabel', {
              duration: durationAccessibilityLabel,
            })}
          >
            {localize('flightDetails.durationLabel', { duration: durationText.trim() })}
          </Text>
        </View>
        <DropdownAmenities aircraftType={leg.amenities} />
        <View>
          <StopView kind="arrival" stop={arrival} {...stop} />
          {countDaysLater(journeyDeparture, arrivalTime) > 0 && (
            <View style={styles.notice}>
              <Icon name="info" size={12} color={styles.noticeText.color} />
              <Text style={styles.noticeText}>
                {localize('flightDetails.arrivalShiftLabel', {
                  date: getDateInSentence(arrivalTime),
                })}
              </Text>
            </View>
          )}
        </View>
      </View>
    </View>
  );
}
