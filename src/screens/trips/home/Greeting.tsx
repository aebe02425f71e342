import { Text, View } from 'react-native';

import { accessibleAbbreviation } from '@/model/utilities';
import { useTheme } from '@/theme';
import { QuiloraBadge } from '@/widgets/member';

import { getStyles } from './styles';
import type { useHomeScreen } from './useHomeScreen';

export function Greeting({ screen }: { screen: ReturnType<typeof useHomeScreen> }) {
  const styles = getStyles(useTheme());
  const { firstName, customerNumber } = screen;
  return (
    <View style={styles.greeting}>
      <View
        accessible
        aria-label={`${firstName}, ${accessibleAbbreviation(customerNumber)}`}
        style={styles.greetingTexts}
      >
        <Text numberOfLines={1} style={styles.firstName}>
          {firstName}
        </Text>
        <Text style={styles.memberNumber}>{screen.formattedCustomerNumber}</Text>
      </View>
      <QuiloraBadge
        programLevel={screen.programLevel}
        navigateToQuilora={screen.navigateToQuilora}
      />
    </View>
  );
}
