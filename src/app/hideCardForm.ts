import { appSwitcher } from '@/platform/appSwitcher';
import { convertErrorToLoggerEvent, logger } from '@/services/logger';
import { navigationContainer, NavigationIdentifier } from '@/state';

let isHidden = false;

/**
 * Call this whenever the open screens change. Hides the card form in the app switcher, because the phone may store the picture that
 * is shown there. All other screens stay visible, so that travellers can take screenshots of their boarding passes.
 */
export function hideCardForm(): void {
  const isCardForm =
    navigationContainer.getCurrentRoute()?.name === NavigationIdentifier.PaymentDetailsScreen;
  if (isCardForm === isHidden) return;
  isHidden = isCardForm;
  appSwitcher
    .setHidden(isHidden)
    .catch((error: unknown) => logger.log(convertErrorToLoggerEvent('hideCardForm', error)));
}
