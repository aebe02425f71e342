export function useStepper(
  currentValue: number,
  minValue: number,
  maxValue: number,
  onValueChange: (value: number) => void,
) {
  return {
    minus: { isEnabled: currentValue > minValue, onPress: () => onValueChange(currentValue - 1) },
    plus: { isEnabled: currentValue < maxValue, onPress: () => onValueChange(currentValue + 1) },
  };
}
