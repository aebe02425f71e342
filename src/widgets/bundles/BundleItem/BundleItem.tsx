import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { BundleItemIconType } from '@/model/enumerations';
import type { BundleOfferItem } from '@/model/records';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

const ICONS: Record<BundleItemIconType, IconName> = {
  [BundleItemIconType.Refresh]: 'refresh',
  [BundleItemIconType.Bag]: 'bag_filled',
  [BundleItemIconType.Seat]: 'seat_filled',
  [BundleItemIconType.Ticket]: 'airplane_ticket_filled',
};

/** An item that a bundle includes. */
export function BundleItem({ name, iconType }: Pick<BundleOfferItem, 'name' | 'iconType'>) {
  const styles = getStyles(useTheme());
  return (
    <View style={styles.row}>
      <Icon name={ICONS[iconType]} size={16} />
      <Text style={styles.name}>{name}</Text>
    </View>
  );
}
