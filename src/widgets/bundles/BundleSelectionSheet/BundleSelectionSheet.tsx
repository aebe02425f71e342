import { ScrollView, Text, View } from 'react-native';

import { AppBottomSheet, Markdown, SwitchTabView } from '@/components';
import { useLocalization } from '@/localization';
import type { BundleOffer } from '@/model/records';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { useTheme } from '@/theme';

import { getBundleName } from '../getBundleName';
import { getStyles } from './styles';

interface BundleSelectionSheetProps {
  bundles: readonly BundleOffer[];
  /** The bundle whose description is shown. */
  currentBundle: BundleOffer;
  setCurrentBundle: (bundle: BundleOffer) => void;
  onDismiss: () => void;
}

/** Describes what each bundle includes. */
export function BundleSelectionSheet(props: BundleSelectionSheetProps) {
  const { bundles, currentBundle, setCurrentBundle, onDismiss } = props;
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const tabs = bundles.map((bundle, index) => ({
    index,
    title: getBundleName(bundle.type),
    bundle,
  }));
  const selectedTab = tabs.find(({ bundle }) => bundle.code === currentBundle.code);
  return (
    <AppBottomSheet title={localize('bundleSelection.sheet.title')} onDismiss={onDismiss}>
      {selectedTab && (
        <View style={styles.tabs}>
          <SwitchTabView
            tabs={tabs}
            selectedTab={selectedTab}
            onTabSelect={({ bundle }) => setCurrentBundle(bundle)}
          />
        </View>
      )}
      {/* The key makes each description start at its top. */}
      <ScrollView
        key={currentBundle.code}
        tabIndex={0}
        bounces={false}
        contentContainerStyle={styles.items}
      >
        {currentBundle.items.map(({ name, description }, index) => (
          <View key={index} style={styles.item}>
            <Text style={styles.name}>{name}</Text>
            <Markdown styles={{ body: styles.description }} onLinkFailure={logLinkFailure}>
              {description}
            </Markdown>
          </View>
        ))}
      </ScrollView>
    </AppBottomSheet>
  );
}

const logLinkFailure = (error: unknown) =>
  logger.log(convertErrorToLoggerEvent('BundleSelectionSheet', error));
