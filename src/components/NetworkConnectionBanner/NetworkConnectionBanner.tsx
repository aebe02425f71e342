import { type Ref, useState } from 'react';
import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { useLocalization } from '@/localization';
import { DateFormatVariant, getFormattedDate } from '@/model/dates';
import { clock } from '@/platform/clock';
import { ColorPalette, useTheme } from '@/theme';

import { PressArea } from '../PressArea';
import { getStyles } from './styles';

interface NetworkConnectionBannerProps {
  ref?: Ref<View>;
  type: 'Offline' | 'Online';
  /** Only used by the banner for "Online". */
  onPress?: () => void;
}

export function NetworkConnectionBanner({ ref, type, onPress }: NetworkConnectionBannerProps) {
  return type === 'Online' ? (
    <OnlineBanner ref={ref} onPress={onPress} />
  ) : (
    <OfflineBanner ref={ref} />
  );
}

function OfflineBanner({ ref }: { ref?: Ref<View> }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme(), false);
  const [lostAt] = useState(clock.now);
  const time = getFormattedDate(lostAt, DateFormatVariant.Hour, true).toUpperCase();
  return (
    <View ref={ref} style={styles.row} accessible>
      <Icon name="offline" color={ColorPalette.white} />
      <Text style={styles.text}>{localize('networkConnectionBanner.OfflineMessage')}</Text>
      <Text style={[styles.text, styles.time]}>
        {localize('networkConnectionBanner.OfflineAsOf', { time })}
      </Text>
    </View>
  );
}

function OnlineBanner({ ref, onPress }: Omit<NetworkConnectionBannerProps, 'type'>) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme(), true);
  const message = localize('networkConnectionBanner.OnlineMessage');
  return (
    <PressArea ref={ref} label={message} onPress={onPress} style={styles.row}>
      <Icon name="refresh" color={ColorPalette.white} />
      <Text style={styles.text}>{message}</Text>
    </PressArea>
  );
}
