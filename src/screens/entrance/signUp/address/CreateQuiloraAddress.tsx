/*
 * Draws the address step of the sign-up: the shared address fields and a continue button inside
 * the common frame.
 */
import { Button } from '@/components';
import { useLocalization } from '@/localization';
import { AddressFields } from '@/widgets/member';

import { SignUpFrame } from '../frame';
import { useCreateQuiloraAddress } from './useCreateQuiloraAddress';

/**
 * Passing `onBack` marks this as a later step. The frame then shows a back arrow and a separate
 * close button.
 */
export function CreateQuiloraAddress() {
  const { localize } = useLocalization();
  const { frame, address, isCtaEnabled, onBackPressed, onContinueCtaPress } =
    useCreateQuiloraAddress();
  return (
    <SignUpFrame
      frame={frame}
      stepLabel="create.quilora.address.subline"
      title="create.quilora.address.title"
      onBack={onBackPressed}
    >
      <AddressFields address={address} />
      <Button
        variant="secondary"
        text={localize('create.quilora.address.continue.cta')}
        enabled={isCtaEnabled}
        onPress={onContinueCtaPress}
      />
    </SignUpFrame>
  );
}
