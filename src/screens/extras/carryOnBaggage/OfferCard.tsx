import type { ReactNode } from 'react';
import { Text, View } from 'react-native';

import { HeadingText, LineIcon, ShadowView, TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { AmountCurrencyVariant, formatAmount } from '@/model/amounts';
import { Shadows, useTheme } from '@/theme';

import { getStyles } from './styles';

interface OfferCardProps {
  price: number | undefined;
  currencyCode: AmountCurrencyVariant;
  /** The passengers for whom the bag can be bought. */
  children: ReactNode;
}

export function OfferCard({ price, currencyCode, children }: OfferCardProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const perPassenger = localize('carryOnBaggage.card.fee.subline');
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={styles.card}>
      <View style={styles.titleAndPrice}>
        <TextColumn width={110}>
          <HeadingText
            headingLevel="h3"
            title={localize('carryOnBaggage.card.title')}
            style={styles.cardTitle}
          />
        </TextColumn>
        {price !== undefined && (
          <View
            accessible
            style={styles.priceColumn}
            aria-label={`${formatAmount({ amount: price, currencyVariant: currencyCode })} ${perPassenger}`}
          >
            <Text style={styles.price}>
              {formatAmount({ amount: price, currencyVariant: AmountCurrencyVariant.DollarSign })}
            </Text>
            <Text style={styles.perPassenger}>{perPassenger}</Text>
          </View>
        )}
      </View>
      <Feature text={localize('carryOnBaggage.card.text.standardCarryOn')} />
      <Feature text={localize('carryOnBaggage.card.text.onlineBoardingPass')} />
      {children}
    </ShadowView>
  );
}

function Feature({ text }: { text: string }) {
  const theme = useTheme();
  const styles = getStyles(theme);
  return (
    <View style={styles.feature}>
      <LineIcon
        name="checkmark"
        size={20}
        color={theme.colors.success}
        lineHeight={styles.featureText.lineHeight}
      />
      <Text style={styles.featureText}>{text}</Text>
    </View>
  );
}
