import { View } from 'react-native';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { CardNotice } from './CardNotice';
import { RefreshLink } from './RefreshLink';

/** Stands where a card would tell what cannot be had, and lets the traveller ask again. */
export function CardFailure({ onRefresh }: { onRefresh: () => void }) {
  const { localize } = useLocalization();
  const { spacing } = useTheme();
  return (
    <View style={{ gap: spacing.sm }}>
      <CardNotice icon="exclamation_circle" text={localize('home.flightCard.error')} />
      <RefreshLink onPress={onRefresh} />
    </View>
  );
}
