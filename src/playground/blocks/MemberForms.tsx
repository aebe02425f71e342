import { useState } from 'react';

import { Button, useCheckedForm } from '@/components';
import { fillAddressForm, findAddressErrors } from '@/model/addresses';
import { AddressFields, ExistingEmailDialog } from '@/widgets/member';

import { Block } from '../Block';

export function MemberForms() {
  const address = useCheckedForm(() => fillAddressForm({ countryCode: 'CA' }), findAddressErrors);
  const [isEmailTaken, setIsEmailTaken] = useState(false);
  return (
    <Block title="Member Forms">
      <AddressFields address={address} />
      <Button variant="tertiary" text="Existing Email" onPress={() => setIsEmailTaken(true)} />
      {isEmailTaken && <ExistingEmailDialog onClose={() => setIsEmailTaken(false)} />}
    </Block>
  );
}
