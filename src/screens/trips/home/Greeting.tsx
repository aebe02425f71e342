import { View } from 'react-native';

import { CompactText } from '@/components';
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
        <CompactText numberOfLines={1} style={styles.firstName}>
          {firstName}
        </CompactText>
        <CompactText style={styles.memberNumber}>{screen.formattedCustomerNumber}</CompactText>
      </View>
      <QuiloraBadge
        programLevel={screen.programLevel}
        navigateToQuilora={screen.navigateToQuilora}
      />
    </View>
  );
}
