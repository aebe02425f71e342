/*
 * Shows the form in which a traveller enters a last name and a confirmation number to add a
 * booking to their trips. The inputs are controlled: each change goes to the hook, and the hook's
 * value comes back on the next render. The hook also decides whether the button is enabled and
 * what a press does. Its whole result is passed on to `RetrieveBookingModals`, so form and dialogs
 * work on the same state.
 */
import { Text } from 'react-native';

import {
  AppBar,
  BaseTextInput,
  Button,
  FormScrollView,
  KeyboardAvoidingContainer,
  Title,
  useHeaderFocus,
} from '@/components';
import { useLocalization } from '@/localization';
import { removeWhitepaces } from '@/model/utilities';
import { NavigationIdentifier, useRouteParams } from '@/state';
import { useTheme } from '@/theme';

import { RetrieveBookingModals } from './RetrieveBookingModals';
import { getStyles } from './styles';
import { useRetrieveBookingScreen } from './useRetrieveBookingScreen';

/**
 * Serves both as the input's `maxLength` and as the exact length that the hook demands. The two
 * must agree: with a `maxLength` of 5 and a demand for 6, the button could not become enabled. As
 * it stands, "AB12C" leaves it disabled, and "AB12CD" enables it once a last name is filled in.
 */
const CONFIRMATION_NUMBER_LENGTH = 6;

export function RetrieveBookingScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The route supplies `journeyKeys` and `recordLocators`, the trips that count as already listed.
  // The length comes after the spread, so a route parameter of that name could not replace it.
  const screen = useRetrieveBookingScreen({
    ...useRouteParams(NavigationIdentifier.RetrieveBookingScreen),
    confirmationNumberLength: CONFIRMATION_NUMBER_LENGTH,
  });
  const header = useHeaderFocus();
  return (
    <KeyboardAvoidingContainer>
      <AppBar
        iconVariant="BackClose"
        rightIcons={null}
        backgroundColor={styles.page.backgroundColor}
      >
        <Title ref={header} title={localize('myTrips.retrieveBooking.appBarTitle')} />
      </AppBar>
      <FormScrollView style={styles.page} contentContainerStyle={styles.form}>
        <Text style={styles.text}>{localize('myTrips.retrieveBooking.lineOfCopy')}</Text>
        <BaseTextInput
          placeholder={localize('myTrips.retrieveBooking.lastNamePlaceholder')}
          autoCapitalize="words"
          autoComplete="family-name"
          baseTextInputValue={screen.lastName}
          onChangeText={screen.setLastName}
        />
        <BaseTextInput
          placeholder={localize('myTrips.retrieveBooking.confirmationPlaceholder')}
          autoCapitalize="characters"
          maxLength={CONFIRMATION_NUMBER_LENGTH}
          clean={removeWhitepaces}
          baseTextInputValue={screen.confirmationNumber}
          onChangeText={screen.handleConfirmationNumberChangeText}
          onInfoPress={screen.handleOnInfoIconPress}
        />
        <Button
          text={localize('myTrips.retrieveBooking.ctaButton')}
          enabled={screen.canRetrieveBooking}
          onPress={screen.handleOnRetrieveButtonPress}
        />
        <Text style={styles.text}>{localize('myTrips.retrieveBooking.footer')}</Text>
      </FormScrollView>
      <RetrieveBookingModals screen={screen} />
    </KeyboardAvoidingContainer>
  );
}
