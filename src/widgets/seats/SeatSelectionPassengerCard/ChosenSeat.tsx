/*
 * Shows the chosen seat and its fee, and below them what can be done about the seat. If no seat
 * can be chosen for the passenger, a note takes the place of the action. Otherwise there is one
 * action, which changes a saved seat or clears an unsaved one. On a full flight that action is
 * left out.
 */
import type { Ref } from 'react';
import { Text, View } from 'react-native';

import { CompactText, PressArea } from '@/components';
import { localize, useLocalization } from '@/localization';
import { AmountCurrencyVariant, formatAmount } from '@/model/amounts';
import { PassengerSeatFeeType } from '@/model/enumerations';
import { useTheme } from '@/theme';

import { getPartStyles } from './styles';

interface ChosenSeatProps {
  designator: string;
  feeType?: PassengerSeatFeeType;
  fee?: number;
  isAvailable: boolean;
  isFlightFull: boolean;
  /** This seat is saved, or the airline has assigned it. It can be changed, but not cleared. */
  isSaved: boolean;
  /**
   * Empty while the action is not shown. The card relies on this: it then moves the screen reader
   * to the passenger's name instead.
   */
  actionRef: Ref<View>;
  onChange: () => void;
  onClear: () => void;
}

export function ChosenSeat(props: ChosenSeatProps) {
  const { designator, feeType, fee, isAvailable, isFlightFull, isSaved } = props;
  const { actionRef, onChange, onClear } = props;
  const { localize } = useLocalization();
  const styles = getPartStyles(useTheme());
  const seatTitle = localize('seatSelection.cart.passenger.seat');
  const feeTitle = localize('seatSelection.cart.passenger.fee');
  // `isSaved` picks this text and also the handler of the press area below. Both choices have to
  // stay in step, or the button would do something other than it says.
  const action = localize(`seatSelection.cart.passenger.${isSaved ? 'changeSeat' : 'clearSeat'}`);
  return (
    <View style={styles.seat}>
      <View style={styles.facts}>
        <Fact title={seatTitle} value={designator} label={`${seatTitle} ${designator}`} />
        <Fact
          title={feeTitle}
          value={getFeeText(feeType, fee)}
          label={`${feeTitle}, ${getFeeText(feeType, fee, true)}`}
        />
      </View>
      {!isAvailable && (
        <Text style={styles.assigned}>{localize('seatSelection.cart.passenger.assignedSeat')}</Text>
      )}
      {isAvailable && !isFlightFull && (
        <PressArea
          ref={actionRef}
          label={action}
          onPress={isSaved ? onChange : onClear}
          style={styles.action}
        >
          <Text style={styles.actionText}>{action}</Text>
        </PressArea>
      )}
    </View>
  );
}

interface FactProps {
  title: string;
  value: string;
  /** Read out by screen readers. */
  label: string;
}

/**
 * `accessible` makes the two texts one element, so a screen reader speaks `label` once instead of
 * stopping at the title and the value separately.
 */
function Fact({ title, value, label }: FactProps) {
  const styles = getPartStyles(useTheme());
  return (
    <View accessible aria-label={label} style={styles.fact}>
      <CompactText style={styles.factTitle}>{title}</CompactText>
      <CompactText style={styles.factValue}>{value}</CompactText>
    </View>
  );
}

/**
 * Calls the imported `localize`, because a plain function cannot use the hook. `isSpoken` makes a
 * difference only for an included seat, which has a separate text for screen readers.
 */
function getFeeText(type?: PassengerSeatFeeType, fee?: number, isSpoken = false): string {
  switch (type) {
    case undefined:
      return '--';
    case PassengerSeatFeeType.Included:
      return isSpoken
        ? localize('seatSelection.cart.passenger.fee.included.accessibility')
        : localize('seatSelection.cart.passenger.fee.included');
    // Only a missing fee gives an empty text. A fee of 0 is formatted like any other amount.
    case PassengerSeatFeeType.Amount:
      return fee === undefined
        ? ''
        : formatAmount({ amount: fee, currencyVariant: AmountCurrencyVariant.DollarSign });
  }
}
