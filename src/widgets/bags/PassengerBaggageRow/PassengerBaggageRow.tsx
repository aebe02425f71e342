import { memo } from 'react';
import { Text, View } from 'react-native';

import { Stepper, TextColumn } from '@/components';
import { useLatestCallback } from '@/domain/common';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { PrePurchasedBags, type PrePurchasedBagsProps } from './PrePurchasedBags';
import { getStyles } from './styles';

interface PassengerBaggageRowProps extends PrePurchasedBagsProps {
  firstName?: string;
  lastName?: string;
  /** The bags that cannot be removed here, because they are saved or belong to a bundle. The stepper cannot go below this. */
  initialBaggageCount: number;
  currentBaggageCount: number;
  /** The stepper cannot go above this, because no more bags are on offer. */
  maximumBaggageCount: number;
  onValueChange: (count: number) => void;
}

/**
 * Lets the traveller choose the number of a passenger's checked bags. The row is not rendered again if only `onValueChange`
 * changes.
 */
export function PassengerBaggageRow({ onValueChange, ...row }: PassengerBaggageRowProps) {
  return <Row {...row} onValueChange={useLatestCallback(onValueChange)} />;
}

const Row = memo(function Row(props: PassengerBaggageRowProps) {
  const { firstName, lastName, initialBaggageCount, currentBaggageCount } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const addedCount = currentBaggageCount - initialBaggageCount;
  return (
    <View style={styles.row}>
      <View style={styles.nameAndStepper}>
        <TextColumn width={130}>
          <Text style={styles.name}>{[firstName, lastName].filter(Boolean).join(' ')}</Text>
        </TextColumn>
        <Stepper
          currentValue={currentBaggageCount}
          minValue={initialBaggageCount}
          maxValue={props.maximumBaggageCount}
          accessibilityMinusButtonText={localize(
            'checkedBaggage.stepper.minus.oneBag.accessibility.label',
          )}
          accessibilityPlusButtonText={localize(
            'checkedBaggage.stepper.plus.oneBag.accessibility.label',
          )}
          onValueChange={props.onValueChange}
        />
      </View>
      {addedCount !== 0 && (
        <Text style={styles.added}>
          {localize('checkedBaggage.stepper.addedBags.label', { count: addedCount })}
        </Text>
      )}
      <PrePurchasedBags {...props} />
    </View>
  );
});
