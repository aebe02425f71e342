import { useState } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';

import { Icon, type IconName } from '@/assets';
import { useTheme } from '@/theme';

import { PressArea } from '../PressArea';
import { getStyles } from './styles';

interface AccordionItemProps {
  style?: StyleProp<ViewStyle>;
  dangerousGoodsCategory: { icon: IconName; title: string; description: string };
}

export function AccordionItem({ style, dangerousGoodsCategory }: AccordionItemProps) {
  const { icon, title, description } = dangerousGoodsCategory;
  const styles = getStyles(useTheme());
  const [isOpen, setIsOpen] = useState(false);
  return (
    <View style={style}>
      <PressArea
        label={title}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <View style={styles.name}>
          <Icon name={icon} size={32} />
          <Text style={styles.title}>{title}</Text>
        </View>
        <Icon name={isOpen ? 'chevron_small_up' : 'chevron_small_down'} style={styles.chevron} />
      </PressArea>
      {isOpen && <Text style={styles.description}>{description}</Text>}
      <View style={styles.divider} />
    </View>
  );
}
