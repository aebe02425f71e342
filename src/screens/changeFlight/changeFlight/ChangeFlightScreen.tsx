import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Button, HeaderSafeScrollView, ShadowView, useHeaderFocus } from '@/components';
import { isReturnFlight } from '@/domain/changeFlight';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier } from '@/state';
import { Shadows, useTheme } from '@/theme';
import { ChangeFlightSectionView } from '@/widgets/flights';

import { ChangeFlightModals } from './ChangeFlightModals';
import { ChangeFlightScreenModal } from './changeFlightScreenModal';
import { getFlgihtAdvisoryInfos, getFlightAvailableOptions } from './flightOptions';
import { getStyles } from './styles';
import { useChangeFlightScreen } from './useChangeFlightScreen';

/** Lets the traveller keep, change or cancel the flight in each direction. */
export function ChangeFlightScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  const screen = useChangeFlightScreen();
  useScreenLog(NavigationIdentifier.ChangeFlightScreen);
  const header = useHeaderFocus();
  const { modifications, currentModal } = screen;
  return (
    <View style={styles.screen}>
      <HeaderSafeScrollView
        ref={header}
        ScrollComponent={ScrollView}
        appBarProps={{
          iconVariant: 'BackInfo',
          leftIcons: [{ onPress: screen.leave }],
          rightIcons: [{ onPress: screen.openInfo }],
          // While the dark page for loading flights is open, the phone's status bar needs light text.
          mode: currentModal === ChangeFlightScreenModal.LoadingFlights ? 'dark' : 'light',
        }}
        titleProps={{ title: localize('changeFlight.title') }}
        style={styles.content}
      >
        {modifications.map(({ flight, option }, place) => (
          <View
            key={flight.journeyKey}
            style={[styles.section, place > 0 && styles.followingSection]}
          >
            <ChangeFlightSectionView
              flight={flight}
              isReturn={isReturnFlight(flight, modifications)}
              advisoryInfos={getFlgihtAdvisoryInfos(flight, modifications.length === 1)}
              availableOptions={getFlightAvailableOptions(flight)}
              selectedOption={option}
              onChangeOptionTapped={choice => screen.choose(flight, choice)}
              onFareTypeTap={() => screen.onFareTypeTap(flight)}
            />
          </View>
        ))}
      </HeaderSafeScrollView>
      <ShadowView
        shadow={Shadows.elevation5}
        style={[styles.footer, { paddingBottom: Math.max(bottom, 20) }]}
      >
        <Button
          variant="secondary"
          text={localize('changeFlight.continue')}
          enabled={screen.canContinue}
          onPress={screen.onContinue}
        />
      </ShadowView>
      <ChangeFlightModals screen={screen} />
    </View>
  );
}
