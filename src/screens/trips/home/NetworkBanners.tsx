import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { NetworkConnectionBanner } from '@/components';
import { useLocalization } from '@/localization';
import { DateFormatVariant, getFormattedDate } from '@/model/dates';
import { clock } from '@/platform/clock';
import { screenReader } from '@/platform/screenReader';

interface NetworkBannersProps {
  isOffline: boolean;
  showOnlineBanner: boolean;
  onRefresh: () => void;
}

export function NetworkBanners({ isOffline, showOnlineBanner, onRefresh }: NetworkBannersProps) {
  const { localize } = useLocalization();
  const onlineBanner = useRef<View>(null);

  useEffect(() => {
    if (showOnlineBanner && onlineBanner.current) screenReader.focusOn(onlineBanner.current);
  }, [showOnlineBanner]);
  useEffect(() => {
    if (!isOffline) return;
    const time = getFormattedDate(clock.now(), DateFormatVariant.Hour, true);
    screenReader.announce(
      [
        localize('networkConnectionBanner.OfflineMessage'),
        localize('networkConnectionBanner.OfflineAsOf', { time }),
      ].join(' '),
    );
  }, [isOffline, localize]);

  if (isOffline) return <NetworkConnectionBanner type="Offline" />;
  return (
    showOnlineBanner && (
      <NetworkConnectionBanner ref={onlineBanner} type="Online" onPress={onRefresh} />
    )
  );
}
