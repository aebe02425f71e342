import { getSignUpAddress } from '@/model/addresses';
import { AddressType } from '@/model/enumerations';
import type { SignUpAccountInformation } from '@/model/records';
import { getGenderIdentifier, getPreferredCultureCode } from '@/model/validation';
import { throwSignUpError } from '@/services/request';
import { accountEndpoints } from '@/services/reservations';

import { change } from '../common/requests';

type Needed = 'email' | 'password' | 'phoneNumber' | 'phoneType';
export type CompleteSignUp = SignUpAccountInformation &
  Required<Pick<SignUpAccountInformation, Needed>>;

/** Another member has the e-mail address. */
export class EmailTaken extends Error {
  override name = 'EmailTaken';
}

/** Creates a member's account, but does not sign in. */
export async function createNavitaireUser(entered: CompleteSignUp): Promise<void> {
  const { email, password } = entered;
  await change(
    accountEndpoints.postNavitaireUser,
    {
      username: email,
      password,
      person: {
        type: 1,
        name: { first: entered.firstName, middle: entered.middleName, last: entered.lastName },
        details: {
          gender: getGenderIdentifier(entered.gender),
          dateOfBirth: entered.dateOfBirth,
          preferredCultureCode: getPreferredCultureCode(entered.preferredLanguage),
        },
        emailAddresses: [{ default: true, type: 'P', email }],
        phoneNumbers: [{ default: true, type: entered.phoneType, number: entered.phoneNumber }],
        addresses: [
          { default: true, addressTypeCode: AddressType.Home, ...getSignUpAddress(entered) },
        ],
      },
    },
    throwSignUpError,
  );
}
