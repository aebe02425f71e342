/*
 * Draws the heading of the included bags and, if the fare has a name, a badge that reports presses
 * to the screen.
 */
import { View } from 'react-native';

import { HeadingText } from '@/components';
import { useLocalization } from '@/localization';
import { FareType } from '@/model/enumerations';
import { useTheme } from '@/theme';
import { FareTypeBadge } from '@/widgets/fares';

import { getStyles } from './styles';

interface FareLineProps {
  fareType: FareType;
  onPress: () => void;
}

/** The heading above the included bags. Some fares, such as staff fares, have no name to show. */
export function FareLine({ fareType, onPress }: FareLineProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // useAddBagsScreen also gives Unavailable for a product class without a known fare type, so such
  // a fare gets the staff heading and no badge.
  const hasName = fareType !== FareType.Unavailable;
  return (
    <View style={styles.fareLine}>
      <HeadingText
        headingLevel="h2"
        title={localize(hasName ? 'addBaggage.included.title' : 'addBaggage.included.staff.title')}
        style={styles.heading}
      />
      {hasName && <FareTypeBadge fareType={fareType} onPress={onPress} />}
    </View>
  );
}
