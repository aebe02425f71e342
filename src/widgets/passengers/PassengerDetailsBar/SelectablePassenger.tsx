/*
 * Makes a passenger block selectable as a checkbox row. Check-in status and the initial choice
 * determine the first state, and from then on the component keeps the selection itself and reports
 * each change. A passenger who is checked in or must see an agent cannot be toggled; in the second
 * case a press can open an explanation instead.
 */
import { useState } from 'react';
import { Pressable, View } from 'react-native';

import { Checkbox, IconButton, inertProps, PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { noop } from '@/model/utilities';

import { PassengerBlock } from './PassengerBlock';
import { getPassengerLabel, type ShownPassenger } from './passengerTexts';
import { type getStyles, TOOLTIP_SIZE } from './styles';

interface SelectablePassengerProps {
  passenger: ShownPassenger;
  styles: ReturnType<typeof getStyles>;
  onSelectionChange: (isSelected: boolean) => void;
  isInitiallySelected?: boolean;
  onTooltipPress?: () => void;
}

export function SelectablePassenger(props: SelectablePassengerProps) {
  const {
    passenger,
    styles,
    onSelectionChange,
    isInitiallySelected = true,
    onTooltipPress,
  } = props;
  const { checkedIn = false, availableForCheckIn = true } = passenger;
  const { localize } = useLocalization();
  // Being checked in takes precedence: such a passenger needs no agent even if
  // `availableForCheckIn` is false.
  const mustSeeAgent = !checkedIn && !availableForCheckIn;
  // Read on the first render only, so later prop changes do not alter the selection. A checked-in
  // passenger starts selected even if `isInitiallySelected` is false, and one who must see an
  // agent starts unselected even if it is true.
  const [isSelected, setIsSelected] = useState(checkedIn || (isInitiallySelected && !mustSeeAgent));
  const isFixed = checkedIn || mustSeeAgent;
  // Undefined unless the passenger must see an agent and the caller gave a handler; the tooltip,
  // its placeholder in the row and the pressable cover all depend on it.
  const explain = mustSeeAgent ? onTooltipPress : undefined;

  // Runs only on a press, so the caller is not told the initial state.
  const toggle = () => {
    setIsSelected(!isSelected);
    onSelectionChange(!isSelected);
  };
  return (
    <>
      <PressArea
        role="checkbox"
        aria-checked={isSelected}
        label={getPassengerLabel(passenger)}
        disabled={isFixed}
        onPress={toggle}
        style={styles.row}
      >
        <PassengerBlock passenger={passenger} styles={styles} />
        {explain && <View style={styles.placeOfTooltip} />}
        <View {...inertProps(true)} style={styles.checkbox}>
          <Checkbox isChecked={isSelected} disabled={isFixed} onChange={noop} />
        </View>
      </PressArea>
      {explain && (
        // This is next to the row, because screen readers cannot find a button inside another control.
        <>
          <Pressable style={styles.cover} onPress={explain} tabIndex={-1} aria-hidden />
          <View style={styles.tooltip}>
            <IconButton
              icon="question_mark"
              size={TOOLTIP_SIZE}
              label={localize('passengerDetailsBar.tooltip')}
              onPress={explain}
            />
          </View>
        </>
      )}
    </>
  );
}
