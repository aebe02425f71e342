/*
 * Shows the flight, a tab for each of the two fare categories, and either the fares of the open
 * category or the reason why there are none. The state lives in useYourFareSheet: tabs and cards
 * call its setters, and the sheet draws what it returns. Nothing is reported to the parent until
 * the button below the scrolling part is pressed.
 */
import { ScrollView, Text, View } from 'react-native';

import { Icon } from '@/assets';
import { AppBottomSheet, Button, SwitchTabView } from '@/components';
import { useLocalization } from '@/localization';
import type { AvailableFlight, ChangeFlightFare } from '@/model/records';
import { ColorPalette, useTheme } from '@/theme';

import { YourFareCardView } from '../../flights/ChangeFlightCardView';
import { FareChoice } from './FareChoice';
import { getStyles } from './styles';
import { type ChosenFares, type FaresInSheet, useYourFareSheet } from './useYourFareSheet';

interface YourFareSheetProps {
  flight: AvailableFlight;
  /** Whether to show the BrevanClassic fares first. Otherwise, the BrevanReserve fares are shown first. */
  isBrevanClassicTapped: boolean;
  /** The earlier choice, if the sheet is opened again. */
  chosenFares?: ChosenFares;
  /** Another flight has to be chosen after this one. */
  shouldChangeReturnFlight: boolean;
  /** A fee for the change is added at the checkout. */
  isAdditionalChargesApplicable: boolean;
  onClose: () => void;
  /**
   * Receives the open category and the choices made so far. To open the sheet again as it was,
   * pass them back as isBrevanClassicTapped and chosenFares.
   */
  onViewFlightDetails: (inSheet: FaresInSheet) => void;
  /** Also called with the fare that the traveller already has. */
  onSelectFare: (fare: ChangeFlightFare) => void;
}

/** Lets the traveller choose a fare for a flight that replaces a booked one. */
export function YourFareSheet(props: YourFareSheetProps) {
  const { flight, onSelectFare } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The tapped category is where the sheet opens. The tabs can change it afterwards, so the code
  // below reads isClassic from the hook and not from the props.
  const sheet = useYourFareSheet(flight, {
    isClassic: props.isBrevanClassicTapped,
    chosenFares: props.chosenFares,
  });
  // The chosenFare used further down marks a card, while selectedFare enables the button and is
  // what the button reports. They are not interchangeable. A lone fare that the traveller already
  // has can be confirmed without a tap, but tapping that fare when there are others beside it does
  // not enable the button.
  const { isClassic, fares, selectedFare } = sheet;
  // The index is how a tap is turned back into a category: 0 means BrevanClassic, and the other
  // tab means BrevanReserve.
  const classicTab = { index: 0, title: localize('changeFlightCard.classicFare') };
  const reserveTab = {
    index: 1,
    title: localize('changeFlightCard.reserveFare'),
    selectedColor: ColorPalette.lightBlue600,
  };
  // The key on FareChoice makes React build it anew when the category changes. Its cards are keyed
  // by position, so without this the cards and the scroll position of one category would be reused
  // for the other. The footer stands outside the ScrollView and stays in view while the fares
  // scroll.
  return (
    <AppBottomSheet title={localize(sheet.titleKey)} onDismiss={props.onClose}>
      <ScrollView tabIndex={0} style={styles.scroller} contentContainerStyle={styles.content}>
        <View style={styles.flight}>
          <YourFareCardView
            flight={flight}
            viewFlightDetails={() => props.onViewFlightDetails(sheet.inSheet)}
          />
        </View>
        <View style={styles.tabs}>
          <SwitchTabView
            tabs={[classicTab, reserveTab]}
            selectedTab={isClassic ? classicTab : reserveTab}
            onTabSelect={({ index }) => sheet.setIsClassic(index === classicTab.index)}
          />
        </View>
        {fares.length > 0 ? (
          <>
            {props.isAdditionalChargesApplicable && (
              <Text style={[styles.message, styles.note]}>
                {localize('yourFare.applicableCharges.body')}
              </Text>
            )}
            <FareChoice
              key={String(isClassic)}
              flight={flight}
              fares={fares}
              chosenFare={sheet.chosenFare}
              onChoose={sheet.chooseFare}
            />
            <Text style={styles.message}>{localize(sheet.messageKey)}</Text>
          </>
        ) : (
          <NoFares {...(isClassic ? flight.lowestClassicFare : flight.lowestReserveFare)} />
        )}
      </ScrollView>
      <View style={styles.footer}>
        <Button
          variant="secondary"
          text={localize(
            props.shouldChangeReturnFlight ? 'yourFare.cta.nextFlight' : 'yourFare.cta.ok',
          )}
          enabled={selectedFare !== undefined}
          onPress={() => selectedFare && onSelectFare(selectedFare)}
        />
      </View>
    </AppBottomSheet>
  );
}

/**
 * Gets the whole lowest fare of the open category but reads only the message key, which says why
 * that category has nothing to offer.
 */
function NoFares({ fareUnavailableMessageId }: AvailableFlight['lowestClassicFare']) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.noFares}>
      <Icon name="exclamation_circle" size={32} color={ColorPalette.darkBlue400} />
      <Text style={styles.noFaresText}>{localize(fareUnavailableMessageId)}</Text>
    </View>
  );
}
