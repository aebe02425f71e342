/*
 * Shows a search field above a list of airports, to pick where a flight leaves from or arrives.
 * The hook holds the state: typed text goes into it, and the airports that match come back out as
 * the list's data. Pressing a row hands its airport to the hook, which returns to the flight
 * status screen. Loading and errors lie over the page as modals.
 */
import { FlatList, View } from 'react-native';

import {
  AppBar,
  BaseTextInput,
  Button,
  KeyboardAvoidingContainer,
  LoadingPage,
  Modals,
  Title,
  useBottomInsetStyle,
} from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { AirportRow } from './AirportRow';
import { AirportSelectionModal } from './airportSelectionModal';
import { getStyles } from './styles';
import { useAirportSelectionScreen } from './useAirportSelectionScreen';

export function AirportSelectionScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The list's own padding goes through the inset hook, and the result is used as the content
  // style rather than as the style of the list itself.
  const list = useBottomInsetStyle(styles.list);
  const screen = useAirportSelectionScreen();
  // Used twice, in the app bar and as the header of the search field, so both name the same
  // direction.
  const title = localize(
    screen.isArrival ? 'airportSelection.arrival.title' : 'airportSelection.departure.title',
  );
  // An empty list has two meanings: after a failed load it offers a retry button, but a search
  // without a match shows nothing. The total given to each row is the filtered count, so positions
  // fit what is on screen. With taps set to "handled", the first press on a row selects it while
  // the keyboard is open, instead of just closing the keyboard. Rows are keyed by airport code, so
  // no code may be listed twice.
  return (
    <KeyboardAvoidingContainer>
      <AppBar
        iconVariant="BackClose"
        leftIcons={[{ onPress: screen.onBackPressed }]}
        rightIcons={null}
        backgroundColor={styles.page.backgroundColor}
      >
        <Title title={title} />
      </AppBar>
      <View style={styles.page}>
        <BaseTextInput
          style={styles.search}
          leftIcon="search"
          placeholderHeader={title}
          placeholder={localize('airportSelection.search.placeholder.label')}
          onChangeText={screen.filterAirportsByUserInput}
        />
        <FlatList
          data={screen.airports}
          keyExtractor={({ code }) => code}
          renderItem={({ item, index }) => (
            <AirportRow
              airport={item}
              index={index}
              total={screen.airports.length}
              onPress={() => screen.onAirportSelected(item)}
            />
          )}
          ListEmptyComponent={
            screen.hasFailed ? (
              <Button text={localize('home.flightCard.errorCta')} onPress={screen.retry} />
            ) : null
          }
          ItemSeparatorComponent={() => <View style={styles.separator} />}
          contentContainerStyle={list}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        />
      </View>
      <Modals
        modals={{
          [AirportSelectionModal.Loading]: () => (
            <LoadingPage title={localize('airportSelection.loading.title')} />
          ),
        }}
        currentModal={screen.currentModal}
        error={screen.error}
        onErrorClose={screen.onErrorClose}
      />
    </KeyboardAvoidingContainer>
  );
}
