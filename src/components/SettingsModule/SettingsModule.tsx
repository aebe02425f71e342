import { Text, View } from 'react-native';

import { useTheme } from '@/theme';

import { HeadingText } from '../HeadingText';
import { Switch } from '../Switch';
import { getStyles } from './styles';

interface SettingsModuleProps {
  title: string;
  body: string;
  hasSwitch?: boolean;
  toggleValue?: boolean;
  onToggleChange?: (value: boolean) => void;
}

export function SettingsModule(props: SettingsModuleProps) {
  const { title, body, hasSwitch = false, toggleValue, onToggleChange } = props;
  const styles = getStyles(useTheme());
  return (
    <View style={styles.module}>
      <View style={styles.header}>
        <HeadingText headingLevel="h2" title={title} style={styles.title} />
        {hasSwitch && (
          <Switch value={toggleValue} onValueChange={onToggleChange} accessibilityLabel={title} />
        )}
      </View>
      <Text style={styles.body}>{body}</Text>
    </View>
  );
}
