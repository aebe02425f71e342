/*
 * Renders the dialogs of the Quilora page, and its error, from the state of the page's hook.
 * `currentModal` selects the dialog, and the dialogs share one button that calls the same handler.
 * Some texts depend on the member: the points dialog picks them by tier, the spend dialog by the
 * progress towards a tier.
 */
import { Text } from 'react-native';

import { InformativeDialog, Modals } from '@/components';
import { useLocalization } from '@/localization';
import { useTheme } from '@/theme';

import { QuiloraModal } from './quiloraModal';
import { getStyles } from './styles';
import type { useQuiloraScreen } from './useQuiloraScreen';

export function QuiloraModals({ screen }: { screen: ReturnType<typeof useQuiloraScreen> }) {
  const { localize } = useLocalization();
  const styles = getStyles(useTheme());
  // The tier becomes part of two localization keys in the points dialog, so a new tier needs both
  // texts.
  const { programLevel, spend } = screen;
  // Spread into the dialogs below, so that caption and handler stay the same in all of them.
  const button = {
    primaryButtonText: localize('quilora.modal.gotItCta'),
    onPrimaryButtonPress: screen.onModalPrimaryCtaPress,
  };
  return (
    <Modals
      modals={{
        [QuiloraModal.Wayfarer]: () => (
          <InformativeDialog
            titleText={localize('quilora.wayfarer.title')}
            secondaryText={localize('quilora.wayfarer.message')}
            secondaryTextAccessibilityLabel={localize('quilora.wayfarer.accessibilityMessage')}
            {...button}
          />
        ),
        // Passes its message as children instead of `secondaryText`, because the part in the
        // middle has a style of its own.
        [QuiloraModal.Points]: () => (
          <InformativeDialog
            titleText={localize('quilora.points.modal.title')}
            accessibilityTitle={localize('quilora.points.modal.accessibility.title')}
            {...button}
          >
            <Text style={styles.dialogText}>
              {localize(`quilora.points.modal.first.message.${programLevel}`)}
              <Text style={styles.dialogStrong}>
                {localize(`quilora.points.modal.first.message.earning.${programLevel}`)}
              </Text>
              {localize('quilora.points.modal.last.message')}
            </Text>
          </InformativeDialog>
        ),
        // Yields nothing if `spend` is undefined, as it is for a user without program data.
        // Otherwise a blank line separates the two paragraphs.
        [QuiloraModal.QualifyingSpend]: () =>
          spend && (
            <InformativeDialog
              titleText={localize('quilora.qualifyingSpend.title')}
              secondaryText={[
                localize('quilora.qualifyingSpend.modal.first.message'),
                localize(spend.validity),
              ].join('\n\n')}
              {...button}
            />
          ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
