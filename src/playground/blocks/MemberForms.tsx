import { useState } from 'react';

import { Button } from '@/components';
import { useAddressForm } from '@/hooks/account';
import { AddressFields, ExistingEmailDialog } from '@/widgets/member';

import { Block } from '../Block';

export function MemberForms() {
  const form = useAddressForm({ initialCountryName: 'CA' });
  const [isEmailTaken, setIsEmailTaken] = useState(false);
  return (
    <Block title="Member Forms">
      <AddressFields form={form} />
      <Button variant="tertiary" text="Existing Email" onPress={() => setIsEmailTaken(true)} />
      {isEmailTaken && <ExistingEmailDialog onClose={() => setIsEmailTaken(false)} />}
    </Block>
  );
}
