import { Text, View } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { LimitedText, LONG_WORD_SCALE, PressArea, TextColumn } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

export interface CardLine {
  text: string;
  /** Set if this was added during the current check-in, either on its own or with a bundle. */
  sign?: 'added' | 'bundle';
}

interface CustomizeCardProps {
  icon: IconName;
  title: string;
  lines: readonly CardLine[];
  /** The card can still be pressed, to explain why nothing can be changed. */
  isDisabled: boolean;
  onPress: () => void;
}

/** Shows a passenger's extras of one kind, such as seats or bags. */
export function CustomizeCard({ icon, title, lines, isDisabled, onPress }: CustomizeCardProps) {
  const theme = useTheme();
  const styles = getStyles(theme);
  return (
    <PressArea
      label={[title, ...lines.map(({ text }) => text)].join(', ')}
      onPress={onPress}
      style={({ pressed }) => [styles.card, pressed && styles.pressed]}
    >
      <View style={styles.content}>
        <Icon name={icon} size={20} />
        <TextColumn width={118} style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {lines.map(({ text, sign }, index) => (
            <View key={index} style={styles.line}>
              {sign === 'added' && (
                <Icon name="checkmark_circle_filled" size={15} color={theme.colors.success} />
              )}
              {sign === 'bundle' && <Icon name="bundle_star" size={15} />}
              <LimitedText
                largestScale={LONG_WORD_SCALE}
                style={[styles.text, sign === 'added' && styles.addedText]}
              >
                {text}
              </LimitedText>
            </View>
          ))}
        </TextColumn>
      </View>
      <Icon name={isDisabled ? 'question_mark' : 'chevron_small_right'} size={12} />
    </PressArea>
  );
}
