/*
 * Holds the passport form of one passenger and saves it. The route's `paxIndex` picks the
 * passenger, whose step data and the signed-in member together fill the form at first. Continuing
 * validates the form, then lets the frame send the changes and open the next step.
 */
import { useMemo, useState } from 'react';

import { useValidatedForm } from '@/components';
import { useSession } from '@/domain/account';
import {
  COUNTRIES_OF_ISSUANCE,
  findPassportErrors,
  getInitialPassportForm,
  getStepData,
  listPassportChanges,
} from '@/domain/checkIn';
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
  // Read once per mount, so the passenger and the button's label stay the same while the form is
  // open.
  const [stepData] = useState(() => getStepData(step));
  const { passenger, journey, hasNextPassenger, isTravellingToUS } = stepData;
  const passport = useValidatedForm(
    () => getInitialPassportForm({ ...stepData, member: user }),
    entered => findPassportErrors(entered, journey?.designator?.departure),
  );
  const countryOfIssueList = useMemo(() => getCountryList(COUNTRIES_OF_ISSUANCE), []);

  // For `continueToNextPassenger`, a further passenger is not enough: on a trip to the US it is
  // true for an infant but false for others.
  return {
    frame,
    passenger,
    passport,
    countryOfIssueList,
    continueToNextPassenger: hasNextPassenger && (passenger.isInfant || !isTravellingToUS),

    onCountryOfIssuanceSubmit(countryOfIssuance: string) {
      passport.enter({ countryOfIssuance });
      // The passport number is checked again as well, so its error follows the new country.
      passport.check('countryOfIssuance', 'passportNumber');
    },
    openRedressNumberSheet: () => frame.setModal(CheckInPassportInfoModal.RedressNumber),

    onContinueCTA() {
      if (!passport.validateAll()) return;
      void frame.saveAndContinue(inState => listPassportChanges(inState, passenger, passport.form));
    },
  };
}
