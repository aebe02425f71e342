import { Text, View } from 'react-native';

import { ColorPalette, useTheme } from '@/theme';

import { IconButton } from '../IconButton';
import { getStyles } from './styles';
import { useStepper } from './useStepper';

interface StepperProps {
  currentValue: number;
  minValue?: number;
  maxValue: number;
  accessibilityMinusButtonText: string;
  accessibilityPlusButtonText: string;
  onValueChange: (value: number) => void;
}

export function Stepper(props: StepperProps) {
  const { currentValue, minValue = 0, maxValue, onValueChange } = props;
  const theme = useTheme();
  const styles = getStyles(theme);
  const stepper = useStepper(currentValue, minValue, maxValue, onValueChange);
  const getColor = (isEnabled: boolean) =>
    isEnabled ? theme.colors.brand : ColorPalette.darkBlue200;
  return (
    <View style={styles.pill}>
      <View style={styles.button}>
        <IconButton
          icon="minus_circle"
          label={props.accessibilityMinusButtonText}
          disabled={!stepper.isMinusEnabled}
          color={getColor(stepper.isMinusEnabled)}
          onPress={stepper.onMinus}
        />
      </View>
      <Text style={styles.value} aria-live="polite">
        {currentValue}
      </Text>
      <View style={styles.button}>
        <IconButton
          icon="plus_circle"
          label={props.accessibilityPlusButtonText}
          disabled={!stepper.isPlusEnabled}
          color={getColor(stepper.isPlusEnabled)}
          onPress={stepper.onPlus}
        />
      </View>
    </View>
  );
}
