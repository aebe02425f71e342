/*
 * Lets the parent's selected index decide which flight is highlighted, which route is written out
 * and which fare name stands below it. The tabs are rebuilt from the flights on each render, and a
 * tap only reports an index. The parent then passes down the new index together with the matching
 * fareTitle.
 */
import { Text, View } from 'react-native';

import { SwitchTabView } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import type { MixedFareTab } from '@/model/records';
import { accessibleAbbreviation } from '@/model/utilities';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface MixedFareFlightsProps {
  flights: readonly MixedFareTab[];
  selectedIndex: number;
  /** The fare of the selected flight. */
  fareTitle?: TextKey;
  onSelect: (index: number) => void;
}

/** Lets the traveller choose one of the flights on a trip with mixed fares, and names its fare. */
export function MixedFareFlights(props: MixedFareFlightsProps) {
  const { flights, selectedIndex, fareTitle, onSelect } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The index is kept in the tab because onTabSelect hands back a tab, while the parent stores a
  // number. Spoken positions start at 1, so index 1 of 3 flights is read as 2 of 3.
  const tabs = flights.map(({ originCityCode, destinationCityCode }, index) => ({
    index,
    title: `${originCityCode} - ${destinationCityCode}`,
    accessibleTitle: localize('fareTypeBottomSheet.mixed.tab.accessibilityLabel', {
      currentIndex: index + 1,
      count: flights.length,
    }),
  }));
  // Both are read with the same index, so the highlighted tab and the route below it belong to the
  // same flight.
  const [flight, selectedTab] = [flights[selectedIndex], tabs[selectedIndex]];
  // The parent keeps its index when the list changes. If the list becomes shorter than that, there
  // is no flight to show.
  if (!flight || !selectedTab) return null;

  const { originCityName, originCityCode, destinationCityName, destinationCityCode } = flight;
  // All four parts are needed, because the template below would print a missing one as
  // "undefined".
  const isRouteKnown =
    originCityName && originCityCode && destinationCityName && destinationCityCode;
  // The caller decides how a code is written: unchanged for the visible text, or through
  // accessibleAbbreviation for the label.
  const formatRoute = (formatCode: (code: string) => string) =>
    localize('fareTypeBottomSheet.mixed.path', {
      originCity: `${originCityName} (${formatCode(originCityCode)})`,
      destinationCity: `${destinationCityName} (${formatCode(destinationCityCode)})`,
    });
  return (
    <View style={styles.flight}>
      <SwitchTabView
        tabs={tabs}
        selectedTab={selectedTab}
        onTabSelect={({ index }) => onSelect(index)}
      />
      {isRouteKnown && (
        <Text aria-label={formatRoute(accessibleAbbreviation)} style={styles.path}>
          {formatRoute(code => code)}
        </Text>
      )}
      {fareTitle && <Text style={styles.flightTitle}>{localize(fareTitle)}</Text>}
    </View>
  );
}
