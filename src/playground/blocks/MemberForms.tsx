/*
 * Shows the address fields and the dialog for an email address that is already in use.
 */
import { useState } from 'react';

import { Button } from '@/components';
import { AddressFields, ExistingEmailDialog, useAddressForm } from '@/widgets/member';

import { Block } from '../Block';

/**
 * The form state is created here, starting with Canada, and handed to the fields. The dialog is
 * mounted only while open.
 */
export function MemberForms() {
  const address = useAddressForm({ countryCode: 'CA' });
  const [isEmailTaken, setIsEmailTaken] = useState(false);
  return (
    <Block title="Member Forms">
      <AddressFields address={address} />
      <Button variant="tertiary" text="Existing Email" onPress={() => setIsEmailTaken(true)} />
      {isEmailTaken && <ExistingEmailDialog onClose={() => setIsEmailTaken(false)} />}
    </Block>
  );
}
