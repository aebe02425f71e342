import { View } from 'react-native';

import { Picture } from '@/assets';
import { HeadingText } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { CardField, type CardFieldCallbacks } from './CardField';
import type { CardForm } from './cardForm';
import { getStyles } from './styles';

interface CardSectionProps extends CardFieldCallbacks {
  card: CardForm;
  errors: { [Field in keyof CardForm]?: TextKey };
  isCVVVisible: boolean;
  onCVVInfoPress: () => void;
}

export function CardSection(props: CardSectionProps) {
  const { card, errors, isCVVVisible, onType, onLeave, onCVVInfoPress } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const callbacks = { onType, onLeave };
  return (
    <View style={styles.section}>
      <HeadingText
        headingLevel="h2"
        title={localize('paymentDetails.payWithCard.title')}
        style={styles.heading}
      />
      <View
        accessible
        role="img"
        aria-label={localize('paymentDetails.payWithCard.cardOptions.accessibility')}
        style={styles.cards}
      >
        <Picture name="visa" />
        <Picture name="master_card" />
        <Picture name="amex" />
        <Picture name="discovery" />
      </View>
      <CardField
        {...callbacks}
        field="cardHolderName"
        label="paymentDetails.payWithCard.cardHolderName.label"
        error={errors.cardHolderName}
        baseTextInputValue={card.cardHolderName}
        autoCapitalize="words"
        autoComplete="cc-name"
      />
      <CardField
        {...callbacks}
        field="cardNumber"
        label="paymentDetails.payWithCard.cardNumber.label"
        error={errors.cardNumber}
        baseTextInputValue={card.cardNumber}
        autoComplete="cc-number"
      />
      <CardField
        {...callbacks}
        field="cardExpirationDate"
        label="paymentDetails.payWithCard.cardExpiryDate.label"
        error={errors.cardExpirationDate}
      />
      {isCVVVisible && (
        <CardField
          {...callbacks}
          field="cardCVV"
          label="paymentDetails.payWithCard.cardCVV.label"
          error={errors.cardCVV}
          baseTextInputValue={card.cardCVV}
          autoComplete="cc-csc"
          onInfoPress={onCVVInfoPress}
        />
      )}
    </View>
  );
}
