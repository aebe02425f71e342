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
  /** Standard checked bags that the passenger keeps: the stepper goes no lower. */
  initialBaggageCount: number;
  currentBaggageCount: number;
  /** The stepper ends here, before the first bag that is not on offer. */
  maximumBaggageCount: number;
  onValueChange: (count: number) => void;
}

/** How many checked bags a passenger takes along. It is drawn again only when something else than `onValueChange` is new. */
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
