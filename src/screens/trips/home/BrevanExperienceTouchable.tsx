import { Text } from 'react-native';

import { Picture, type PictureName } from '@/assets';
import { PressArea, TextColumn } from '@/components';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface BrevanExperienceTouchableProps {
  title: string;
  description: string;
  image: PictureName;
  onPress: () => void;
}

export function BrevanExperienceTouchable(props: BrevanExperienceTouchableProps) {
  const { title, description, image, onPress } = props;
  const styles = getStyles(useTheme());
  return (
    <PressArea
      role="link"
      label={`${title}. ${description}`}
      onPress={onPress}
      style={styles.experience}
    >
      <TextColumn width={120} style={styles.experienceTexts}>
        <Text style={styles.experienceTitle}>{title}</Text>
        <Text style={styles.experienceText}>{description}</Text>
      </TextColumn>
      <Picture name={image} width={70} />
    </PressArea>
  );
}
