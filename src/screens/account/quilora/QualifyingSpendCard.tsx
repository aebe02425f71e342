/*
 * Shows a card with the member's qualifying spend, an info button and, if there is a tier goal,
 * the amount still missing. Amounts arrive already formatted and the goal's message as a
 * localization key, so the card does no calculation. A press on the info button is passed to the
 * parent.
 */
import { Text, View } from 'react-native';

import { Picture } from '@/assets';
import { HeadingText, IconButton, ShadowView } from '@/components';
import { useLocalization } from '@/localization';
import { Shadows, useTheme } from '@/theme';

import type { getMembershipDetails } from './getMembershipDetails';
import { getStyles } from './styles';

interface QualifyingSpendCardProps {
  /**
   * Derived from the function's return type, so it follows changes there. `NonNullable` makes the
   * parent check for a missing spend before it renders the card.
   */
  spend: NonNullable<ReturnType<typeof getMembershipDetails>['spend']>;
  onInfoPress: () => void;
}

/** How much the member has spent this year, and how much is missing to keep their tier or to reach the next one. */
export function QualifyingSpendCard({ spend, onInfoPress }: QualifyingSpendCardProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Without a `tierGoal`, the line that starts with a plus sign is left out.
  const { qualifyingSpend, tierGoal } = spend;
  return (
    <ShadowView shadow={Shadows.elevation4Blue} style={[styles.card, styles.spend]}>
      <HeadingText
        headingLevel="h2"
        title={localize('quilora.qualifyingSpend.title')}
        style={styles.cardTitle}
      />
      <View style={styles.pointsRow}>
        <Text style={styles.spendAmount}>{qualifyingSpend}</Text>
        <IconButton
          icon="info"
          size={20}
          label={localize('quilora.qualifyingSpend.infoIcon.accessibilityLabel')}
          onPress={onInfoPress}
          hitSlop={12}
        />
      </View>
      {tierGoal && (
        <Text style={styles.text}>
          <Text style={styles.strong}>+ {tierGoal.qualifyingSpendToNextTier} </Text>
          {localize(tierGoal.message)}
        </Text>
      )}
      <Picture name="qualifying_spend" style={styles.spendPicture} />
    </ShadowView>
  );
}
