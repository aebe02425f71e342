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
  const passport = useCheckedForm(
    () => fillPassportForm({ ...described, member: user }),
    entered => findPassportErrors(entered, journey?.designator?.departure),
  );
  const countryOfIssueList = useMemo(() => getCountryList(COUNTRIES_OF_ISSUANCE), []);

  return {
    frame,
    passenger,
    passport,
    countryOfIssueList,
    continueToNextPassenger: hasNextPassenger && (passenger.isInfant || !isTravellingToUS),

    onCountryOfIssuanceSubmit(countryOfIssuance: string) {
      passport.enter({ countryOfIssuance });
      passport.check('countryOfIssuance', 'passportNumber');
    },
    openRedressNumberSheet: () => frame.setModal(CheckInPassportInfoModal.RedressNumber),

    onContinueCTA() {
      if (!passport.checkAll()) return;
      void frame.goOn(held => listPassportChanges(held, passenger, passport.form));
    },
  };
}
