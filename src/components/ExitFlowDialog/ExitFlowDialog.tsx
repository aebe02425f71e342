import { useLocalization } from '@/localization';

import { InformativeDialog } from '../InformativeDialog';

interface ExitFlowDialogProps {
  titleText?: string;
  secondaryText?: string;
  onCancel: () => void;
  onAccept: () => void;
}

/** The button that stands out is the one that stays and loses nothing. */
export function ExitFlowDialog({
  titleText,
  secondaryText,
  onCancel,
  onAccept,
}: ExitFlowDialogProps) {
  const { localize } = useLocalization();
  return (
    <InformativeDialog
      titleText={titleText ?? localize('exitFlowDialog.title')}
      secondaryText={secondaryText ?? localize('exitFlowDialog.body')}
      secondaryTextStyle={{ textAlign: 'center' }}
      primaryButtonText={localize('exitFlowDialog.cancelCTA')}
      onPrimaryButtonPress={onCancel}
      secondaryButtonText={localize('exitFlowDialog.okCTA')}
      onSecondaryButtonPress={onAccept}
      isHorizontalCTAs
    />
  );
}
