/*
 * Draws the cards for the personal, carry-on and checked bags of a journey. Where the carry-on
 * card goes depends on carryOnBag: when it is 'forSale' the card has a price and can be selected,
 * and otherwise it stands with the included bags and may have a label. The personal and checked
 * bag cards appear in both cases.
 */
import { HeadingText } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { AmountCurrencyVariant, formatAmount } from '@/model/amounts';
import type { BagCards as Cards } from '@/model/bags';
import { BagCardType, BrevanProgramLevel } from '@/model/enumerations';
import { useTheme } from '@/theme';
import { BagCard } from '@/widgets/bags';

import { getStyles } from './styles';

/**
 * Extends the model's result, so the screen can spread getBagCards straight into the props.
 */
interface BagCardsProps extends Cards {
  onCarryOnBagSelect: () => void;
  onCheckedBagSelect: () => void;
}

/**
 * Partial, because some levels may have no text. The lookup then gives undefined and the card gets
 * no label.
 */
const TIER_LABELS: Partial<Record<BrevanProgramLevel, TextKey>> = {
  [BrevanProgramLevel.Kaddo]: 'baggage.card.bundle.included.text.kaddo',
  [BrevanProgramLevel.Merrow]: 'baggage.card.bundle.included.text.merrow',
  [BrevanProgramLevel.Zalen]: 'baggage.card.bundle.included.text.zalen',
};

/** The bags that are included come first, then those that can be added. */
export function BagCards(props: BagCardsProps) {
  const { carryOnBag, carryOnBagPrice, checkedInBagPrice } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Covers the reasons for an included carry-on bag. One that comes with the fare gets no label,
  // and one that comes with a tier is labelled by that tier.
  const carryOnLabels = {
    fare: undefined,
    tier: props.tier && TIER_LABELS[props.tier],
    bundle: 'baggage.card.bundle.prePurchased.text',
  } as const;
  // The carry-on card is written twice, but the two conditions exclude each other. For the checked
  // bag, a price of 0 shows the included text, while an undefined price shows no fee at all.
  return (
    <>
      <BagCard type={BagCardType.Personal} />
      {carryOnBag !== 'forSale' && (
        <BagCard type={BagCardType.CarryOn} bundleLabel={carryOnLabels[carryOnBag]} />
      )}
      {props.displayBagMessage && (
        <HeadingText
          headingLevel="h2"
          title={localize('addBaggage.additional.title')}
          style={styles.heading}
        />
      )}
      {carryOnBag === 'forSale' && (
        <BagCard
          type={BagCardType.CarryOn}
          feeText={formatPrice(carryOnBagPrice)}
          feesDetails="baggage.card.bundle.carryOnItem.feesdetails.text"
          onSelect={props.onCarryOnBagSelect}
        />
      )}
      <BagCard
        type={BagCardType.CheckIn}
        feeText={
          checkedInBagPrice === 0
            ? localize('checkedBaggage.pricing.included.label')
            : formatPrice(checkedInBagPrice)
        }
        feeSubtitle="baggage.card.bundle.checkin.feesdetails.text"
        onSelect={props.onCheckedBagSelect}
      />
    </>
  );
}

/**
 * Keeps an unknown price apart from 0: undefined stays undefined, so the card does not show an
 * amount that nobody has given.
 */
const formatPrice = (amount: number | undefined) =>
  amount === undefined
    ? undefined
    : formatAmount({ amount, currencyVariant: AmountCurrencyVariant.DollarSign });
