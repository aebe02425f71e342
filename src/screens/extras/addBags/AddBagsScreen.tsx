/*
 * Lays out the bags step for one journey: the app bar, a menu, the fare, the bag cards and the
 * cart, with the modals last. Values and handlers come from a single useAddBagsScreen call.
 * AddBagsModals gets the same object, so a handler that sets a modal takes effect there. The
 * journey key ties the header focus and the scroll view to the journey on show.
 */
import { ScrollView, View } from 'react-native';

import { AppBar, Title, useHeaderFocus } from '@/components';
import { useLocalization } from '@/localization';
import { PriceDetailsType } from '@/model/enumerations';
import { useTheme } from '@/theme';
import { CartSummary, CartSummaryBreakdown } from '@/widgets/cart';

import { HEADER_DELAY_MS } from '../frame';
import { AddBagsModals } from './AddBagsModals';
import { BagCards } from './BagCards';
import { FareLine } from './FareLine';
import { getStyles } from './styles';
import { TopMenu } from './TopMenu';
import { useAddBagsScreen } from './useAddBagsScreen';

/** Shows the bags that are included on a journey, and those that can be added. */
export function AddBagsScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useAddBagsScreen();
  // Check-in changes the header: the bar gets an info icon in place of the close one, and the
  // title gets a plane between the two cities.
  const { inCheckIn, departureCity, arrivalCity, journeyKey } = screen;
  // The journey key is the subject here because the same screen can show one journey after
  // another, and the title then names other cities.
  const header = useHeaderFocus({ afterMs: HEADER_DELAY_MS, subject: journeyKey });
  // Goes into the app bar during check-in only. The menu below offers the same action in both
  // cases.
  const guidelines = {
    localizableAccessibilityLabelKey: 'addBaggage.topMenu.guidelines.title',
    onPress: screen.onBaggageGuidelinesPressed,
  };
  // The key on the scroll view makes React mount a new one for another journey, so the page starts
  // at the top and not at the old position. The cart button says next or done according to
  // hasNextJourney, the same value by which onSubmit opens the next journey or finishes.
  return (
    <View style={styles.screen}>
      <AppBar
        iconVariant={inCheckIn ? 'BackInfo' : 'BackClose'}
        leftIcons={[{ onPress: screen.onBackPressed }]}
        rightIcons={inCheckIn ? [guidelines] : null}
      >
        <Title
          ref={header}
          variant={inCheckIn ? 'BigSublineIcon' : 'BigSubline'}
          title={localize('addBaggage.title')}
          subtitle={[
            departureCity,
            arrivalCity,
            inCheckIn
              ? { icon: 'plane_horizontal', localizableAccessibilityLabelKey: '' }
              : undefined,
            localize('addBaggage.city.separator.label'),
          ]}
        />
      </AppBar>
      <ScrollView key={journeyKey} style={styles.page} contentContainerStyle={styles.content}>
        <TopMenu
          onGuidelinesPress={screen.onBaggageGuidelinesPressed}
          onBaggageDetailsPress={screen.onBaggageDetails}
        />
        <FareLine fareType={screen.fareType} onPress={screen.onFareTypeTap} />
        <BagCards
          {...screen.cards}
          onCarryOnBagSelect={screen.onCarryOnBagSelect}
          onCheckedBagSelect={screen.onCheckedBagSelect}
        />
      </ScrollView>
      <CartSummary
        totalTitle={localize('summary.cart.total')}
        totalPrice={screen.shoppingCart.amountDue}
        currencyCode={screen.currencyCode}
        buttonTitle={localize(
          screen.hasNextJourney ? 'summary.cart.cta.next' : 'summary.cart.cta.done',
        )}
        onButtonTap={screen.onSubmit}
      >
        <CartSummaryBreakdown
          title={localize('summary.cart.bags.title')}
          shoppingCart={screen.shoppingCart}
          priceDetailsTypes={[
            PriceDetailsType.Baggage,
            PriceDetailsType.DodudIruvova,
            PriceDetailsType.UnconfirmedBaggage,
          ]}
        />
      </CartSummary>
      <AddBagsModals screen={screen} />
    </View>
  );
}
