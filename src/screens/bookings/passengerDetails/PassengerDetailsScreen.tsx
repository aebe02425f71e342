/*
 * Draws the passenger details page as a list with one row per passenger, and one section per
 * journey inside each row. The booking comes in with the route parameters, `getPassengerDetails`
 * turns it into display data, and the bar and section components only receive their share of it.
 */
import { FlatList, View } from 'react-native';

import { AppBar, Title, useBottomInsetStyle } from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { useTheme } from '@/theme';
import { PassengerDetailsBar } from '@/widgets/passengers';

import { getPassengerDetails } from './passengerDetails';
import { PassengerJourneySection } from './PassengerJourneySection';
import { getStyles } from './styles';

/** Shows the seats, checked bags and special services of all passengers. */
export function PassengerDetailsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const content = useBottomInsetStyle();
  // Both values have to be passed by whoever opens this screen, because nothing is loaded here.
  const { booking, isAgencyBooking } = useRouteParams(NavigationIdentifier.PassengerDetailsScreen);
  useScreenLog(NavigationIdentifier.PassengerDetailsScreen);
  // `journeys` is split off from each item because the remaining fields are spread as props on the
  // bar. The journeys have no key of their own, so their position serves as one.
  return (
    <View style={styles.screen}>
      <AppBar
        iconVariant="BackClose"
        rightIcons={null}
        backgroundColor={styles.screen.backgroundColor}
      >
        <Title title={localize('passengerDetails.page.title')} />
      </AppBar>
      <FlatList
        tabIndex={0} // so that the arrow keys scroll it
        data={getPassengerDetails(booking, isAgencyBooking)}
        contentContainerStyle={content}
        keyExtractor={({ passengerNumber }) => String(passengerNumber)}
        renderItem={({ item: { journeys, ...passenger } }) => (
          <View>
            <PassengerDetailsBar {...passenger} />
            {journeys.map((journey, index) => (
              <PassengerJourneySection key={index} journey={journey} />
            ))}
          </View>
        )}
      />
    </View>
  );
}
