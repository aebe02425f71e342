import { View } from 'react-native';

import { useTheme } from '@/theme';

import { CompactText } from '../CompactText';
import { PressArea } from '../PressArea';
import type { Tab } from '../SwitchTabView';
import { getStyles } from './styles';

interface UnderlinedTabViewProps<OwnTab> {
  tabs: readonly OwnTab[];
  selectedTab: OwnTab;
  /** Also called when the selected tab is pressed again. */
  onTabSelect: (tab: OwnTab) => void;
}

export function UnderlinedTabView<OwnTab extends Pick<Tab, 'index' | 'title'>>(
  props: UnderlinedTabViewProps<OwnTab>,
) {
  const { tabs, selectedTab, onTabSelect } = props;
  const styles = getStyles(useTheme());
  return (
    <View style={styles.row}>
      {tabs.map(tab => {
        const isSelected = tab.index === selectedTab.index;
        return (
          <PressArea
            key={tab.index}
            label={tab.title}
            accessibilityState={{ selected: isSelected }}
            onPress={() => onTabSelect(tab)}
            style={styles.tab}
          >
            <CompactText style={[styles.title, isSelected && styles.selectedTitle]}>
              {tab.title}
            </CompactText>
            {isSelected && <View style={styles.underline} />}
          </PressArea>
        );
      })}
    </View>
  );
}
