import { View } from 'react-native';

import { CompactText } from '@/components';
import type { BrevanProgramLevel } from '@/model/enumerations';
import { accessibleAbbreviation } from '@/model/utilities';
import { getFormattedQuiloraNumber } from '@/model/validation';
import { useTheme } from '@/theme';
import { QuiloraBadge } from '@/widgets/member';

import { getStyles } from './styles';

interface GreetingProps {
  firstName?: string;
  customerNumber?: string;
  programLevel: BrevanProgramLevel;
  navigateToQuilora: () => void;
}

export function Greeting(props: GreetingProps) {
  const { firstName = '', customerNumber = '', programLevel, navigateToQuilora } = props;
  const styles = getStyles(useTheme());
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
        <CompactText style={styles.memberNumber}>
          {getFormattedQuiloraNumber(customerNumber)}
        </CompactText>
      </View>
      <QuiloraBadge programLevel={programLevel} navigateToQuilora={navigateToQuilora} />
    </View>
  );
}
