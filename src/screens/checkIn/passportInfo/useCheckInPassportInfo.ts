import { useMemo, useState } from 'react';

import { useSession } from '@/hooks/account';
import {
  COUNTRIES_OF_ISSUANCE,
  describeStep,
  fillPassportForm,
  findPassportErrors,
  listPassportChanges,
  type PassportForm,
  type PassportFormErrors,
} from '@/hooks/checkIn';
import { getCountryList } from '@/model/addresses';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { useCheckInFrame } from '../frame';

export enum CheckInPassportInfoModal {
  RedressNumber = 'redressNumber',
}

type Field = keyof PassportForm;

const SCREEN = NavigationIdentifier.CheckInPassportInfoScreen;

export function useCheckInPassportInfo() {
  const step = { screen: SCREEN, paxIndex: useRouteParams(SCREEN).paxIndex };
  const frame = useCheckInFrame<CheckInPassportInfoModal>(step);
  const { user } = useSession();
  const [described] = useState(() => describeStep(step));
  const { passenger, journey, hasNextPassenger, isTravellingToUS } = described;
  const [form, setForm] = useState(() => fillPassportForm({ ...described, member: user }));
  /** Those that the traveller has left: only they show what is wrong. */
  const [checkedFields, setCheckedFields] = useState<readonly Field[]>([]);

  const allErrors = findPassportErrors(form, journey?.designator?.departure);
  const errors: PassportFormErrors = Object.fromEntries(
    checkedFields.map(field => [field, allErrors[field]]),
  );
  const countryOfIssueList = useMemo(() => getCountryList(COUNTRIES_OF_ISSUANCE), []);
  const countryList = useMemo(() => getCountryList(), []);

  const enter = (entered: Partial<PassportForm>) => setForm(held => ({ ...held, ...entered }));
  const check = (...fields: Field[]) => setCheckedFields(checked => [...checked, ...fields]);
  const type = (field: 'passportNumber' | 'redressNumber', text: string) => {
    enter({ [field]: text });
    setCheckedFields(checked => checked.filter(each => each !== field));
  };

  return {
    frame,
    passenger,
    form,
    errors,
    countryOfIssueList,
    countryList,
    continueToNextPassenger: hasNextPassenger && (passenger.isInfant || !isTravellingToUS),

    onCountryOfIssuanceSubmit(countryOfIssuance: string) {
      enter({ countryOfIssuance });
      check('countryOfIssuance', 'passportNumber');
    },
    onExpiryDateSubmit(expirationDate: Date) {
      enter({ expirationDate });
      check('expirationDate');
    },
    onPassportNumberChange: (text: string) => type('passportNumber', text),
    onPassportNumberSubmit: () => check('passportNumber'),
    onNationalitySubmit: (nationality: string) => enter({ nationality }),
    onCountryOfResidenceSubmit: (countryOfResidence: string) => enter({ countryOfResidence }),
    onRedressNumberChange: (text: string) => type('redressNumber', text),
    onRedressNumberSubmit: () => check('redressNumber'),
    openRedressNumberSheet: () => frame.setModal(CheckInPassportInfoModal.RedressNumber),

    onContinueCTA() {
      check(...(Object.keys(allErrors) as Field[]));
      if (Object.values(allErrors).some(Boolean)) return;
      void frame.goOn(held => listPassportChanges(held, passenger, form));
    },
  };
}
