import { View } from 'react-native';

import { Picture } from '@/assets';
import {
  BaseTextInput,
  getFieldState,
  HeadingText,
  MonthYearInput,
  NumericInput,
} from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import type { CardForm } from './cardForm';
import { getStyles } from './styles';

interface CardSectionProps {
  card: CardForm;
  errors: { [Field in keyof CardForm]?: TextKey };
  isCVVVisible: boolean;
  /** While somebody types. */
  onType: (typed: Partial<CardForm>) => void;
  /** When a field is left. */
  onLeave: (field: keyof CardForm) => void;
  onCVVInfoPress: () => void;
}

export function CardSection({ card, errors, onType, onLeave, ...props }: CardSectionProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const describeError = (field: keyof CardForm) => {
    const error = errors[field];
    return {
      baseTextInputState: getFieldState(error),
      assistiveText: error && localize(error),
      onEndEditing: () => onLeave(field),
    };
  };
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
      <BaseTextInput
        placeholder={localize('paymentDetails.payWithCard.cardHolderName.label')}
        autoCapitalize="words"
        autoComplete="cc-name"
        baseTextInputValue={card.cardHolderName}
        onChangeText={cardHolderName => onType({ cardHolderName })}
        {...describeError('cardHolderName')}
      />
      <NumericInput
        placeholder={localize('paymentDetails.payWithCard.cardNumber.label')}
        autoComplete="cc-number"
        baseTextInputValue={card.cardNumber}
        onChangeText={cardNumber => onType({ cardNumber })}
        {...describeError('cardNumber')}
      />
      <MonthYearInput
        placeholder={localize('paymentDetails.payWithCard.cardExpiryDate.label')}
        onChangeDate={cardExpirationDate => onType({ cardExpirationDate })}
        {...describeError('cardExpirationDate')}
      />
      {props.isCVVVisible && (
        <NumericInput
          placeholder={localize('paymentDetails.payWithCard.cardCVV.label')}
          autoComplete="cc-csc"
          baseTextInputValue={card.cardCVV}
          onChangeText={cardCVV => onType({ cardCVV })}
          isRightIconVisible
          rightIcon="info"
          rightIconAccessibilityLabel={localize('baseTextInput.rightIconAccessibilityLabel.info')}
          rightIconOnPress={props.onCVVInfoPress}
          {...describeError('cardCVV')}
        />
      )}
    </View>
  );
}
