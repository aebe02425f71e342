import { ScrollView, View } from 'react-native';

import { useTheme } from '@/theme';

import { getStyles } from './styles';
import { type Tab, TabPill } from './TabPill';

interface SwitchTabViewProps<OwnTab> {
  tabs: readonly OwnTab[];
  selectedTab: OwnTab;
  /** Also called when the selected tab is pressed again. */
  onTabSelect: (tab: OwnTab) => void;
  oversized?: boolean;
  translucent?: boolean;
  /** Shows separate pills that wrap, instead of one bar that scrolls sideways. */
  isButtonGroup?: boolean;
}

export function SwitchTabView<OwnTab extends Tab>(props: SwitchTabViewProps<OwnTab>) {
  const { tabs, selectedTab, onTabSelect } = props;
  const { oversized = false, translucent = false, isButtonGroup = false } = props;
  const styles = getStyles(useTheme(), oversized, translucent, isButtonGroup);
  const pills = tabs.map(tab => (
    <TabPill
      key={tab.index}
      tab={tab}
      isSelected={tab.index === selectedTab.index}
      styles={styles}
      onPress={() => onTabSelect(tab)}
    />
  ));
  if (isButtonGroup) return <View style={styles.group}>{pills}</View>;
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      bounces={false}
      style={styles.scroller}
      contentContainerStyle={styles.content}
    >
      <View style={styles.bar}>
        <View style={styles.pills}>{pills}</View>
      </View>
    </ScrollView>
  );
}
