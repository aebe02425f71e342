import { StyleSheet } from 'react-native';

import { Button } from '@/components';
import { useLocalization } from '@/localization';

/** Under the text that tells why a card could not be completed, and in line with it: an icon stands before that. */
export function RefreshLink({ onPress }: { onPress: () => void }) {
  const { localize } = useLocalization();
  return (
    <Button
      variant="link"
      size="small"
      underlined
      accessibilityRole="button"
      text={localize('home.flightCard.errorCta')}
      onPress={onPress}
      style={styles.link}
    />
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'flex-start', marginLeft: 26 } });
