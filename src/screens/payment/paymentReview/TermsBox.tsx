import { Text, View } from 'react-native';

import { Icon } from '@/assets';
import { PressArea } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import type { TermsAndRules } from './getReview';
import { getStyles } from './styles';

interface TermsBoxProps {
  terms: readonly TermsAndRules[];
  openTerms: Record<TermsAndRules, () => void>;
}

export function TermsBox({ terms, openTerms }: TermsBoxProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.terms}>
      {terms.map((term, place) => {
        const title = localize(`fareSummary.${term}`);
        return (
          <PressArea
            key={term}
            label={title}
            onPress={openTerms[term]}
            style={[styles.term, place > 0 && styles.divided]}
          >
            <Text style={styles.termTitle}>{title}</Text>
            <Icon name="chevron_small_right" size={12} />
          </PressArea>
        );
      })}
    </View>
  );
}
