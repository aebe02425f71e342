import { View } from 'react-native';

import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { CardNotice } from './CardNotice';
import { RefreshLink } from './RefreshLink';

/** Shown on a card instead of data that could not be loaded. Lets the traveller load it again. */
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
