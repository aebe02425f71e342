/*
 * Shows the flight details handed over in the route parameters and logs that the page was opened.
 * The parameters go on unchanged to the details widget, so this screen adds just the app bar and
 * the log entry.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { AppBar, Title } from '@/components';
import { logPageOpened } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { FlightDetails } from '@/widgets/trips';

import { styles } from './styles';

const SCREEN = NavigationIdentifier.FlightDetailsScreen;

/** Shows each leg of a flight, from a booking or from a search. */
export function FlightDetailsScreen() {
  const { localize } = useLocalization();
  const params = useRouteParams(SCREEN);
  const { departureCity, arrivalCity } = params.flightDetails;
  // Depends on the two cities instead of the whole parameters, so new parameters for the same
  // cities are not logged again.
  useEffect(
    () => logPageOpened(SCREEN, { DepartureCode: departureCity, ArrivalCode: arrivalCity }),
    [departureCity, arrivalCity],
  );
  return (
    <View style={styles.page}>
      <AppBar iconVariant="BackClose" rightIcons={null}>
        <Title title={localize('flightDetails.title')} />
      </AppBar>
      <FlightDetails {...params} />
    </View>
  );
}
