import { ScrollView, Text, View } from 'react-native';

import { AppBar, Title, useHeaderFocus } from '@/components';
import { useScreenLog } from '@/domain/common';
import { useLocalization } from '@/localization';
import { NavigationIdentifier } from '@/state';
import { useTheme } from '@/theme';
import { BundleCard } from '@/widgets/bundles';
import { CartSummary } from '@/widgets/cart';

import { BundleSelectionModals } from './BundleSelectionModals';
import { getStyles } from './styles';
import { useBundleSelection } from './useBundleSelection';

/** Sells bundles of bags, seats and other extras during a check-in. Each passenger can have one bundle. */
export function BundleSectionScreen() {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  const screen = useBundleSelection();
  useScreenLog(NavigationIdentifier.BundleSelectionScreen);
  const header = useHeaderFocus();
  return (
    <View style={styles.screen}>
      <AppBar
        iconVariant="BackClose"
        leftIcons={[{ onPress: screen.onBackPress }]}
        rightIcons={null}
      >
        <Title ref={header} title={localize('bundleSelection.title')} />
      </AppBar>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Text style={styles.text}>{localize('bundleSelection.subline')}</Text>
        {screen.bundles.map(bundle => (
          <BundleCard
            key={bundle.code}
            {...bundle}
            currencyCode={screen.currencyCode}
            onTooltipPress={() => screen.openBundleInfoSheet(bundle)}
            onPassengerSelect={screen.onPassengerSelect}
            onPassengerUnselect={screen.onPassengerUnselect}
            onPassengerDisabled={screen.onPassengerDisabled}
            onPassengerPurchased={screen.onPassengerPurchased}
          />
        ))}
      </ScrollView>
      <CartSummary
        totalTitle={localize('summary.cart.total')}
        totalPrice={screen.totalAmountDue}
        currencyCode={screen.currencyCode}
        buttonTitle={localize('bundleSelection.summaryCta')}
        onButtonTap={screen.onSubmit}
      />
      <BundleSelectionModals screen={screen} />
    </View>
  );
}
