/*
 * Lays out the page on which seats, bags and bundles can be added, with one block per passenger.
 * The state and handlers come from useCustomizeTrip, and the same object is handed to
 * getCustomizeTripModals, so page and dialogs act on one state. The footer depends on the amount
 * due: without one it is a plain button, otherwise a cart summary with the total. Both call the
 * same onSubmit, which decides what happens next.
 */
import { View } from 'react-native';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';
import { BundleLink } from '@/widgets/bundles';
import { CartSummary } from '@/widgets/cart';
import { CustomizeBagCard, CustomizeSeatCard } from '@/widgets/extras';
import { PassengerDetailsBar } from '@/widgets/passengers';

import { CheckInFrame, StepFooter } from '../frame';
import { getCustomizeTripModals } from './customizeTripModals';
import { getStyles } from './styles';
import { useCustomizeTrip } from './useCustomizeTrip';

/** The last step of the check-in. The traveller can still add seats and bags before the passengers are checked in. */
export function CustomizeYourTripScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useCustomizeTrip();
  // The bundle price is compared with undefined, so a price of 0 would still show the link. The
  // seat and bag handlers take no passenger, so pressing a card of the second passenger opens the
  // same selection as one of the first.
  return (
    <CheckInFrame
      frame={screen.frame}
      title="customizeYourTrip.header"
      loadingTitle="customizeYourTrip.loading"
      ownModals={getCustomizeTripModals(screen)}
      footer={
        screen.amountDue === undefined ? (
          <StepFooter text="customizeYourTrip.finalizeCta" onPress={screen.onSubmit} />
        ) : (
          <CartSummary
            totalTitle={localize('summary.cart.total')}
            totalPrice={screen.amountDue}
            currencyCode={screen.currencyCode}
            buttonTitle={localize('customizeYourTrip.reviewCTA')}
            onButtonTap={screen.onSubmit}
          />
        )
      }
    >
      {screen.lowestBundlePrice !== undefined && (
        <>
          <BundleLink
            price={screen.lowestBundlePrice}
            currencyCode={screen.currencyCode}
            onPress={screen.onBundleLinkPress}
          />
          <View style={styles.divider} />
        </>
      )}
      {screen.passengers.map(({ passengerKey, details, passengerSeats, passengerBags }) => (
        <View key={passengerKey} style={styles.passenger}>
          <View style={styles.passengerBar}>
            <PassengerDetailsBar {...details} />
          </View>
          <CustomizeSeatCard
            seatSelection={passengerSeats}
            onPress={screen.onSeatSelectionClicked}
          />
          <CustomizeBagCard {...passengerBags} onPress={screen.onBagSelectionClicked} />
        </View>
      ))}
    </CheckInFrame>
  );
}
