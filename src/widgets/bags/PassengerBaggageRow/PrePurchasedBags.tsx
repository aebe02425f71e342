import { Text, View } from 'react-native';

import { type TextKey, useLocalization } from '@/localization';
import { BagTypeEnum } from '@/model/enumerations';
import type { PassengerSegmentBagsState } from '@/model/records';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

export interface PrePurchasedBagsProps {
  /** The number of saved bags of each kind. */
  purchasedBagTypes: PassengerSegmentBagsState['displayBagTypes'];
  isStarterBundlePurchased: boolean;
  isPlusBundlePurchased: boolean;
}

/** The kinds of bags, in the order in which they are shown. */
const BAG_TYPES: [BagTypeEnum, TextKey][] = [
  [BagTypeEnum.Standard, 'checkedBaggage.passengers.prePurchase.standard.label'],
  [BagTypeEnum.Golf, 'checkedBaggage.passengers.prePurchase.golf.label'],
  [BagTypeEnum.Ski, 'checkedBaggage.passengers.prePurchase.skiOrSnowboard.label'],
  [BagTypeEnum.Hockey, 'checkedBaggage.passengers.prePurchase.hockey.label'],
  [BagTypeEnum.Firearms, 'checkedBaggage.passengers.prePurchase.hunting.label'],
  [BagTypeEnum.Bike, 'checkedBaggage.passengers.prePurchase.bycicle.label'],
];

export function PrePurchasedBags(props: PrePurchasedBagsProps) {
  const { purchasedBagTypes, isStarterBundlePurchased, isPlusBundlePurchased } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const bags = BAG_TYPES.flatMap(([type, name]) => {
    const count = purchasedBagTypes[type];
    return count ? `${count} ${localize(name)}` : [];
  });
  if (bags.length === 0) return null;

  const bundle = isStarterBundlePurchased ? 'starter' : isPlusBundlePurchased && 'plus';
  return (
    <View accessible style={styles.prePurchased}>
      <Text style={styles.prePurchasedTitle}>
        {localize('checkedBaggage.passengers.prePurchase.title')}
      </Text>
      <Text style={styles.bags}>
        {bundle && (
          <Text style={styles.bundle}>
            {localize(`checkedBaggage.passengers.prePurchase.${bundle}.label`)}{' '}
          </Text>
        )}
        {bags.join(', ')}
      </Text>
    </View>
  );
}
