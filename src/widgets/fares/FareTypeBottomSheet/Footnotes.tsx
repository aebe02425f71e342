/*
 * Numbers the footnotes by their place in the list, so the first is "1.", and has each one
 * announced as a footnote by its label. FareLine refers to these same numbers.
 */
import { Text, View } from 'react-native';

import { type TextKey, useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

export function Footnotes({ footnotes = [] }: { footnotes?: readonly TextKey[] }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.footnotes}>
      {footnotes.map((footnote, index) => {
        // The text is also the end of the label below, so the number is both seen and heard.
        const text = `${index + 1}. ${localize(footnote)}`;
        const label = `${localize('fareTypeBottomSheet.footnotes')}, ${text}`;
        return (
          <Text key={footnote} aria-label={label} style={styles.footnote}>
            {text}
          </Text>
        );
      })}
    </View>
  );
}
