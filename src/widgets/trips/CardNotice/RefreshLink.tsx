import { StyleSheet } from 'react-native';

import { Button } from '@/components';
import { useLocalization } from '@/localization';

/** A link below the error text of a card. It is indented like the text, which follows an icon. */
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
