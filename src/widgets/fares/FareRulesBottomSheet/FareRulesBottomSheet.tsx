/*
 * Shows the fare rules of one flight at a time in a bottom sheet, with tabs to switch if there are
 * rules for a return flight. The selected tab picks the rules, `renderRulesPage` turns them into a
 * complete HTML page, and `UntrustedPage` displays it. Pressed links come back through a callback
 * and are opened with `openURL`.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppBottomSheet, SwitchTabView } from '@/components';
import { useLocalization } from '@/localization';
import type { Category50FareRules } from '@/model/records';
import { openURL } from '@/model/utilities';
import { UntrustedPage } from '@/platform/untrustedPage';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { useTheme } from '@/theme';

import { renderRulesPage } from './renderRulesPage';
import { getStyles } from './styles';

interface FareRulesBottomSheetProps {
  departingFlightRules: Category50FareRules;
  /** Only for a return trip. */
  returnFlightRules?: Category50FareRules;
  onDismiss: () => void;
}

/** The rules of a booking's fares, in the words of the reservation system. */
export function FareRulesBottomSheet(props: FareRulesBottomSheetProps) {
  const { departingFlightRules, returnFlightRules, onDismiss } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // Holds the index and not the tab, because the tab objects are created anew on each render.
  const [selectedIndex, setSelectedIndex] = useState(0);
  const departure = { index: 0, title: localize('fareRulesBottomSheet.departingFlight') };
  const wayBack = { index: 1, title: localize('fareRulesBottomSheet.returnFlight') };
  const isReturn = selectedIndex === wayBack.index;
  // Falls back to the departing flight if the return rules are absent, so there is always a page
  // to show.
  const rules = (isReturn && returnFlightRules) || departingFlightRules;
  return (
    <AppBottomSheet title={localize('fareRulesBottomSheet.title')} onDismiss={onDismiss}>
      {returnFlightRules && (
        <View style={styles.tabs}>
          <SwitchTabView
            tabs={[departure, wayBack]}
            selectedTab={isReturn ? wayBack : departure}
            onTabSelect={({ index }) => setSelectedIndex(index)}
          />
        </View>
      )}
      <UntrustedPage
        html={renderRulesPage(rules)}
        title={rules.title}
        onLinkPress={address => void openURL(address, false, false).catch(logLinkFailure)}
      />
    </AppBottomSheet>
  );
}

/**
 * Handles the rejected promise of `openURL`, so a link that fails to open is logged and the sheet
 * stays as it is.
 */
const logLinkFailure = (error: unknown) =>
  logger.log(convertErrorToLoggerEvent('FareRulesBottomSheet', error));
