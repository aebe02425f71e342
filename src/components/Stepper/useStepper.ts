export function useStepper(
  currentValue: number,
  minValue: number,
  maxValue: number,
  onValueChange: (value: number) => void,
) {
  return {
    isMinusEnabled: currentValue > minValue,
    isPlusEnabled: currentValue < maxValue,
    onMinus: () => onValueChange(currentValue - 1),
    onPlus: () => onValueChange(currentValue + 1),
  };
}
