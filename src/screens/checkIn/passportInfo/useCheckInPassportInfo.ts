import { useMemo, useState } from 'react';

import { useCheckedForm } from '@/components';
import { useSession } from '@/hooks/account';
import {
  COUNTRIES_OF_ISSUANCE,
  describeStep,
  fillPassportForm,
  findPassportErrors,
  listPassportChanges,
} from '@/hooks/checkIn';
import { getCountryList } from '@/model/addresses';
import { NavigationIdentifier, useRouteParams } from '@/state';

import { useCheckInFrame } from '../frame';

export enum CheckInPassportInfoModal {
  RedressNumber = 'redressNumber',
}

const SCREEN = NavigationIdentifier.CheckInPassportInfoScreen;

export function useCheckInPassportInfo() {
  const step = { screen: SCREEN, paxIndex: useRouteParams(SCREEN).paxIndex };
  const frame = useCheckInFrame<CheckInPassportInfoModal>(step);
  const { user } = useSession();
  const [described] = useState(() => describeStep(step));
  const { passenger, journey, hasNextPassenger, isTravellingToUS } = described;
  const { form, errors, enter, type, check, checkAll } = useCheckedForm(
    () => fillPassportForm({ ...described, member: user }),
    entered => findPassportErrors(entered, journey?.designator?.departure),
  );
  const countryOfIssueList = useMemo(() => getCountryList(COUNTRIES_OF_ISSUANCE), []);

  return {
    frame,
    passenger,
    form,
    errors,
    countryOfIssueList,
    continueToNextPassenger: hasNextPassenger && (passenger.isInfant || !isTravellingToUS),

    onCountryOfIssuanceSubmit(countryOfIssuance: string) {
      enter({ countryOfIssuance });
      check('countryOfIssuance', 'passportNumber');
    },
    onExpiryDateSubmit(expirationDate: Date) {
      enter({ expirationDate });
      check('expirationDate');
    },
    onPassportNumberChange: (passportNumber: string) => type({ passportNumber }),
    onPassportNumberSubmit: () => check('passportNumber'),
    onNationalitySubmit: (nationality: string) => enter({ nationality }),
    onCountryOfResidenceSubmit: (countryOfResidence: string) => enter({ countryOfResidence }),
    onRedressNumberChange: (redressNumber: string) => type({ redressNumber }),
    onRedressNumberSubmit: () => check('redressNumber'),
    openRedressNumberSheet: () => frame.setModal(CheckInPassportInfoModal.RedressNumber),

    onContinueCTA() {
      if (checkAll()) void frame.goOn(held => listPassportChanges(held, passenger, form));
    },
  };
}
