import { useEffect } from 'react';
import { View } from 'react-native';

import { AppBar, Title } from '@/components';
import { logOpening } from '@/hooks/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { FlightDetails } from '@/widgets/trips';

import { styles } from './styles';

const PAGE_NAME = NavigationIdentifier.FlightDetailsScreen;

/** A flight leg by leg, whether it is booked or was only looked up. */
export function FlightDetailsScreen() {
  const { localize } = useLocalization();
  const params = useRouteParams(PAGE_NAME);
  const { departureCity, arrivalCity } = params.flightDetails;
  useEffect(
    () => logOpening(PAGE_NAME, { DepartureCode: departureCity, ArrivalCode: arrivalCity }),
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
