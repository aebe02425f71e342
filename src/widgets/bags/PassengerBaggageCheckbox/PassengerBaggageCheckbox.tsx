import { View } from 'react-native';

import { Checkbox, IconButton, inertProps, PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { BundleType } from '@/model/enumerations';
import { noop } from '@/model/utilities';
import { useTheme } from '@/theme';

import { formatName } from '../formatName';
import { getStyles } from './styles';

interface PassengerBaggageCheckboxProps {
  firstName?: string;
  lastName?: string;
  passengerKey: string;
  /** The passenger has a carry-on bag, either saved or just chosen. */
  isBagPurchased: boolean;
  /** From `getBundleWithCarryOn`. Unless it is `None`, the passenger has a bag that cannot be removed here. */
  bundleType: BundleType;
  /** There is no carry-on bag on offer for the passenger. */
  disabled?: boolean;
  onSelectionChange: (isSelected: boolean, passengerKey: string) => void;
  /** Explains the bundle that includes the bag. */
  onTooltipPress?: (bundleType: BundleType) => void;
}

/** Adds or removes the carry-on bag of a passenger. A bag that is saved or belongs to a bundle cannot be removed. */
export function PassengerBaggageCheckbox(props: PassengerBaggageCheckboxProps) {
  const { passengerKey, bundleType, disabled = false, onSelectionChange, onTooltipPress } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const hasBundle = bundleType !== BundleType.None;
  const isChecked = hasBundle || props.isBagPurchased;
  const isFixed = hasBundle || disabled;

  const name = formatName(props.firstName, props.lastName);
  return (
    <View style={styles.row}>
      <PressArea
        role="checkbox"
        aria-checked={isChecked}
        label={hasBundle ? `${name} ${localize('toggle.preselected')}` : name}
        disabled={isFixed}
        onPress={() => onSelectionChange(!isChecked, passengerKey)}
        style={styles.pressArea}
      >
        <View {...inertProps(true)} style={styles.checkbox}>
          <Checkbox label={name} isChecked={isChecked} disabled={isFixed} onChange={noop} />
        </View>
      </PressArea>
      {hasBundle && onTooltipPress && (
        // This is next to the checkbox, because screen readers cannot find a button inside another control.
        <IconButton
          icon="question_mark"
          size={16}
          label={localize('baseTextInput.rightIconAccessibilityLabel.info')}
          onPress={() => onTooltipPress(bundleType)}
        />
      )}
    </View>
  );
}
