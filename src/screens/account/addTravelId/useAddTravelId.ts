/*
 * Holds the state of the travel identification form and saves it. The stored values come from the
 * session's user and the documents in the route parameters, and they serve both to fill the form
 * and to detect changes. A save goes through validation, then the loading modal, then the request,
 * and ends on the page that shows the identification.
 */
import { useState } from 'react';

import {
  findTravelIdentificationErrors,
  getTravelIdentification,
  saveTravelIdentification,
  type TravelIdentification,
  useSession,
} from '@/domain/account';
import { useError } from '@/domain/common';
import { formatIsoDay } from '@/model/dates';
import { NavigationIdentifier, openScreen, useRouteParams } from '@/state';

import { useMembersOnly, useProfileForm, useProfileSave } from '../frame';
import { TravelIDModal } from './travelIDModal';

const SCREEN = NavigationIdentifier.AddTravelIdScreen;

export function useAddTravelId() {
  const { documents } = useRouteParams(SCREEN);
  const stored = getTravelIdentification(useSession().user, documents);
  useMembersOnly();
  const identification = useProfileForm(stored, findTravelIdentificationErrors);
  const { entered, enter, check } = identification;
  const enteredFields = Object.keys(entered) as (keyof TravelIdentification)[];
  // Compares with the stored values and doesn't remember edits, so a field that is changed and
  // then changed back counts as unchanged.
  const isChanged = enteredFields.some(field => entered[field] !== stored[field]);

  const [currentModal, setModal] = useState<TravelIDModal | null>(null);
  const { error, onFetchError, onErrorClose } = useError(SCREEN);
  const { runWithLoading, isInDoubt } = useProfileSave(setModal, onFetchError);

  async function save() {
    // The screen opens after the save has succeeded. If the save fails, the await throws and the
    // form stays open with what was entered.
    const saved = { documents: await saveTravelIdentification(documents, entered) };
    openScreen(NavigationIdentifier.AccountTravelIdentificationScreen, saved);
  }

  return {
    hasTravelDocuments: documents.length > 0,
    identification,
    isDocumentSaveEnabled: isInDoubt || isChanged,

    onCountryOfIssuanceSubmit(countryOfIssuance: string) {
      enter({ countryOfIssuance });
      // Check the passport number again, because its format depends on the country.
      check('countryOfIssuance', 'passportNumber');
    },
    onExpiryDateSubmit(day: Date) {
      // Stored as a string, so that `isChanged` can compare it with `!==`. Two equal `Date`
      // objects would count as different.
      enter({ expirationDate: formatIsoDay(day) });
      check('expirationDate');
    },
    saveDocument() {
      // Must come before the loading modal, so that invalid fields don't start a request.
      if (!identification.validateAll()) return;
      void runWithLoading(TravelIDModal.Loading, save);
    },

    currentModal,
    openBottomSheet: (modal: TravelIDModal) => setModal(modal),
    dismissModal: () => setModal(null),
    error,
    onErrorClose,
  };
}
