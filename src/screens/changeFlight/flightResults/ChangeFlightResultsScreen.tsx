import { ScrollView, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import {
  APP_BAR_HEIGHT,
  HeaderSafeScrollView,
  InfoMessageView,
  useBottomInsetStyle,
  useHeaderFocus,
} from '@/components';
import { useLocalization } from '@/localization';
import { getAirportMode } from '@/model/flights';
import { useTheme } from '@/theme';
import { LowFareCalendar } from '@/widgets/flights';
import { CityBackground, DESTINATION_BACKGROUND_ASPECT_RATIO } from '@/widgets/trips';

import { ChangeFlightResultsModals } from './ChangeFlightResultsModals';
import { FlightsOfDay } from './FlightsOfDay';
import { getStyles } from './styles';
import { useChangeFlightResults } from './useChangeFlightResults';

/** How far the calendar overlaps the lower edge of the picture. */
const OVERLAP = 32;

/** Lets the traveller choose a day, a flight and a fare to replace a booked flight. */
export function ChangeFlightResultsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { width } = useWindowDimensions();
  const headerHeight = useSafeAreaInsets().top + APP_BAR_HEIGHT;
  const screen = useChangeFlightResults();
  const { day, days, route } = screen;
  const header = useHeaderFocus();
  const content = useBottomInsetStyle(styles.content);
  return (
    <View style={styles.screen}>
      <HeaderSafeScrollView
        ref={header}
        ScrollComponent={ScrollView}
        appBarProps={{
          iconVariant: 'BackClose',
          mode: getAirportMode(route.arrivalAirportId),
          rightIcons: [{ onPress: screen.onExitFlow }],
        }}
        titleProps={{
          variant: 'BigSubline',
          title: localize(
            screen.isReturn
              ? 'changeFlightResults.title.return'
              : 'changeFlightResults.title.departure',
          ),
          subtitle: [
            route.departureCity,
            route.arrivalCity,
            undefined,
            localize('changeFlightResults.subtitleConnector').trim(),
          ],
        }}
        style={content}
      >
        <CityBackground airportCode={route.arrivalAirportId} />
        <View
          style={{
            marginTop: width / DESTINATION_BACKGROUND_ASPECT_RATIO - headerHeight - OVERLAP,
          }}
        >
          <LowFareCalendar
            {...days}
            lowFares={screen.lowFares}
            selectedDate={day.date}
            initialDate={day.date}
            onDatePress={screen.onDatePress}
            onAddEarlierDates={screen.loadFaresAround}
            onAddLaterDates={screen.loadFaresAround}
          />
        </View>
        {day.isOutsideFreeMove && (
          <InfoMessageView
            type="General"
            body={localize('changeFlightResults.outsideIROPFreeMove.message')}
            containerStyle={styles.message}
          />
        )}
        <FlightsOfDay
          day={day}
          viewFlightDetails={screen.openFlightDetails}
          onFareTap={screen.onFareTap}
        />
      </HeaderSafeScrollView>
      <ChangeFlightResultsModals screen={screen} />
    </View>
  );
}
