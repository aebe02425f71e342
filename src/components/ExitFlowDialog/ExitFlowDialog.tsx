import { useLocalization } from '@/localization';

import { InformativeDialog } from '../InformativeDialog';

interface ExitFlowDialogProps {
  titleText?: string;
  secondaryText?: string;
  onCancel: () => void;
  onAccept: () => void;
}

/** Asks whether to leave a flow. The highlighted button stays in the flow, so that nothing is lost by accident. */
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
