import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { CompactText, PressArea, TextColumn, ToggleButton } from '@/components';
import { useLocalization } from '@/localization';
import type { AmountCurrencyVariant } from '@/model/amounts';
import type { BundleOffer } from '@/model/records';
import { useTheme } from '@/theme';

import { BundleItem } from '../BundleItem';
import { getBundleName } from '../getBundleName';
import { getBundlePrices } from './bundlePrices';
import { getStyles } from './styles';

interface BundleCardProps extends BundleOffer {
  currencyCode: AmountCurrencyVariant;
  /** Opens the description of the bundle. */
  onTooltipPress: () => void;
  onPassengerSelect: (passengerKey: string, code: string) => void;
  onPassengerUnselect: (passengerKey: string) => void;
  /** Explains that the passenger has another bundle. */
  onPassengerDisabled: () => void;
  /** Explains that the passenger has already bought the bundle. */
  onPassengerPurchased: () => void;
}

/** A bundle with its price and savings, and a button for each passenger. */
export function BundleCard(props: BundleCardProps) {
  const { code, items, passengers } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.card}>
      <Header {...props} />
      <View style={styles.items}>
        {items.map(({ name, iconType }, index) => (
          <BundleItem key={index} name={name} iconType={iconType} />
        ))}
      </View>
      <View style={styles.divider} />
      <View style={styles.footer}>
        <Text style={styles.text}>{localize('bundleCard.passengers')}</Text>
        <View style={styles.passengers}>
          {passengers.map(({ key, name, selected, purchased, disabled }, index) => (
            <View key={index} style={styles.passenger}>
              <ToggleButton
                text={name}
                selected={selected || purchased}
                preselected={purchased}
                disabled={disabled}
                onSelect={() => props.onPassengerSelect(key, code)}
                onUnselect={() => props.onPassengerUnselect(key)}
                onDisabledPress={props.onPassengerDisabled}
                onPreselectedPress={props.onPassengerPurchased}
              />
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

function Header(props: BundleCardProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const bundleName = getBundleName(props.type);
  const { formattedTotalPrice, formattedUnbundledPrice, formattedSaveAmount } =
    getBundlePrices(props);
  return (
    <View style={styles.header}>
      <View style={styles.top}>
        <TextColumn width={120}>
          <PressArea
            label={localize('bundleCard.tooltip', { bundleName })}
            onPress={props.onTooltipPress}
            style={styles.nameButton}
          >
            <Text style={styles.name}>{bundleName}</Text>
            <Icon name="info" size={18} />
          </PressArea>
        </TextColumn>
        {formattedSaveAmount && (
          <View style={styles.badge}>
            <CompactText style={styles.badgeText}>
              {localize('bundleCard.savings', {
                savings: formattedSaveAmount,
                currencyCode: props.currencyCode,
              }).trim()}
            </CompactText>
          </View>
        )}
      </View>
      <View style={styles.prices}>
        <Text
          aria-label={localize('bundleCard.bundlePrice', { price: formattedTotalPrice })}
          style={styles.price}
        >
          {formattedTotalPrice}
        </Text>
        {formattedUnbundledPrice && (
          <Text
            aria-label={localize('bundleCard.unbundledPrice', { price: formattedUnbundledPrice })}
            style={styles.unbundledPrice}
          >
            {formattedUnbundledPrice}
          </Text>
        )}
      </View>
      <Text style={styles.text}>{localize('bundleCard.perPerson')}</Text>
    </View>
  );
}
