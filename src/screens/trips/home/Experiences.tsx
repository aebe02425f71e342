import { Text, View } from 'react-native';

import { Picture, type PictureName } from '@/assets';
import { PressArea, TextColumn } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface ExperiencesProps {
  onBrevanExperience: () => void;
  onFreeWifi: () => void;
}

export function Experiences({ onBrevanExperience, onFreeWifi }: ExperiencesProps) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  return (
    <View style={styles.experiences}>
      <BrevanExperienceTouchable
        title={localize('home.quiloraSection.brevanExperience.title')}
        description={localize('home.quiloraSection.brevanExperience.description')}
        image="promo_beer"
        onPress={onBrevanExperience}
      />
      <BrevanExperienceTouchable
        title={localize('home.quiloraSection.freeWiFi.title')}
        description={localize('home.quiloraSection.freeWiFi.description')}
        image="promo_wifi"
        onPress={onFreeWifi}
      />
    </View>
  );
}

interface BrevanExperienceTouchableProps {
  title: string;
  description: string;
  image: PictureName;
  onPress: () => void;
}

function BrevanExperienceTouchable(props: BrevanExperienceTouchableProps) {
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
