/*
 * Shows the checked bag prices and one row of counts for each passenger. All state lives in the
 * choice from useBagChoice: the frame, the price strip and the rows read from it, and a changed
 * row reports back through choose. The new count then reaches the row as a prop with the next
 * render.
 */
import { Text } from 'react-native';

import { HeadingText } from '@/components';
import { useLocalization } from '@/localization';
import { CHECKED_BAGS } from '@/model/bags';
import { NavigationIdentifier, openScreen } from '@/state';
import { useTheme } from '@/theme';
import { PassengerBaggageRow } from '@/widgets/bags';

import { BagChoiceFrame, useBagChoice } from '../bagChoice';
import { PriceStrip } from './PriceStrip';
import { getStyles } from './styles';

/** Lets the traveller choose how many checked bags each passenger takes. */
export function CheckedBaggageScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // CHECKED_BAGS is what sets this choice apart from the carry-on one, which passes CARRY_ON_BAG
  // to the same hook.
  const choice = useBagChoice(NavigationIdentifier.CheckedBaggageScreen, CHECKED_BAGS);
  // The rows get minimum as their initial count and maximum as their upper bound. The key of the
  // passenger goes along with the wanted count, because one choose function serves all rows.
  return (
    <BagChoiceFrame
      choice={choice}
      title="checkedBaggage.title"
      loadingTitle="checkedBaggage.loading"
      onInfoPress={() => openScreen(NavigationIdentifier.BaggageGuidelinesScreen)}
    >
      <Text style={styles.text}>{localize('checkedBaggage.weight.label')}</Text>
      <PriceStrip bags={choice.bags} />
      <HeadingText
        headingLevel="h2"
        title={localize('checkedBaggage.passengers.title')}
        style={styles.heading}
      />
      {choice.passengers.map(({ passengerKey, bags, minimum, count, maximum }) => (
        <PassengerBaggageRow
          key={passengerKey}
          firstName={bags.passenger.name?.first}
          lastName={bags.passenger.name?.last}
          initialBaggageCount={minimum}
          currentBaggageCount={count}
          maximumBaggageCount={maximum}
          purchasedBagTypes={bags.displayBagTypes}
          isStarterBundlePurchased={bags.isStarterBundlePurchased}
          isPlusBundlePurchased={bags.isPlusBundlePurchased}
          onValueChange={wanted => choice.choose(passengerKey, wanted)}
        />
      ))}
      <Text style={styles.footnote}>{localize('checkedBaggage.specialEquipment.label')}</Text>
    </BagChoiceFrame>
  );
}
