import { InformativeDialog, LoadingPage, Modals } from '@/components';
import { useLocalization } from '@/localization';

import { BoardingPassModal } from './boardingPassModal';
import type { useBoardingPassScreen } from './useBoardingPassScreen';

interface BoardingPassModalsProps {
  screen: ReturnType<typeof useBoardingPassScreen>;
}

export function BoardingPassModals({ screen }: BoardingPassModalsProps) {
  const { localize } = useLocalization();
  return (
    <Modals
      modals={{
        [BoardingPassModal.Info]: () => (
          <InformativeDialog
            titleText={localize(
              screen.isAndroid
                ? 'boardingpass.page.modal.install.googleWallet.title'
                : 'boardingpass.page.modal.install.appleWallet.title',
            )}
            secondaryText={localize(
              screen.isAndroid
                ? 'boardingpass.page.modal.message.googleWallet'
                : 'boardingpass.page.modal.message.appleWallet',
            )}
            primaryButtonText={localize('boardingpass.page.modal.install.cta')}
            onPrimaryButtonPress={screen.onInstallWallet}
            secondaryButtonText={localize('picker.actions.cancel')}
            onSecondaryButtonPress={screen.hideModal}
          />
        ),
        [BoardingPassModal.Loading]: () => (
          <LoadingPage title={localize('addBaggage.loading.title')} />
        ),
      }}
      currentModal={screen.currentModal}
      error={screen.error}
      onErrorClose={screen.onErrorClose}
    />
  );
}
