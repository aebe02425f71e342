import { Text, View } from 'react-native';

import { operatingSystem } from '@/platform/operatingSystem';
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
  const styles = getStyles(useTheme());
  const { minus, plus } = useStepper(currentValue, minValue, maxValue, onValueChange);
  // iPhones do not support live regions. But they read out the value of a pressed button when it changes.
  const spoken = operatingSystem === 'ios' && { 'aria-valuetext': String(currentValue) };
  return (
    <View style={styles.pill}>
      <StepButton
        {...minus}
        {...spoken}
        icon="minus_circle"
        label={props.accessibilityMinusButtonText}
      />
      {/* On Android, a `Text` ignores `aria-live`. */}
      <Text style={styles.value} accessibilityLiveRegion="polite">
        {currentValue}
      </Text>
      <StepButton
        {...plus}
        {...spoken}
        icon="plus_circle"
        label={props.accessibilityPlusButtonText}
      />
    </View>
  );
}

interface StepButtonProps {
  icon: 'minus_circle' | 'plus_circle';
  label: string;
  'aria-valuetext'?: string;
  isEnabled: boolean;
  onPress: () => void;
}

function StepButton({ isEnabled, ...button }: StepButtonProps) {
  const theme = useTheme();
  return (
    <View style={getStyles(theme).button}>
      <IconButton
        {...button}
        disabled={!isEnabled}
        color={isEnabled ? theme.colors.brand : ColorPalette.darkBlue200}
      />
    </View>
  );
}
