import { Text, View } from 'react-native';

import { AppBar, usePageTitle } from '@/components';
import { useNotifications } from '@/domain/notifications';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

/** Stands in for a new screen: the flow's `routes.ts` can name it until that screen exists. */
export function PlaceholderScreen() {
  const styles = getStyles(useTheme());
  const { localize } = useLocalization();
  const { hasUnreadNotifications } = useNotifications();
  usePageTitle(localize('placeholder.title'));
  return (
    <View style={styles.screen}>
      <AppBar showNotificationsBadge={hasUnreadNotifications} />
      <View style={styles.body}>
        <Text role="heading" style={styles.title}>
          {localize('placeholder.title')}
        </Text>
        <Text style={styles.description}>{localize('placeholder.description')}</Text>
      </View>
    </View>
  );
}
