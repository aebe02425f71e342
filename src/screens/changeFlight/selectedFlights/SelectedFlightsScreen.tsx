import { ScrollView, View } from 'react-native';

import { HeaderSafeScrollView, SwitchTabView, useHeaderFocus } from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';
import { CartSummary } from '@/widgets/cart';
import { FlightStatusSingleCardView } from '@/widgets/flights';

import { ExtrasOptions } from './ExtrasOptions';
import { SelectedFlightsModals } from './SelectedFlightsModals';
import { getStyles } from './styles';
import { useSelectedFlightsScreen } from './useSelectedFlightsScreen';

/** Shows the flights as they will be after the change, before the traveller pays for it. */
export function SelectedFlightsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useSelectedFlightsScreen();
  useScreenLog(NavigationIdentifier.SelectedFlightsScreen);
  const header = useHeaderFocus();
  const { flight, isReturn } = screen;
  const tabs = [
    { index: 0, title: localize('selectedFlights.tab.depart') },
    { index: 1, title: localize('selectedFlights.tab.return') },
  ] as const;
  return (
    <View style={styles.screen}>
      <HeaderSafeScrollView
        ref={header}
        ScrollComponent={ScrollView}
        appBarProps={{
          iconVariant: 'BackInfo',
          leftIcons: [{ onPress: screen.onExitFlow }],
          rightIcons: [{ onPress: screen.openInfo }],
        }}
        titleProps={{ title: localize('selectedFlights.title') }}
        style={styles.content}
      >
        {screen.hasBothDirections && (
          <View style={styles.tabs}>
            <SwitchTabView
              tabs={tabs}
              selectedTab={tabs[isReturn ? 1 : 0]}
              onTabSelect={({ index }) => screen.selectReturn(index === 1)}
            />
          </View>
        )}
        {flight && (
          <View style={styles.flight}>
            <FlightStatusSingleCardView
              flight={flight}
              isReturn={isReturn}
              onFareTypeTap={screen.onFareTypeTap}
            />
          </View>
        )}
        {screen.hasExtras && (
          <ExtrasOptions onSeatsPress={screen.onSeatsPress} onBagsPress={screen.onBagsPress} />
        )}
      </HeaderSafeScrollView>
      <CartSummary
        totalTitle={localize('selectedFlights.total.title')}
        totalPrice={screen.amountDue}
        currencyCode={screen.currency}
        showChangeFeeMessage={screen.hasChangeFee}
        buttonTitle={localize('selectedFlights.cta')}
        onButtonTap={screen.onReview}
      />
      <SelectedFlightsModals screen={screen} />
    </View>
  );
}
