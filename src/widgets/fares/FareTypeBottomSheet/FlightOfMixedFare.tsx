/*
 * Shows a tab for each flight of a mixed trip, then the route and the fare name of the selected
 * one. It holds no state: the parent passes selectedIndex in, and a tap goes back as an index
 * through onSelect.
 */
import { Text, View } from 'react-native';

import { SwitchTabView } from '@/components';
import { type TextKey, useLocalization } from '@/localization';
import type { MixedFareTab } from '@/model/records';
import { accessibleAbbreviation } from '@/model/utilities';
import { useTheme } from '@/theme';

import { getStyles } from './styles';

interface FlightOfMixedFareProps {
  flights: readonly MixedFareTab[];
  selectedIndex: number;
  /** Of the selected flight. */
  fareTitle?: TextKey;
  onSelect: (index: number) => void;
}

/** Chooses one of the flights whose fares differ, and names its fare. */
export function FlightOfMixedFare(props: FlightOfMixedFareProps) {
  const { flights, selectedIndex, fareTitle, onSelect } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Each tab carries its own position, so that a tap can be turned back into an index. For the
  // first of two flights, the spoken title gets currentIndex 1 and count 2.
  const tabs = flights.map(({ originCityCode, destinationCityCode }, index) => ({
    index,
    title: `${originCityCode} - ${destinationCityCode}`,
    accessibleTitle: localize('fareTypeBottomSheet.mixed.tab.accessibilityLabel', {
      currentIndex: index + 1,
      count: flights.length,
    }),
  }));
  const [flight, selectedTab] = [flights[selectedIndex], tabs[selectedIndex]];
  // True for an empty list and for an index past its end. Nothing is drawn then, not even the
  // tabs.
  if (!flight || !selectedTab) return null;

  const { originCityName, originCityCode, destinationCityName, destinationCityCode } = flight;
  // One missing name or code hides the whole line, as the sentence would otherwise contain the
  // word "undefined".
  const isPathKnown =
    originCityName && originCityCode && destinationCityName && destinationCityCode;
  // Writes the same sentence twice: with the plain codes for the screen, and with the codes passed
  // through accessibleAbbreviation for the label.
  const writePath = (write: (code: string) => string) =>
    localize('fareTypeBottomSheet.mixed.path', {
      originCity: `${originCityName} (${write(originCityCode)})`,
      destinationCity: `${destinationCityName} (${write(destinationCityCode)})`,
    });
  return (
    <View style={styles.flight}>
      <SwitchTabView
        tabs={tabs}
        selectedTab={selectedTab}
        onTabSelect={({ index }) => onSelect(index)}
      />
      {isPathKnown && (
        <Text aria-label={writePath(accessibleAbbreviation)} style={styles.path}>
          {writePath(code => code)}
        </Text>
      )}
      {fareTitle && <Text style={styles.flightTitle}>{localize(fareTitle)}</Text>}
    </View>
  );
}
