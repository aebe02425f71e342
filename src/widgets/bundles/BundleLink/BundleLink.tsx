import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { type AmountCurrencyVariant, formatAmount } from '@/model/amounts';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface BundleLinkProps {
  /** The price of the cheapest bundle. */
  price: number;
  currencyCode: AmountCurrencyVariant;
  onPress: () => void;
}

/** A link to the bundles on offer. */
export function BundleLink({ price, currencyCode, onPress }: BundleLinkProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const title = localize('customizeYourTrip.bundleAndSave.title');
  const body = localize('customizeYourTrip.bundleAndSave.body');
  const formattedPrice = formatAmount({ amount: price, currencyVariant: currencyCode });
  return (
    <PressArea
      label={`${title}, ${body}${formattedPrice}`}
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Icon name="bundle_star" />
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        <Text style={styles.body}>
          {body}
          <Text style={styles.price}>{formattedPrice}</Text>
        </Text>
      </View>
      <Icon name="chevron_small_right" />
    </PressArea>
  );
}
