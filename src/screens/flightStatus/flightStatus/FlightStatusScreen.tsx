/*
 * Lets the traveller look up a flight's status by route or by flight number, for today or
 * tomorrow. The values and actions come from useFlightStatus, and this component turns them into
 * tabs, fields and modals. Switching the search type swaps the two airport fields for the number
 * field, while the date and the button stay. What the screen adds itself is the handling of focus:
 * on the heading, and on the first field once an error is closed.
 */
import { useRef } from 'react';
import { Text, View } from 'react-native';

import { CheckWatchAnimation } from '@/assets';
import {
  AppBar,
  type BaseTextInputRef,
  Button,
  FormScrollView,
  getFieldState,
  KeyboardAvoidingContainer,
  Modals,
  NumericInput,
  SwitchTabView,
  Title,
  UnderlinedTabView,
} from '@/components';
import { usePageFocusAccessibility } from '@/domain/common';
import { useLocalization } from '@/localization';
import { focusLater } from '@/platform/lastPress';
import { operatingSystem } from '@/platform/operatingSystem';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';
import { FlightStatusLoading } from '@/widgets/flights';

import { AirportField } from './AirportField';
import { FlightStatusDepartureDate } from './departureDate';
import {
  FLIGHT_NUMBER_PREFIX,
  isValidFlightNumber,
  MAX_FLIGHT_NUMBER_LENGTH,
} from './flightNumber';
import { FlightStatusModal } from './flightStatusModal';
import { getStyles } from './styles';
import { FlightStatusSearchType, useFlightStatus } from './useFlightStatus';

/** On Android, the screen reader first announces that the dialog was closed. */
const FOCUS_DELAY_MS = operatingSystem === 'android' ? 1000 : 0;

export function FlightStatusScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useFlightStatus();

  const heading = usePageFocusAccessibility(NavigationIdentifier.FlightStatusTabScreen);

  // One of these two refs is null at any time after mounting, because the search type decides
  // which field is rendered. `closeError` relies on this to find the visible one.
  const flyingFromField = useRef<View>(null);
  const flightNumberField = useRef<BaseTextInputRef>(null);
  // The error is closed before the focus is asked for. The target is given as a function, so the
  // refs are read when it is called and not when the dialog closes. A route search gives the
  // "flying from" field; otherwise that ref is null and the number field's container is used.
  const closeError = () => {
    screen.onErrorClose();
    focusLater(
      () => flyingFromField.current ?? flightNumberField.current?.containerRef.current,
      FOCUS_DELAY_MS,
    );
  };

  // The index is the search type itself, so the tab view's selection can go straight to
  // `setSearchBy` without a lookup. The same object serves as list entry and as selected tab.
  const byRoute = {
    index: FlightStatusSearchType.Route,
    title: localize('flightStatus.searchByRoute'),
  };
  const byNumber = {
    index: FlightStatusSearchType.FlightNumber,
    title: localize('flightStatus.searchByFlightNumber'),
  };
  // Built like the search tabs, with the departure date as index. The switch compares with today
  // alone, so any other date shows tomorrow as selected.
  const today = {
    index: FlightStatusDepartureDate.Today,
    title: localize('flightStatus.toggleToday'),
  };
  const tomorrow = {
    index: FlightStatusDepartureDate.Tomorrow,
    title: localize('flightStatus.toggleTomorrow'),
  };
  // The typed number comes from the hook and not from the input, which is unmounted while the
  // route tab is open.
  const { flightNumber, isByRouteSearch } = screen;
  // Worked out from the current text on each render. The field's state and the error text below it
  // both use this one result, so they cannot disagree.
  const isNumberValid = isValidFlightNumber(flightNumber);
  // While the dark loading page is open, the phone's status bar needs light text.
  const barMode = screen.currentModal === FlightStatusModal.Loading ? 'dark' : undefined;

  // The watch animation has `watchChecks` as its key: a new value makes React mount it afresh, so
  // it starts from the beginning. The app bar takes its background from the page style, so the two
  // keep the same colour if the theme changes.
  return (
    <KeyboardAvoidingContainer>
      <AppBar
        iconVariant="NotificationsOnly"
        sizeVariant="Large"
        mode={barMode}
        backgroundColor={styles.page.backgroundColor}
        showNotificationsBadge={screen.hasUnreadNotifications}
      >
        <Title ref={heading} variant="Large" title={localize('flightStatus.title')} />
      </AppBar>
      <FormScrollView style={styles.page} contentContainerStyle={styles.form}>
        <View style={styles.searchType}>
          <View style={styles.tabs}>
            <UnderlinedTabView
              tabs={[byRoute, byNumber]}
              selectedTab={isByRouteSearch ? byRoute : byNumber}
              onTabSelect={({ index }) => screen.setSearchBy(index)}
            />
          </View>
          <CheckWatchAnimation key={screen.watchChecks} size={90} />
        </View>
        {isByRouteSearch ? (
          <>
            <AirportField
              ref={flyingFromField}
              direction="flyingFrom"
              airport={screen.flyingFrom}
              onPress={screen.onFlyingFromPress}
            />
            <AirportField
              direction="flyingTo"
              airport={screen.flyingTo}
              onPress={screen.onFlyingToPress}
            />
          </>
        ) : (
          <NumericInput
            ref={flightNumberField}
            prefix={FLIGHT_NUMBER_PREFIX}
            placeholder={localize('flightStatus.flightNumber.placeholderText')}
            maxLength={MAX_FLIGHT_NUMBER_LENGTH}
            baseTextInputValue={flightNumber}
            baseTextInputState={getFieldState(!isNumberValid)}
            assistiveText={isNumberValid ? undefined : localize('flightStatus.flightNumber.error')}
            onFocus={isValidFlightNumber}
            onChangeText={screen.onChangeFlightNumber}
          />
        )}
        <View style={styles.date}>
          <Text style={styles.dateLabel}>{localize('flightStatus.departureDateLabel')}</Text>
          <SwitchTabView
            tabs={[today, tomorrow]}
            selectedTab={screen.departureDate === today.index ? today : tomorrow}
            onTabSelect={({ index }) => screen.setDepartureDate(index)}
          />
        </View>
        <Button
          text={localize('flightStatus.checkStatusCta')}
          enabled={screen.isCheckStatusEnabled}
          onPress={screen.onCheckStatus}
        />
      </FormScrollView>
      <Modals
        modals={{
          // The error next to this modal closes through `closeError` and not through the hook's
          // own `onErrorClose`, which would leave out moving the focus back to the form.
          [FlightStatusModal.Loading]: () => (
            <FlightStatusLoading title={localize('flightStatus.loading')} />
          ),
        }}
        currentModal={screen.currentModal}
        error={screen.error}
        onErrorClose={closeError}
      />
    </KeyboardAvoidingContainer>
  );
}
