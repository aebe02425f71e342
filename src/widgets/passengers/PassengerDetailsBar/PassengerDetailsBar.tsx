import { View } from 'react-native';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { PassengerBlock } from './PassengerBlock';
import { getPassengerLabel, type ShownPassenger } from './passengerTexts';
import { SelectablePassenger } from './SelectablePassenger';
import { getStyles } from './styles';

export interface PassengerDetailsBarProps extends ShownPassenger {
  transparent?: boolean;
  /** Makes the passenger selectable. Passengers who can check in are selected at first, unless `isInitiallySelected` is false. */
  onSelectionChange?: (isSelected: boolean) => void;
  isInitiallySelected?: boolean;
  /** Explains why a passenger cannot be selected. */
  onTooltipPress?: () => void;
}

/** Shows a passenger above their details, or in a list of passengers to select from. */
export function PassengerDetailsBar(props: PassengerDetailsBarProps) {
  const {
    transparent = false,
    onSelectionChange,
    isInitiallySelected,
    onTooltipPress,
    ...passenger
  } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme(), transparent, !!passenger.quiloraNumber);
  if (onSelectionChange) {
    return (
      <View style={styles.bar}>
        <SelectablePassenger
          passenger={passenger}
          styles={styles}
          onSelectionChange={onSelectionChange}
          isInitiallySelected={isInitiallySelected}
          onTooltipPress={onTooltipPress}
        />
      </View>
    );
  }
  const level = { 'aria-level': 2 }; // only browsers support heading levels
  return (
    <View
      {...level}
      accessible
      role="heading"
      aria-label={`${localize('headingLevel.h2')}, ${getPassengerLabel(passenger)}`}
      style={styles.bar}
    >
      <PassengerBlock passenger={passenger} styles={styles} />
    </View>
  );
}
