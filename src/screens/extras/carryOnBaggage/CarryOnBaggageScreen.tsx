import { Text, View } from 'react-native';

import { HeadingText, InformativeDialog } from '@/components';
import { useLocalization } from '@/localization';
import { getBundleWithCarryOn } from '@/model/bags';
import { useTheme } from '@/theme';
import { PassengerBaggageCheckbox } from '@/widgets/bags';

import { BagChoiceFrame } from '../bagChoice';
import { CarryOnBaggageModal } from './carryOnBaggageModal';
import { getTooltipMessage } from './getTooltipMessage';
import { OfferCard } from './OfferCard';
import { OnlyPassenger } from './OnlyPassenger';
import { getStyles } from './styles';
import { useCarryOnBaggage } from './useCarryOnBaggage';

/** Sells carry-on bags on fares that do not include one. */
export function CarryOnBaggageScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const { choice, ...screen } = useCarryOnBaggage();
  const [passenger, ...others] = choice.passengers;
  return (
    <BagChoiceFrame
      choice={choice}
      title="carryOnBaggage.title"
      loadingTitle="carryOnBaggage.loading"
      ownModals={{
        [CarryOnBaggageModal.Information]: () => (
          <InformativeDialog
            accessibilityTitle={localize('carryOnBaggage.title')}
            secondaryText={localize(getTooltipMessage(screen.tooltipBundleType))}
            primaryButtonText={localize('carryOnBaggage.popup.dismiss')}
            onPrimaryButtonPress={choice.frame.closeModal}
          />
        ),
      }}
    >
      <View style={styles.band}>
        <Text style={styles.text}>{localize('carryOnBaggage.text.size')}</Text>
      </View>
      <HeadingText
        headingLevel="h2"
        title={localize('carryOnBaggage.subTitle')}
        style={styles.heading}
      />
      <Text style={styles.text}>{localize('carryOnBaggage.text.extraFeatures')}</Text>
      <OfferCard price={screen.carryOnBagPrice} currencyCode={choice.currencyCode}>
        {passenger && others.length === 0 ? (
          <OnlyPassenger
            {...passenger}
            choose={count => choice.choose(passenger.passengerKey, count)}
          />
        ) : (
          <View style={styles.passengers}>
            {choice.passengers.map(({ passengerKey, bags, count, minimum, maximum }) => (
              <PassengerBaggageCheckbox
                key={passengerKey}
                passengerKey={passengerKey}
                firstName={bags.passenger.name?.first}
                lastName={bags.passenger.name?.last}
                isBagPurchased={count > 0}
                bundleType={getBundleWithCarryOn({ bags, minimum })}
                disabled={maximum === 0}
                onSelectionChange={isSelected => choice.choose(passengerKey, Number(isSelected))}
                onTooltipPress={screen.onTooltipPress}
              />
            ))}
          </View>
        )}
      </OfferCard>
    </BagChoiceFrame>
  );
}
