/*
 * Turns an API error, which carries text keys, into a localized dialog with a single button. It
 * keeps no state of its own: `onClose` must make the caller stop rendering it.
 */
import { useLocalization } from '@/localization';
import type { ApiError } from '@/model/errors';

import { InformativeDialog } from '../InformativeDialog';

interface ErrorDialogProps {
  /**
   * Without a `messageAccessibilityLabel`, its visible message also serves as the label.
   */
  error: ApiError;
  onClose: () => void;
}

/** Shows an error above all ordinary overlays, such as sheets. */
export function ErrorDialog({ error, onClose }: ErrorDialogProps) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={localize(error.title)}
      secondaryText={localize(error.message)}
      secondaryTextAccessibilityLabel={localize(error.messageAccessibilityLabel ?? error.message)}
      primaryButtonText={localize('error.defaultButton')}
      onPrimaryButtonPress={onClose}
      isOnTop
    />
  );
}
