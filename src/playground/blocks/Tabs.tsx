/*
 * Draws tab bars, accordions and page indicators. The tab views are controlled: local state holds
 * the selected tab, and a view reports a new one through onTabSelect. The page indicators follow a
 * horizontal scroll view through a Reanimated shared value instead of React state, so scrolling
 * moves the indicator without rendering the block again.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

import {
  AccordionItem,
  PageIndicator,
  SwitchTabView,
  type Tab,
  UnderlinedTabView,
} from '@/components';
import { useLocalization } from '@/localization';
import { ColorPalette, useTheme } from '@/theme';

import { Block } from '../Block';
import { getStyles } from '../styles';

export function UnderlinedTabs() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Built inside the component because the titles come from the localize hook. The index values
  // must match the check below, where 0 stands for the route search and anything else for the
  // flight number search.
  const tabs = [
    { index: 0, title: localize('flightStatus.searchByRoute') },
    { index: 1, title: localize('flightStatus.searchByFlightNumber') },
  ];
  const [selectedTab, setSelectedTab] = useState({ index: 0, title: '' });
  return (
    <Block title="Underlined Tab View">
      <UnderlinedTabView tabs={tabs} selectedTab={selectedTab} onTabSelect={setSelectedTab} />
      <Text style={styles.messageBody}>
        {selectedTab.index === 0 ? 'ROUTE views' : 'FLIGHT NUMBER views'}
      </Text>
    </Block>
  );
}

const days = [
  { index: 0, title: 'Today' },
  { index: 1, title: 'Tomorrow' },
];
/**
 * Eight tabs with indexes 0 to 7, titled from 'Flight 1' to 'Flight 8'.
 */
const flights = Array.from({ length: 8 }, (_, index) => ({ index, title: `Flight ${index + 1}` }));

export function SwitchTabs() {
  const [day, setDay] = useState<Tab>({ index: 0, title: '' });
  const [flight, setFlight] = useState<Tab>({ index: 0, title: '' });
  // Shared by the four day views, so choosing Tomorrow in one selects it in all of them. The
  // flight tabs have their own state.
  const dayTabs = { tabs: days, selectedTab: day, onTabSelect: setDay };
  return (
    <Block title="Switch Tab">
      <SwitchTabView {...dayTabs} />
      <SwitchTabView tabs={flights} selectedTab={flight} onTabSelect={setFlight} />
      <SwitchTabView {...dayTabs} oversized />
      <SwitchTabView {...dayTabs} translucent />
      <SwitchTabView {...dayTabs} isButtonGroup />
    </Block>
  );
}

export function Accordion() {
  const description = 'Up to two in your checked bags, if their poles are covered.';
  return (
    <Block title="Accordion" look="white">
      <AccordionItem dangerousGoodsCategory={{ icon: 'bag', title: 'Batteries', description }} />
      <AccordionItem dangerousGoodsCategory={{ icon: 'alert', title: 'Sprays', description }} />
    </Block>
  );
}

/**
 * Used as page width, snap distance and divisor of the scroll offset. These must stay equal, or a
 * page at rest would no longer give a whole number.
 */
const PAGE_WIDTH = 160;
const PAGES = [1, 2, 3, 4];

export function PageIndicators() {
  const position = useSharedValue(0);
  // Turns the offset into a page position that counts from 0 and can be fractional: an offset of
  // 240 gives 1.5, halfway between the second and third page.
  const onScroll = useAnimatedScrollHandler(event =>
    position.set(event.contentOffset.x / PAGE_WIDTH),
  );
  // The first indicator gets the shared value and follows the scrolling, while the second gets the
  // plain number 2 and stays there.
  return (
    <Block title="Page Indicator" look="leftAligned">
      <Animated.ScrollView
        tabIndex={0}
        horizontal
        snapToInterval={PAGE_WIDTH}
        onScroll={onScroll}
        style={pages.view}
      >
        {PAGES.map(page => (
          <Text key={page} style={pages.page}>
            {page}
          </Text>
        ))}
      </Animated.ScrollView>
      <PageIndicator
        count={PAGES.length}
        current={position}
        activeColor={ColorPalette.darkBlue600}
      />
      <PageIndicator count={PAGES.length} current={2} size={10} />
    </Block>
  );
}

const pages = StyleSheet.create({
  view: { width: PAGE_WIDTH, backgroundColor: ColorPalette.lightBlue50 },
  page: { width: PAGE_WIDTH, padding: 24, textAlign: 'center' },
});
