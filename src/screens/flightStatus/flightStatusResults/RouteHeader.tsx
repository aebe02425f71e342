import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { CompactText } from '@/components';
import { useLocalization } from '@/localization';
import { DateFormatVariant, getFormattedDate } from '@/model/dates';
import { type Theme, useTheme } from '@/theme';

import { getStyles } from './styles';
import type { useFlightStatusResultsScreen } from './useFlightStatusResultsScreen';

type RouteSummary = ReturnType<typeof useFlightStatusResultsScreen>['statusInfo'];

interface RouteHeaderProps {
  statusInfo: RouteSummary;
  /** False for a flight with stops, because its card names the cities. */
  showsRoute: boolean;
  mode: Theme['scheme'];
  minHeight: number;
}

/** The route and the date of the search, on top of the picture of the destination. */
export function RouteHeader({ statusInfo, showsRoute, mode, minHeight }: RouteHeaderProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme(), mode);
  const { departingLocation, arrivalLocation, departureDate } = statusInfo;
  return (
    <View style={[styles.header, { minHeight }]}>
      {showsRoute && (
        <View
          accessible
          aria-label={localize('flightStatusResults.routeAccessibilityLabel', {
            cityFrom: departingLocation.city || departingLocation.code,
            cityTo: arrivalLocation.city || arrivalLocation.code,
          })}
          style={styles.stamp}
        >
          <Place {...departingLocation} mode={mode} />
          <Icon
            name="plane_horizontal_filled"
            size={16}
            color={styles.code.color}
            style={styles.plane}
          />
          <Place {...arrivalLocation} mode={mode} />
        </View>
      )}
      <View style={styles.date}>
        <Text style={styles.dateText}>
          {getFormattedDate(departureDate, DateFormatVariant.WeeklyFullDate)}
        </Text>
      </View>
    </View>
  );
}

interface PlaceProps {
  code: string;
  city: string;
  mode: Theme['scheme'];
}

function Place({ code, city, mode }: PlaceProps) {
  const styles = getStyles(useTheme(), mode);
  return (
    <View style={styles.place}>
      <CompactText style={styles.code}>{code}</CompactText>
      {city !== '' && <Text style={styles.city}>{city}</Text>}
    </View>
  );
}
